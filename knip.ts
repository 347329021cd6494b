import {readFileSync} from 'node:fs'
import type {KnipConfig} from 'knip'
import {ROOMS, sources} from './scripts/checks/sources'

/** Nothing leads there. Once something does, the line has to go. */
const kept = sources.filter(file =>
  readFileSync(file, 'utf8').startsWith('// No screen uses it.'),
)
const rooms = ROOMS.join()

/** Of these sets the screens need some. */
const sets = [
  '{app,dfs,elimination-game}/store/{index,records,selectors}{.ts,/*.ts}',
  'app/domain/*',
  'dfs/{account,icons,navigation,networking,setup,styles,wallet}/*',
  'platform/navigation/{index.ts,place.tsx}',
  'services/events/kinds/*',
  'services/onboarding/*',
]

/** Finds what nothing leads to, and what only tests use. */
export default {
  entry: [
    `{${rooms}}/**/*.{web,native,ios,android}.{ts,tsx}`,
    'dfs/{constants,enums/schema}/index.ts',
    'e2e/*.journey.ts',
    'scripts/*.mjs',
  ],
  project: [
    `{${rooms},e2e,local-backend}/**/*.{ts,tsx}`,
    '!**/{testing,*.test,renderUseCase}*{,/**}',
  ],
  jest: false,
  ignoreFiles: [...kept, 'dfs/{components,icons,navigation,useCases}/index.ts'],
  ignoreIssues: Object.fromEntries(
    sets.map(set => [set, ['exports', 'types'] as const]),
  ),
  ignoreExportsUsedInFile: true,
  ignoreDependencies: [
    // Of tests and tools.
    '@testing-library/react-native',
    'canvaskit-wasm',
    'opentype.js',
    'react-test-renderer',
    // Of what is kept.
    'react-native-view-shot',
    // Not needed for what app.json says.
    'expo-updates',
  ],
  exclude: ['duplicates'],
  treatConfigHintsAsErrors: true,
} satisfies KnipConfig
