import {spawnSync} from 'node:child_process'
import {createHash} from 'node:crypto'
import {existsSync, readFileSync, writeFileSync} from 'node:fs'

/** The least of each line that the tools can take; every later line will do. */
const LEAST_NODE = {20: 19, 22: 13}

/** Others would fail somewhere deep in a tool. */
function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number)
  if (major > 22 || minor >= LEAST_NODE[major]) return
  console.error(
    `This needs Node.js 20.19, 22.13 or later, not ${process.versions.node}.`,
  )
  process.exit(1)
}

const STAMP = 'node_modules/.installed'

/** Installs the packages unless exactly these are there already. */
export function installPackages() {
  checkNode()
  const wanted = createHash('sha256')
    .update(readFileSync('package-lock.json'))
    .digest('hex')
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === wanted) return
  console.log('Installing packages …')
  // "ci" would first delete what is there, also from under a running server.
  const way = existsSync('node_modules') ? 'install' : 'ci'
  const done = spawnSync('npm', [way, '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  if (done.status !== 0) {
    console.error('The packages could not be installed: see above.')
    process.exit(1)
  }
  writeFileSync(STAMP, wanted)
}

const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'chrome',
]

function onPath() {
  for (const name of NAMES) {
    const found = spawnSync('which', [name], {encoding: 'utf8'})
    if (found.status === 0) return found.stdout.trim()
  }
}

const succeeds = (command, ...args) =>
  spawnSync(command, args, {stdio: ['ignore', 'ignore', 'inherit']}).status ===
  0

function isDebian() {
  const release = '/etc/os-release'
  return existsSync(release) && /^ID=debian$/m.test(readFileSync(release))
}

/** Where a library or a right is missing, each journey would find that out anew. */
async function checkStart(executablePath) {
  const {chromium} = await import('@playwright/test')
  const chromiumSandbox = process.getuid?.() !== 0
  try {
    await (await chromium.launch({executablePath, chromiumSandbox})).close()
  } catch ({message}) {
    // Its own words come among all that it was called with.
    const [, reason = message.split('\n')[0]] =
      /\[err\] (.+)/.exec(message) ?? []
    console.error(`Chromium doesn't start: ${reason}`)
    process.exit(1)
  }
}

/** From CHROMIUM_PATH, the PATH, or Debian's package when run as root. */
function installedChromium() {
  const given = process.env.CHROMIUM_PATH
  if (given && !existsSync(given)) {
    console.error(`CHROMIUM_PATH names no file: ${given}`)
    process.exit(1)
  }
  const found = given || onPath()
  if (found) return found

  console.log('Installing Chromium …')
  if (process.getuid?.() === 0 && isDebian()) {
    succeeds('apt-get', 'update')
    succeeds('apt-get', 'install', '-y', 'chromium-headless-shell')
    if (onPath()) return onPath()
  }
  if (!succeeds('npx', 'playwright', 'install', '--only-shell', 'chromium')) {
    console.error(
      'Chromium could not be installed: install one, or say where it is with CHROMIUM_PATH.',
    )
    process.exit(1)
  }
}

/**
 * A Chromium for the journeys; without a path it is the browser-test library's own. Without
 * any that starts there is no use in going on.
 */
export async function findChromium() {
  const path = installedChromium()
  await checkStart(path)
  return path
}
