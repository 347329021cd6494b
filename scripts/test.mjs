import {spawn} from 'node:child_process'
import {findChromium, installPackages} from './install.mjs'

/** A busy machine may take ten minutes and more over one bundle, and says nothing meanwhile. */
const LONGEST_SILENCE_MINUTES = 20
const SECONDS_BETWEEN_NEWS = 30

installPackages()
const chromium = await findChromium()

const total = {passed: 0, failed: 0}
const running = new Set()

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
function stage(name, [command, ...args], env = {}) {
  const begun = Date.now()
  return new Promise(resolve => {
    const program = spawn(command, args, {
      env: {...process.env, FORCE_COLOR: '0', ...env},
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
      detached: true,
    })
    let output = ''
    const patience = setTimeout(() => {
      output += `\nStopped: nothing came from it for ${LONGEST_SILENCE_MINUTES} minutes.\n`
      stop(program)
    }, LONGEST_SILENCE_MINUTES * 60_000)
    for (const stream of [program.stdout, program.stderr]) {
      stream.on('data', data => {
        output += data
        patience.refresh()
      })
    }

    /** What `progress.mjs` has told last; other programs pass or fail as a whole. */
    let counts
    program.on('message', told => {
      for (const title of told.failed.slice(counts?.failed.length)) {
        console.log(`${name}: "${title}" failed`)
      }
      counts = told
    })
    const news = setInterval(() => {
      if (!counts) return
      const {way, passed, failed} = counts
      console.log(`${name}: ${way}, ${passed} passed, ${failed.length} failed`)
    }, SECONDS_BETWEEN_NEWS * 1000)

    program.on('error', ({message}) => {
      output += `${command} could not be started: ${message}\n`
    })
    program.on('close', code => {
      clearTimeout(patience)
      clearInterval(news)
      running.delete(program)
      const succeeded = code === 0
      const passed = counts?.passed ?? (succeeded ? 1 : 0)
      // A stage that broke before it could count still counts as one failure.
      const failed = succeeded ? 0 : counts?.failed.length || 1
      total.passed += passed
      total.failed += failed
      if (failed) console.log(output)
      const seconds = ((Date.now() - begun) / 1000).toFixed(0)
      console.log(`${name}: ${passed} passed, ${failed} failed (${seconds} s)`)
      for (const title of counts?.again ?? []) {
        console.log(`  passed only when tried again: ${title}`)
      }
      resolve(!failed)
    })
    running.add(program)
  })
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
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
await stage(
  'unit tests',
  tool('jest', '--reporters=default', '--reporters=./scripts/progress.mjs'),
)
await Promise.all([
  stage('phone bundles', build('phones'), {EXPO_PUBLIC_BUILD_KIND: 'test'}),
  isBuilt &&
    stage(
      'journeys',
      tool(
        'playwright',
        'test',
        '--forbid-only',
        '--reporter=list,./scripts/progress.mjs',
      ),
      {CHROMIUM_PATH: chromium},
    ),
])
if (!isBuilt) console.log('journeys: not played without a web build')

console.log(`${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
