/*
 * Checks what each address means for one fixed order: still under way, approved, cancelled or
 * failed.
 */
import {returnAddress} from './returnAddress'

const order = {
  paypalAuthURI: 'https://pay.test/approve?token=1',
  successURL: 'https://pelto.test/back/approved',
  cancelURL: 'https://pelto.test/back/cancelled',
}
const failed = {errorCode: 'localErrors.paypalApproveLoadFailure'}

// Capitals and the usual port don't make another origin, but a different scheme, a subdomain or a
// longer host does. Where both paths occur, success wins, being tested first.
test.each([
  ['about:blank', undefined],
  ['https://PAY.test:443/review', undefined],
  ['https://pelto.test/back/approved?a=1&token=A%2F1#end', {orderId: 'A/1'}],
  ['https://pelto.test/back/approved', failed],
  ['https://pelto.test/back/cancelled?token=1', 'cancelled'],
  ['https://pelto.test/back/approved/back/cancelled?token=1', {orderId: '1'}],
  ['https://evil.test/back/approved?token=1', failed],
  ['https://pelto.test.evil.test/back/approved?token=1', failed],
  ['http://pelto.test/back/approved?token=1', failed],
  ['https://other.pay.test/error', failed],
])('PayPal leads to %s', (address, approval) => {
  expect(returnAddress(address, order)).toEqual(approval)
})
