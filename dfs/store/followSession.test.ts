/*
 * Checks that the store follows the app's session: the same player keeps everything, a different
 * one or nobody finds it emptied, and a visitor who signs in keeps the picks. Each test fills the
 * store through play, changes the session and compares what left reads back.
 */
import {session} from '@platform/session'
import {persistor, setTokens, setUserId, store} from '.'
import {addSelection} from './slices/pickEm'
import {setReferredBy} from './slices/registration'
import {setReferralLink} from './slices/settings'
import {setUser, setUserBalance} from './slices/user'

const of = (userId: string) => ({
  userId,
  accessToken: `${userId}-a`,
  refreshToken: `${userId}-r`,
})

// The store ignores session changes until the persistor is bootstrapped, so the tests wait for
// this first.
beforeAll(() => persistor.flush())
// Also clears what the test before left behind, since the end of a player's session resets the
// store.
beforeEach(() => session.end())

/** What a player leaves in the store. */
function play(): void {
  store.dispatch(
    setUser({_id: 'ann', events: {identityVerification: {verified: true}}}),
  )
  store.dispatch(setUserBalance({currentBalance: 25_000}))
  store.dispatch(setReferralLink({url: 'https://refer.me/ann'}))
  store.dispatch(setReferredBy({referredBy: 'ann'}))
  store.dispatch(
    addSelection({
      contestId: 'c',
      contestRenderType: 'multiLine',
      questionId: 'q',
      choiceId: 'a',
    }),
  )
}
/**
 * Gathers one trace from each slice that a player touches, so that a slice missed by the reset
 * shows up.
 */
const left = () => {
  const {authentication, user, settings, registration, pickEm} =
    store.getState()
  const {accessToken, refreshToken, userId} = authentication
  return {
    session: {accessToken, refreshToken, userId},
    verified: user.events?.identityVerification?.verified,
    balance: user.wallet?.currentBalance,
    link: settings.referralLink,
    referredBy: registration.referredBy,
    picks: Object.keys(pickEm).length,
  }
}
const all = {
  verified: true,
  balance: 25_000,
  link: 'https://refer.me/ann',
  referredBy: 'ann',
  picks: 1,
}
const nothing = {
  verified: undefined,
  balance: undefined,
  link: null,
  referredBy: null,
  picks: 0,
}
const nobody = {accessToken: null, refreshToken: null, userId: null}

test.each([
  [
    'a renewed session',
    () => session.begin({...of('ann'), accessToken: 'new'}),
    {...of('ann'), accessToken: 'new'},
    all,
  ],
  ['a log-out', () => session.end(), nobody, nothing],
  ['another player', () => session.begin(of('ben')), of('ben'), nothing],
])('what a player has left after %s', async (_, change, held, found) => {
  // The user id decides and not the token: ann with a new access token is still ann, so nothing is
  // reset.
  session.begin(of('ann'))
  play()
  // Subscribed after the set-up, so that only the change under test is counted.
  const changes = jest.fn()
  const stop = store.subscribe(changes)
  await change()
  stop()
  expect(left()).toEqual({session: held, ...found})
  // The reset, the tokens and the user id are dispatched in one batch, so subscribers hear once
  // and never see a half-changed store.
  expect(changes).toHaveBeenCalledTimes(1)
})

test('a saved copy of a player who has left counts for nobody', async () => {
  // Written straight into the store, past the session, as a restored copy would be. When ben's
  // session begins, the stored id is still ann's, and the difference triggers the reset before
  // ben's tokens are set.
  store.dispatch(setTokens(of('ann')))
  store.dispatch(setUserId(of('ann')))
  play()
  session.begin(of('ben'))
  expect(left()).toEqual({session: of('ben'), ...nothing})
})

// With no id or token in the store there is no earlier player, so the full reset is skipped. Only
// the registration is cleared here, which is why referredBy alone turns to null.
test('a visitor who signs in keeps the picks, and no sign-up that was begun', () => {
  play()
  session.begin(of('ann'))
  expect(left()).toEqual({session: of('ann'), ...all, referredBy: null})
})
