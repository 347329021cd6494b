import {readFileSync} from 'node:fs'
import {en as golf} from '@app/strings'
import {en as fantasy} from '@dfs/i18n/en'
import type {TextTree} from '@platform/texts'
import {fantasyTexts} from '../../local-backend/configuration/texts'
import {sources} from './sources'

const keysOf = (tree: TextTree, path = ''): string[] =>
  Object.entries(tree).flatMap(([name, text]) =>
    typeof text === 'string' ? path + name : keysOf(text, `${path}${name}.`),
  )

/** Fantasy screens see golf's texts too, and a few come only with the published ones. */
const tables = [golf, fantasy, fantasyTexts() as TextTree]
const keys = tables.flatMap(table => keysOf(table))
const groups = tables.flatMap(table => Object.keys(table)).join('|')

/** What is put together only has to begin like a key; what a count changes ends in "_one". */
const exists = (key: string, goesOn: boolean) =>
  keys.some(
    known =>
      known.startsWith(key) &&
      (goesOn || /^([._]|$)/.test(known.slice(key.length))),
  )

const NAMED = [
  // Where a text is asked for, whatever the key begins with.
  {pattern: /\b(?:t\(|i18nKey[=:])\s*\{?(['"`])([^'"`$]+)(.)/g, under: ''},
  {pattern: /\berrorCode: (['"`])([^'"`$]+)(.)/g, under: 'errorMessaging.'},
  // On its way there.
  {
    pattern: RegExp(
      `(?<!errorCode: |testID=)(['"\`])((?:${groups})\\.[\\w.-]+)(\\1|\\$)`,
      'g',
    ),
    under: '',
  },
]

/** Golf's keys are types. */
const fantasySources = sources.filter(file =>
  /^(dfs|elimination-game)\/(?!i18n\/en).*(?<!\.test)\.tsx?$/.test(file),
)

test('every text that a fantasy screen names is there', () => {
  const missing = fantasySources.flatMap(file => {
    const code = readFileSync(file, 'utf8')
    return NAMED.flatMap(({pattern, under}) =>
      [...code.matchAll(pattern)]
        .filter(([, , key, end]) => !exists(`${under}${key}`, end === '$'))
        .map(([, , key]) => `${file}: ${key}`),
    )
  })
  expect(missing).toEqual([])
})
