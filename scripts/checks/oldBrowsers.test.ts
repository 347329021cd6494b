import {readFileSync} from 'node:fs'
import {sources} from './sources'

/** Look-behinds, and the array methods of 2023. One of the former spoils its whole script. */
const TOO_NEW = /\(\?<[=!]|\.(?:toSpliced|toSorted|toReversed)\(/

test('Safari 15 can read every source', () => {
  const modern = sources.filter(file =>
    TOO_NEW.test(readFileSync(file, 'utf8')),
  )
  expect(modern).toEqual([])
})
