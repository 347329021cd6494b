import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {en as golf} from '@app/strings'
import {en as fantasy} from '@dfs/i18n/en'
import get from 'lodash/get'
import {fantasyTexts} from '../../local-backend/configuration/texts'

const TABLES = ['app/strings', 'dfs/i18n/en']
const ROOMS = ['app', 'dfs', 'elimination-game']

const sources = ROOMS.flatMap(room =>
  readdirSync(room, {recursive: true, encoding: 'utf8'}).map(it =>
    join(room, it),
  ),
).filter(
  file =>
    /(?<!\.test)\.tsx?$/.test(file) &&
    !TABLES.some(table => file.startsWith(table)),
)

const groups = new Set([...Object.keys(golf), ...Object.keys(fantasy)])

/** A few texts only come with the published ones. */
const published = fantasyTexts()

/** A whole text, one of its forms by count, or the group to which a name is added. */
const exists = (key: string) =>
  [golf, fantasy, published].some(
    table =>
      get(table, key) !== undefined ||
      get(table, `${key}_one`) !== undefined ||
      get(table, `${key}_plural`) !== undefined,
  )

test('every text that the code names stands in a table', () => {
  const missing = sources.flatMap(file =>
    [...readFileSync(file, 'utf8').matchAll(/'([a-z]\w*(?:\.[\w-]+)+)'/g)]
      .map(match => match[1] ?? '')
      .filter(key => groups.has(key.split('.')[0] ?? '') && !exists(key))
      .map(key => `${file}: ${key}`),
  )
  expect(missing).toEqual([])
})
