/*
 * Checks how errors and server texts turn into text keys: the order of keys an alert tries, the
 * code cut out of a key, and the long form of a short server text.
 */
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {
  convertMinimalToI18NType,
  getI18nKeyIdentifier,
  getNagAlertMessage,
} from './messages'

const error = new NetworkingError({errorCode: 'contest.108'})

test('an alert asks for the texts of its error, then for the default', () => {
  expect(getNagAlertMessage({error})).toEqual({
    i18nKey: [
      'errorMessaging.contest.108.title',
      'errorMessaging.contest.108.content',
      'errorMessaging.default.content',
    ],
    type: 'error',
    errorCode: 'contest.108',
  })
  expect(getNagAlertMessage({i18nKey: 'a.b', error, type: 'info'})).toEqual({
    i18nKey: 'a.b',
    type: 'info',
    errorCode: 'contest.108',
  })
  // Without an error the given `defaultKey` plays no part.
  expect(getNagAlertMessage({defaultKey: 'a.b'})).toEqual({
    i18nKey: 'errorMessaging.default.content',
    type: 'error',
  })
})

// Endings are cut in a fixed order, each at most once: "promo.title.body" loses ".body" and then
// ".title", but "promo.body.title" loses only ".title". An undefined code means that the key comes
// back whole.
test.each([
  ['errorMessaging.contest.108.content', 'contest.108'],
  ['wallet.deposit.amount.error.overUserLimit', undefined],
  ['promo.title.body', 'promo'],
  ['promo.body.title', 'promo.body'],
  ['promo.title.title', 'promo.title'],
  ['Device Info', ''],
  ['@general.popup', ''],
  [[], ''],
  [['lobby.exitApp.title', 'other.key'], 'lobby.exitApp'],
  [undefined, ''],
])('the code of %j', (key, code) => {
  expect(getI18nKeyIdentifier(key).messageCode).toBe(code ?? key)
})

test('both forms of a server text become one', () => {
  const long = {i18nKey: 'a.b', additionalOptions: {count: 2}}
  expect(convertMinimalToI18NType({k: 'a.b', o: {count: 2}})).toEqual(long)
  expect(convertMinimalToI18NType(long)).toBe(long)
  expect(convertMinimalToI18NType(null)).toBeNull()
})
