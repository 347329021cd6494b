import {spawnSync} from 'node:child_process'
import {createHash} from 'node:crypto'
import {existsSync, readFileSync, writeFileSync} from 'node:fs'

const OLDEST_NODE = [20, 19]

/** Older ones would fail somewhere deep in a tool. */
function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number)
  const [oldestMajor, oldestMinor] = OLDEST_NODE
  if (major > oldestMajor) return
  if (major === oldestMajor && minor >= oldestMinor) return
  console.error(
    `This needs Node.js ${OLDEST_NODE.join('.')} or later, not ${process.versions.node}.`,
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

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome']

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

/**
 * A Chromium for the journeys: from CHROMIUM_PATH, the PATH, Debian's package
 * when run as root, or else the browser-test library's own (no path then). Without any
 * there is no use in going on.
 */
export function findChromium() {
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
    succeeds('apt-get', 'install', '-y', 'chromium')
    if (onPath()) return onPath()
  }
  if (!succeeds('npx', 'playwright', 'install', 'chromium')) {
    console.error(
      'Chromium could not be installed: install one, or say where it is with CHROMIUM_PATH.',
    )
    process.exit(1)
  }
}
