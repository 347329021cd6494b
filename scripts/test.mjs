import {spawn} from 'node:child_process'
import {mkdirSync, readFileSync, rmSync} from 'node:fs'
import {findChromium, installPackages} from './install.mjs'

const RESULTS = 'test-results'
const UNIT = `${RESULTS}/unit.json`
const JOURNEYS = `${RESULTS}/journeys.json`

installPackages()
rmSync(RESULTS, {recursive: true, force: true})
mkdirSync(RESULTS, {recursive: true})
const chromium = findChromium() ?? ''

const total = {passed: 0, failed: 0}

const whole = succeeded =>
  succeeded ? {passed: 1, failed: 0} : {passed: 0, failed: 1}

/** A stage that broke before it could count still counts as one failure. */
function counted(succeeded, file, read) {
  try {
    const {passed, failed} = read(JSON.parse(readFileSync(file, 'utf8')))
    return {passed, failed: succeeded ? failed : Math.max(failed, 1)}
  } catch {
    return {passed: 0, failed: 1}
  }
}

function stage(name, [command, ...args], {env = {}, count = whole} = {}) {
  const begun = Date.now()
  return new Promise(resolve => {
    const program = spawn(command, args, {
      env: {...process.env, FORCE_COLOR: '0', ...env},
      stdio: ['ignore', 'pipe', 'pipe'],
    })
    let output = ''
    for (const stream of [program.stdout, program.stderr]) {
      stream.on('data', data => {
        output += data
      })
    }
    program.on('close', code => {
      const {passed, failed} = count(code === 0)
      total.passed += passed
      total.failed += failed
      if (failed) console.log(output)
      const seconds = ((Date.now() - begun) / 1000).toFixed(0)
      console.log(`${name}: ${passed} passed, ${failed} failed (${seconds} s)`)
      resolve(code === 0)
    })
  })
}

const tool = (name, ...args) => [`node_modules/.bin/${name}`, ...args]
const build = what => [process.execPath, 'scripts/build.mjs', what]

await Promise.all([
  stage('types', tool('tsc', '--noEmit')),
  stage('lint', tool('biome', 'check', '.')),
  stage('web build', build('web')),
])
await stage('unit tests', tool('jest', '--json', `--outputFile=${UNIT}`), {
  count: succeeded =>
    counted(succeeded, UNIT, result => ({
      passed: result.numPassedTests,
      failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
    })),
})
await stage('phone bundles', build('phones'))
await stage('journeys', tool('playwright', 'test'), {
  env: {CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: JOURNEYS},
  count: succeeded =>
    counted(succeeded, JOURNEYS, ({stats}) => ({
      passed: stats.expected + stats.flaky,
      failed: stats.unexpected,
    })),
})

console.log(`${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
