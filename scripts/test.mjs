import {spawn} from 'node:child_process'
import {mkdirSync, readFileSync, rmSync} from 'node:fs'
import {findChromium, installPackages} from './install.mjs'

const RESULTS = 'test-results'
const UNIT = `${RESULTS}/unit.json`
const JOURNEYS = `${RESULTS}/journeys.json`
const LONGEST_STAGE_MINUTES = 10

installPackages()
const chromium = await findChromium()
rmSync(RESULTS, {recursive: true, force: true})
mkdirSync(RESULTS, {recursive: true})

const total = {passed: 0, failed: 0}
const running = new Set()

const whole = succeeded =>
  succeeded ? {passed: 1, failed: 0} : {passed: 0, failed: 1}

/** A stage that broke before it could count still counts as one failure. */
const countedIn = (file, read) => succeeded => {
  try {
    const result = read(JSON.parse(readFileSync(file, 'utf8')))
    return {...result, failed: succeeded ? result.failed : result.failed || 1}
  } catch {
    return {passed: 0, failed: 1}
  }
}

const unitTests = ({numPassedTests, testResults, ...result}) => ({
  passed: numPassedTests,
  failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
  again: testResults.flatMap(({assertionResults}) =>
    assertionResults
      .filter(({status, invocations}) => status === 'passed' && invocations > 1)
      .map(({fullName}) => fullName),
  ),
})

const specsIn = ({specs = [], suites = []}) => [
  ...specs,
  ...suites.flatMap(specsIn),
]
const journeys = ({stats, ...result}) => ({
  passed: stats.expected + stats.flaky,
  failed: stats.unexpected,
  again: specsIn(result)
    .filter(({tests}) => tests.some(({status}) => status === 'flaky'))
    .map(({title}) => title),
})

/** Ends what the program has started too, and waits for none that got away. */
function stop({pid, stdout, stderr}) {
  try {
    process.kill(-pid, 'SIGKILL')
  } catch {
    // It has ended by itself.
  }
  stdout.destroy()
  stderr.destroy()
}

/** Resolves to whether nothing failed. */
function stage(name, [command, ...args], {env = {}, count = whole} = {}) {
  const begun = Date.now()
  return new Promise(resolve => {
    const program = spawn(command, args, {
      env: {...process.env, FORCE_COLOR: '0', ...env},
      stdio: ['ignore', 'pipe', 'pipe'],
      detached: true,
    })
    let output = ''
    for (const stream of [program.stdout, program.stderr]) {
      stream.on('data', data => {
        output += data
      })
    }
    const timer = setTimeout(() => {
      output += `\nStopped: it went on for over ${LONGEST_STAGE_MINUTES} minutes.\n`
      stop(program)
    }, LONGEST_STAGE_MINUTES * 60_000)

    program.on('error', ({message}) => {
      output += `${command} could not be started: ${message}\n`
    })
    program.on('close', code => {
      clearTimeout(timer)
      running.delete(program)
      const {passed, failed, again = []} = count(code === 0)
      total.passed += passed
      total.failed += failed
      if (failed) console.log(output)
      const seconds = ((Date.now() - begun) / 1000).toFixed(0)
      console.log(`${name}: ${passed} passed, ${failed} failed (${seconds} s)`)
      for (const title of again) {
        console.log(`  passed only when tried again: ${title}`)
      }
      resolve(!failed)
    })
    running.add(program)
  })
}

for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => {
    for (const program of running) stop(program)
    process.exit(1)
  })
}

const tool = (name, ...args) => [`node_modules/.bin/${name}`, ...args]
const build = what => [process.execPath, 'scripts/build.mjs', what]

const [isBuilt] = await Promise.all([
  stage('web build', build('web')),
  stage('types', tool('tsc', '--noEmit')),
  stage('lint', tool('biome', 'check', '--error-on-warnings', '.')),
  stage('unused code', tool('knip')),
])
await stage('unit tests', tool('jest', '--json', `--outputFile=${UNIT}`), {
  count: countedIn(UNIT, unitTests),
})
await Promise.all([
  stage('phone bundles', build('phones'), {
    env: {EXPO_PUBLIC_BUILD_KIND: 'test'},
  }),
  isBuilt &&
    stage('journeys', tool('playwright', 'test', '--forbid-only'), {
      env: {CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: JOURNEYS},
      count: countedIn(JOURNEYS, journeys),
    }),
])
if (!isBuilt) console.log('journeys: not played without a web build')

console.log(`${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
