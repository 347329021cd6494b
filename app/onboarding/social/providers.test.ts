/*
 * Checks how the answers of the three providers become an account, 'cancelled', 'unusable' or a
 * rejection. The platform's sign-in modules take their answers from the shared desk, under names
 * like "googleSignIn.account", and record their calls there. A test that needs a particular answer
 * sets it before calling accountWith.
 */
import {desk} from '@platform/recorder'
import {emailInToken} from '../../../local-backend/accounts/providers'
import {accountWith, type Provider, type ProviderAccount} from './providers'

// The one that journeys answer for.
jest.mock('@platform/appleSignIn', () =>
  jest.requireActual('@platform/appleSignIn/index.web'),
)

/**
 * Puts the claims as base64url JSON in the second of three parts separated by dots, where a JWT
 * carries them.
 */
const token = (claims: object) =>
  `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.`
const named = token({email: 'p@b.co'})
/**
 * Has claims but no address. Such an Apple account still counts; it is a missing token that makes
 * it unusable.
 */
const nameless = token({sub: '1'})

// The answers outlive a test, so they are removed here; the next one then starts from the
// defaults. The keys are deleted in place because the modules hold the same object.
afterEach(() => {
  for (const name of Object.keys(desk.answers)) delete desk.answers[name]
})

test.each<[Provider, object | null, unknown]>([
  [
    'google',
    {idToken: 'g1', user: {email: 'p@b.co'}},
    {type: 'google', providerToken: 'g1', emailAddress: 'p@b.co'},
  ],
  [
    'apple',
    {user: 'a', identityToken: named},
    {type: 'apple', providerToken: named, emailAddress: 'p@b.co'},
  ],
  [
    'apple',
    {user: 'a', identityToken: nameless},
    {type: 'apple', providerToken: nameless, emailAddress: undefined},
  ],
  ['apple', {user: 'a', identityToken: null}, 'unusable'],
  [
    'facebook',
    {accessToken: 'f1', email: 'p@b.co'},
    {type: 'facebook', providerToken: 'f1', emailAddress: 'p@b.co'},
  ],
  ['facebook', {accessToken: 'f1'}, 'unusable'],
  ['facebook', null, 'cancelled'],
])('%s answers %j', async (provider, account, answer) => {
  // Facebook's answer goes by "facebook.account", while the other two have "SignIn" in the name,
  // as in "appleSignIn.account".
  desk.answers[
    `${provider}${provider === 'facebook' ? '' : 'SignIn'}.account`
  ] = account
  await expect(accountWith[provider]()).resolves.toEqual(answer)
})

test.each<Provider>(['google', 'apple', 'facebook'])(
  'in development an invited friend is known by the address that %s vouches for',
  async provider => {
    // No answer is set here, so this uses the default accounts. The local back-end has to read the
    // same address out of the token as the app shows.
    const account = (await accountWith[provider]()) as ProviderAccount
    expect(account.emailAddress).toBeTruthy()
    expect(emailInToken(account.providerToken)).toBe(account.emailAddress)
  },
)

test('Google asks each player anew which account to use', async () => {
  // Drops calls recorded by earlier tests, so that the list compared below holds this sign-in
  // alone.
  desk.calls.length = 0
  await accountWith.google()
  expect(desk.calls.map(({operation}) => operation)).toEqual([
    'signOut',
    'signIn',
  ])
})

test('an Apple account that Apple no longer vouches for is no use', async () => {
  desk.answers['appleSignIn.account'] = {user: 'a', identityToken: named}
  // The token itself is readable here; the refusal alone has to make the account unusable.
  desk.answers['appleSignIn.isAuthorized'] = false
  await expect(accountWith.apple()).resolves.toBe('unusable')
})

test.each<[Provider, object | null]>([
  ['google', null],
  ['google', {idToken: null, user: {email: 'p@b.co'}}],
  ['apple', null],
  ['apple', {user: 'a', identityToken: 'garbled'}],
])('%s fails with %j', async (provider, account) => {
  // A null account is a rejection for Google and Apple, whereas for Facebook it resolves to
  // 'cancelled'.
  desk.answers[`${provider}SignIn.account`] = account
  await expect(accountWith[provider]()).rejects.toThrow()
})
