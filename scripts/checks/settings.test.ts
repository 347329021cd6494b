import has from 'lodash/has'
import {configurationFor} from '../../local-backend/configuration/document'
import {readNamed, sources} from './sources'

const configuration = configurationFor('https://api.test', () => '', [])

/** A misspelt one would take its default for ever. Those of golf are types. */
test('every setting that a fantasy screen reads is there', () => {
  const missing = sources
    .filter(file => /^(dfs|elimination-game)\/.*(?<!\.test)\.tsx?$/.test(file))
    .flatMap(file =>
      [...readNamed(file).matchAll(/['"`](defaults(\.\w+)+)/g)]
        .filter(([, path = '']) => !has(configuration, path))
        .map(([, path]) => `${file}: ${path}`),
    )
  expect(missing).toEqual([])
})
