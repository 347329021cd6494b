import {readFileSync} from 'node:fs'
import {sources} from './sources'

/**
 * Each family has one file on phones. Asked for a bold of it, Android draws the system's letters;
 * `Text` of `@platform/primitives` sees to that itself.
 */
test('no drawn text asks for a weight', () => {
  const heavy = sources.filter(file => {
    const code = readFileSync(file, 'utf8')
    return /\bText\b[^}]*\} from .react-native-svg.*\bfontWeight=/s.test(code)
  })
  expect(heavy).toEqual([])
})
