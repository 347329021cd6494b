/*
 * Runs links and page messages through the two parsers and compares the results; broken input has
 * to give undefined instead of throwing.
 */
import {outsideLink} from './linkRules'
import {moneylineEvent} from './messages'

const bank = encodeURIComponent('{"url":"https://bank.test/log-in?a=1"}')

// `%7Bbroken` decodes but isn't JSON, while a lone `%` already fails to decode. A `venmo` in the
// path doesn't count, only one in the scheme or host.
test.each([
  ['https://account.venmo.com/go?x=1', 'https://account.venmo.com/go?x=1'],
  ['venmo://paycharge?txn=pay', 'venmo://paycharge?txn=pay'],
  [
    `mx://connect/oauthRequested?metadata=${bank}`,
    'https://bank.test/log-in?a=1',
  ],
  ['mx://connect/oauthRequested?metadata=%7Bbroken', undefined],
  ['mx://connect/oauthRequested?metadata=%', undefined],
  [`mx://connect/other?metadata=${bank}`, undefined],
  ['https://pay.test/venmo', undefined],
  ['about:blank', undefined],
])('the link %s leads outside to %s', (url, address) => {
  expect(outsideLink(url)).toBe(address)
})

// `toEqual` passes over undefined members, so `{status: 'exit'}` also matches an event whose two
// identifiers are undefined.
test.each([
  ['not JSON', undefined],
  ['null', undefined],
  ['"complete"', undefined],
  ['{"status":"loaded"}', undefined],
  ['{"status":"exit"}', {status: 'exit'}],
  ['{"status":"complete","payment":null}', {status: 'complete'}],
  [
    '{"status":"complete","payment":{"pnm_payment_identifier":"p-1"}}',
    {status: 'complete', paymentIdentifier: 'p-1'},
  ],
  [
    '{"status":"complete","payment_method":{"payment_method_identifier":""}}',
    {status: 'complete'},
  ],
])('the message %s', (text, event) => {
  expect(moneylineEvent(text)).toEqual(event)
})
