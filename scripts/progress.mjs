/** As a reporter of Jest's or Playwright's it tells `test.mjs` how far the tests are. */
export default class Progress {
  counts = {passed: 0, failed: [], again: []}
  ended = 0

  add(title, {status, isAgain}) {
    const {counts} = this
    if (status === 'failed') counts.failed.push(title)
    if (status !== 'passed') return
    counts.passed++
    if (isAgain) counts.again.push(title)
  }

  tell(total) {
    this.ended++
    process.send?.({...this.counts, way: `${this.ended} of ${total}`})
  }

  /** Jest's, for each file. */
  onTestResult({path}, {testResults, testExecError}, {numTotalTestSuites}) {
    if (testExecError) this.add(path, {status: 'failed'})
    for (const {fullName, status, invocations} of testResults) {
      this.add(fullName, {status, isAgain: invocations > 1})
    }
    this.tell(`${numTotalTestSuites} files`)
  }

  /** Playwright's. */
  onBegin(_config, suite) {
    this.total = suite.allTests().length
  }

  /** Playwright's, for each try. */
  onTestEnd(test, {retry}) {
    const outcome = test.outcome()
    if (outcome === 'unexpected' && retry < test.retries) return
    const status = {unexpected: 'failed', skipped: 'skipped'}[outcome]
    this.add(test.title, {
      status: status ?? 'passed',
      isAgain: outcome === 'flaky',
    })
    this.tell(this.total)
  }
}
