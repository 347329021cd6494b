import {spawnSync} from 'node:child_process'
import {findChromium} from './install.mjs'

/** Runs the journeys against the web build: `npm run build:web` comes first. */
const done = spawnSync(
  'npx',
  ['playwright', 'test', ...process.argv.slice(2)],
  {
    stdio: 'inherit',
    env: {...process.env, CHROMIUM_PATH: await findChromium()},
  },
)
process.exit(done.status ?? 1)
