/*
 * Runs the location check under different kinds of build and compares the verdicts.
 */
import type {BuildKind} from '@platform/settings'
import {readClaims} from '@platform/tokens/claims'

/**
 * The kind is set before the modules are loaded anew, so that they read it. The recorder comes
 * from the same fresh set as xpoint, or the answers would land in another copy.
 */
async function check(buildKind: BuildKind, answers: object = {}) {
  process.env.EXPO_PUBLIC_BUILD_KIND = buildKind
  jest.resetModules()
  const {desk} = require('@platform/recorder')
  Object.assign(desk.answers, answers)
  const {xpoint} = require('.') as typeof import('.')
  return xpoint.liteCheck(true)
}
afterEach(() => {
  delete process.env.EXPO_PUBLIC_BUILD_KIND
})

test.each(['internal', 'store'] as const)(
  'a build of the kind "%s" never allows anybody to play unchecked',
  async kind => {
    // Asks for a permission that these builds must ignore.
    const answers = {'xpoint.status': 'ALLOWED'}
    expect(await check(kind, answers)).toEqual({
      status: 'DENIED',
      jwt: '',
      errors: [],
    })
  },
)

test('development pretends an allowed check, with a token that ends soon', async () => {
  const {status, jwt} = await check('development')
  expect(status).toBe('ALLOWED')
  // Whole seconds are rounded down before 300 are added: at 1000.9 the token ends at 1300, with
  // 299.1 left.
  const left = readClaims(jwt)!.exp! - Date.now() / 1000
  expect(left).toBeGreaterThan(200)
  expect(left).toBeLessThanOrEqual(300)
})

test('a journey may be refused', async () => {
  const result = await check('test', {'xpoint.status': 'DENIED'})
  expect(result).toMatchObject({status: 'DENIED', jwt: ''})
})
