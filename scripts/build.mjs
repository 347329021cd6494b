/*
 * Exports the bundles that the first argument names, with that build's settings laid over the
 * caller's environment.
 */
import {spawnSync} from 'node:child_process'

/** `web` builds what the journeys open; `phones` both phones' bundles. */
const builds = {
  web: {
    args: ['-p', 'web', '--output-dir', 'dist/web'],
    env: {EXPO_PUBLIC_BUILD_KIND: 'test', EXPO_PUBLIC_BACKEND_URL: 'origin'},
  },
  phones: {
    args: ['-p', 'android', '-p', 'ios', '--output-dir', 'dist/phones'],
    env: {},
  },
}

const build = builds[process.argv[2]]
if (!build) {
  console.error('Say what to build: web or phones.')
  process.exit(2)
}
const done = spawnSync('npx', ['expo', 'export', ...build.args], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    ...build.env,
  },
})
// The status is null when the command couldn't start or a signal ended it; that counts as failure.
process.exit(done.status ?? 1)
