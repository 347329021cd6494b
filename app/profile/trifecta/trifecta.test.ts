/*
 * Checks both directions of the exchange with the game's page: the address it is opened with, and
 * the texts it sends back.
 */
import {CardUtils, getNextPath} from './CardUtils'
import {readPageMessage} from './pageMessage'

/**
 * Just the access token has the "Bearer " prefix, so the expected query covers a token that is
 * stripped and one that is left as it is.
 */
const values = {
  webViewUrl: 'https://trifecta.test',
  contestId: 'c1',
  accessToken: 'Bearer aaa',
  refreshToken: 'rrr',
  userId: 'u1',
  appVersion: '2.4.1',
  build: '512',
  deviceId: 'd1',
}
const session =
  '?accessToken=aaa&refreshToken=rrr&userId=u1&appVersion=2.4.1&build=512&deviceId=d1'

// The last two rows take the fallback path, one with a variant that has no path of its own and one
// with none at all. Only the summary row ends in edit=true.
test.each([
  ['goToPlay', `picks/new/c1${session}`],
  ['goToEditPicks', `picks/summary/c1${session}&edit=true`],
  ['trifecta', `results/c1${session}`],
  ['goToTrackLive', `tracking/c1${session}`],
  [undefined, `tracking/c1${session}`],
])('a card with %s leads to its page', (variant, page) => {
  const path = getNextPath(variant)
  expect(CardUtils.makeWebViewUrl({...values, path})).toBe(
    `https://trifecta.test/${page}`,
  )
})

test.each([
  ['{"name": "PICKED", "payload": {"picks": 3}}', 'PICKED', {picks: 3}],
  ['{"name": "PICKED"}', 'PICKED', undefined],
  ['{"payload": "only"}', undefined, 'only'],
])('the page reports %s', (text, name, payload) => {
  expect(readPageMessage(text)).toEqual({name, payload})
})

// Some of these are valid JSON, such as "42" and "[]", but none yields a name or a payload that
// counts; an empty name is as good as none.
test.each(['', 'close', 'null', '42', '{}', '[]', '{"name": ""}'])(
  'the page asks to close with "%s"',
  text => {
    expect(readPageMessage(text)).toBeUndefined()
  },
)
