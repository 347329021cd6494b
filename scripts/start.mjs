import {execFile, spawn} from 'node:child_process'
import {createServer} from 'node:net'
import {networkInterfaces} from 'node:os'
import {join} from 'node:path'
import {promisify} from 'node:util'
import {installPackages} from './install.mjs'

const APP_PORT = 8081
const BACKEND_PORT = 8090
/** The live events have ports of their own, right behind the back-end's. */
const PORTS = [APP_PORT, ...[0, 1, 2, 3].map(next => BACKEND_PORT + next)]

/**
 * A phone comes over the local network. Whoever is in it then reaches the app's source and the
 * back-end's control routes too, so both are open only when asked for.
 */
const forPhone = process.argv.includes('--phone')

const networkAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({family, internal}) => family === 'IPv4' && !internal)?.address

const {ANDROID_HOME} = process.env
const adb = (...args) =>
  promisify(execFile)(
    ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools/adb') : 'adb',
    args,
  )

const CABLE_LOOK_MS = 3000

/** An Android phone on a cable finds this computer under "localhost", whenever it is plugged in. */
async function forwardCables() {
  const {stdout} = await adb('devices')
  for (const [, phone] of stdout.matchAll(/^(\S+)\tdevice$/gm)) {
    for (const port of PORTS) {
      await adb('-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`)
    }
  }
}

async function keepCables() {
  for (;;) {
    try {
      await forwardCables()
    } catch ({code}) {
      // Without Android's tools there is no such phone; one that was just unplugged may return.
      if (code === 'ENOENT') return
    }
    await new Promise(resolve => setTimeout(resolve, CABLE_LOOK_MS))
  }
}

function isFree(port) {
  return new Promise(resolve => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => probe.close(() => resolve(true)))
      .listen(port, '127.0.0.1')
  })
}

installPackages()
for (const port of PORTS) {
  if (await isFree(port)) continue
  console.error(
    `Port ${port} is in use: stop the program that holds it, then start again.`,
  )
  process.exit(1)
}

// Without npx in between, which would die alone and leave its program running.
const run = (program, args, env, keys = 'inherit') =>
  spawn(process.execPath, [`node_modules/${program}`, ...args], {
    stdio: [keys, 'inherit', 'inherit'],
    env: {...process.env, ...env},
  })

const programs = [
  // It publishes the app's texts, so it starts anew when one changes. The keys are Expo's.
  run(
    'tsx/dist/cli.mjs',
    ['watch', '--clear-screen=false', 'local-backend/index.ts'],
    {
      PORT: String(BACKEND_PORT),
      ...(forPhone && {BACKEND_HOST: '0.0.0.0'}),
    },
    'ignore',
  ),
  run(
    'expo/bin/cli',
    [
      'start',
      ...['--port', String(APP_PORT)],
      ...['--host', forPhone ? 'lan' : 'localhost'],
    ],
    {BROWSER: 'none', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'},
  ),
]

const stop = code => {
  for (const program of programs) program.kill()
  process.exit(code)
}
for (const program of programs) program.on('exit', code => stop(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0))

async function announce() {
  for (;;) {
    const answer = await fetch(`http://localhost:${APP_PORT}/status`).catch(
      () => undefined,
    )
    if (answer?.ok) break
    await new Promise(resolve => setTimeout(resolve, 300))
  }
  console.log(`\nThe app is at http://localhost:${APP_PORT}\n`)
  if (!forPhone) return
  const address = networkAddress()
  console.log(
    address
      ? `A phone in the same network finds it at ${address}:${APP_PORT}, and the back-end at ${address}:${BACKEND_PORT}\n`
      : 'This computer is in no network, so no phone finds it.\n',
  )
}
await Promise.all([announce(), forPhone && keepCables()])
