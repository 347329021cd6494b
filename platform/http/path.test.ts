/*
 * Pins how values land in a path: encoded one by one, lists joined by plain commas with repeats
 * kept, and empty or dot values throwing.
 */
import {path} from './path'

test.each([
  ['a plain id', 'group-1', '/groups/group-1/renew'],
  ['a climb', '../../users', '/groups/..%2F..%2Fusers/renew'],
  ['a query', 'x?view=all#', '/groups/x%3Fview%3Dall%23/renew'],
  ['a number', 7, '/groups/7/renew'],
  ['a list', ['a', 'b/c', 'a'], '/groups/a,b%2Fc,a/renew'],
])('%s stays one part of the path', (_, id, expected) => {
  expect(path`/groups/${id}/renew`).toBe(expected)
})

test.each(['', '.', '..'])('"%s" leads nowhere', id => {
  expect(() => path`/groups/${id}`).toThrow()
})
