import {holdsEvery} from './roles'

test.each([
  ['both roles', ['admin', 'dev'], ['dev', 'player', 'admin'], true],
  ['one of two', ['admin', 'dev'], ['admin'], false],
  ['any role where none is named', [], ['admin'], false],
  ['any role without a configuration', undefined, ['admin'], false],
  ['no roles', ['admin'], null, false],
])('holding %s', (_, needed, held, isLetIn) => {
  expect(holdsEvery(needed, held)).toBe(isLetIn)
})
