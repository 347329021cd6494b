/*
 * Pins down when a list may go on: with pages of 10, 9 rows end it even if the answer promises
 * more.
 */
import {mayHaveMore} from './mayHaveMore'

test.each([
  ['a full page, and nothing said', undefined, 10, true],
  ['a full page, and more', true, 10, true],
  ['a full page, and no more', false, 10, false],
  ['fewer rows than a page', true, 9, false],
])('%s', (_, hasMoreResults, shown, hasMore) => {
  const answer = {_metadata: {hasMoreResults}}
  expect(mayHaveMore(answer, {shown, count: 10})).toBe(hasMore)
})
