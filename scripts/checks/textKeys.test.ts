import {en as golf} from '@app/strings'
import {en as fantasy} from '@dfs/i18n/en'
import type {TextTree} from '@platform/texts'
import {findText} from '@platform/texts/tree'
import isString from 'lodash/isString'
import {fantasyTexts} from '../../local-backend/configuration/texts'
import {readNamed, sources} from './sources'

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

/** Where a text is asked for, whatever the key begins with. */
const ASKED = /\b(?:t\(|i18nKey[=:])\s*\{?(['"`])([^'"`$]+)(.)/g

const NAMED = [
  {pattern: ASKED, under: ''},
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

const screens = sources.filter(file =>
  /^(app|dfs|elimination-game)\/(?!i18n\/en).*(?<!\.test)\.tsx?$/.test(file),
)
/** Golf's keys are types. */
const fantasySources = screens.filter(file => !file.startsWith('app/'))

test('every text that a fantasy screen names is there', () => {
  const missing = fantasySources.flatMap(file => {
    const code = readNamed(file)
    return NAMED.flatMap(({pattern, under}) =>
      [...code.matchAll(pattern)]
        .filter(([, , key, end]) => !exists(`${under}${key}`, end === '$'))
        .map(([, , key]) => `${file}: ${key}`),
    )
  })
  expect(missing).toEqual([])
})

/** The call, the record or the element that a place lies in. */
function around(code: string, place: number): string {
  const edge = (step: 1 | -1, opening: string, closing: string) => {
    let [end, depth] = [place, 0]
    while (depth >= 0 && code[end]) {
      end += step
      if (opening.includes(code[end] ?? ' ')) depth += 1
      if (closing.includes(code[end] ?? ' ')) depth -= 1
    }
    return end
  }
  return code.slice(edge(-1, ')]}', '([{<'), edge(1, '([{', ')]}'))
}

/** Made elsewhere, and what they fill can't be read here. */
const OPTIONS = /^\([^,]+,\s*\w+,?\s*$|additionalOptions(=\{\w|: \w|,|$)|\.\.\./

test('what a text leaves open is filled where it is asked for', () => {
  const open = screens.flatMap(file => {
    const code = readNamed(file)
    return [...code.matchAll(ASKED)].flatMap(
      ({0: start, 2: key = '', index}) => {
        const text = tables.map(table => findText(table, key)).find(isString)
        const place = start.startsWith('t(') ? index + start.length - 1 : index
        const asked = around(code, place).replace(key, '')
        if (OPTIONS.test(asked)) return []
        return [...(text ?? '').matchAll(/\{\{-?\s*(\w+)/g)]
          .filter(([, name]) => !RegExp(`\\b${name}\\b`).test(asked))
          .map(([, name]) => `${file}: ${key} lacks ${name}`)
      },
    )
  })
  expect(open).toEqual([])
})
