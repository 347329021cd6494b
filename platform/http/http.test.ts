import {createHttpClient} from './client'
import {segment, segments} from './segment'

test.each([
  ['5f3a', '5f3a'],
  [7, '7'],
  ['a/b?c#d', 'a%2Fb%3Fc%23d'],
  ['../users', '..%2Fusers'],
  ['%2e%2e', '%252e%252e'],
])('%j stays one part of a path: %s', (value, part) => {
  expect(segment(value)).toBe(part)
})

test.each(['', '.', '..'])('"%s" is refused', value => {
  expect(() => segment(value)).toThrow()
  expect(() => segments(['a', value])).toThrow()
})

test('lists travel by repeated names, missing values not at all', async () => {
  const client = createHttpClient()
  const uri = client.getUri({
    baseURL: 'https://api.test/',
    url: '/entries',
    params: {statuses: ['live', 'won'], page: 0, view: null, pass: undefined},
  })
  expect(decodeURIComponent(uri)).toBe(
    'https://api.test/entries?statuses[]=live&statuses[]=won&page=0',
  )
})
