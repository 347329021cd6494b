/*
 * Checks that only methods with withdrawals enabled are offered, that an unverified player loses
 * ACH and Venmo, and that undefined availability gives an empty list.
 */
import {withdrawalMethods} from './withdrawalMethods'

const open = {withdrawalEnabled: true}

test.each([
  ['who is known', true, ['interchecks', 'ach', 'venmo']],
  ['who isn’t', false, ['interchecks']],
])('a player %s is offered what is open to them', (_, isVerified, methods) => {
  const availability = {
    interchecks: open,
    paypal: {withdrawalEnabled: false, depositEnabled: true},
    moneyline: {ach: open, venmo: open},
  }
  expect(withdrawalMethods(availability, {isVerified})).toEqual(methods)
  expect(withdrawalMethods(undefined, {isVerified})).toEqual([])
})
