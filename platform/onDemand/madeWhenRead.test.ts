/*
 * Checks that listing the names makes nothing, and that two reads share the object from one call.
 */
import {madeWhenRead} from './madeWhenRead'

test('a member is made when it is first read, and only once', () => {
  const make = jest.fn(() => ({name: 'wallet'}))
  const services = madeWhenRead({wallet: make})
  expect(Object.keys(services)).toEqual(['wallet'])
  expect(make).not.toHaveBeenCalled()
  expect(services.wallet).toBe(services.wallet)
  expect(make).toHaveBeenCalledTimes(1)
})
