/*
 * Checks expiry and remaining time against a frozen clock, with unsigned tokens built on the spot.
 */
import {isTokenExpired, parseJwt, timeToTokenExpiration} from './tokens'

const now = 1_750_000_000_000
const token = (claims: object) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`
const expiringIn = (seconds: number) => token({exp: now / 1000 + seconds})

beforeAll(() => {
  // Frozen time makes the differences exact, so the table can expect whole numbers.
  jest.useFakeTimers({now})
})
afterAll(() => {
  jest.useRealTimers()
})

// Columns after the token are margin, expired and time left in milliseconds: 3000 left minus a
// margin of 5000 gives -2000.
test.each([
  ['3 s ahead', expiringIn(3), 0, false, 3000],
  ['3 s ahead with a margin of 5 s', expiringIn(3), 5000, true, -2000],
  ['60 s ahead with a margin of 5 s', expiringIn(60), 5000, false, 55000],
  ['never', token({uid: 'u1'}), 5000, false, Number.NaN],
  ['without a dot', 'token', 0, true, 0],
  ['that is no record', 'a.MTI.c', 0, true, 0],
  ['that is missing', undefined, 0, true, 0],
])('a token %s', (_, text, threshold, isExpired, timeLeft) => {
  expect(isTokenExpired({token: text, threshold})).toBe(isExpired)
  // toBe compares by Object.is, so NaN matches NaN.
  expect(timeToTokenExpiration({token: text, threshold})).toBe(timeLeft)
})

test('names of any language survive', () => {
  expect(parseJwt({token: token({name: 'Zoë 🎯'})})).toEqual({name: 'Zoë 🎯'})
  expect(parseJwt({token: 'a.%%.c'})).toBeNull()
})
