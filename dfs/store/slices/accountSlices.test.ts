/*
 * Dispatches actions of the account slices to a real fantasy store and checks the state that
 * results. Each test, and each row of the table, builds its own store, so nothing carries over
 * from one to the next.
 */
import {createFantasyStore} from '../store'
import {setTokens} from './authentication'
import {resetSettings, setHasPlayed, setLastEnvironment} from './settings'
import {setEmail, setProfileImage, setUser, setUserBalance} from './user'

const freshStore = () => createFantasyStore().store

test('balances start at zero and change one by one', () => {
  const {dispatch, getState} = freshStore()
  dispatch(setUserBalance({currentBalance: 700}))
  const first = {currentBalance: 700, bonusBalance: 0, withdrawableBalance: 0}
  expect(getState().user.wallet).toEqual(first)

  dispatch(setUserBalance({bonusBalance: 50}))
  // Neither an undefined nor a zero balance may disturb the others: the 700 and the 50 have to
  // survive this action.
  dispatch(setUserBalance({bonusBalance: undefined, withdrawableBalance: 0}))
  expect(getState().user.wallet).toEqual({...first, bonusBalance: 50})
})

test.each([
  ['a bare record', {_id: 'u1'}, 'u1'],
  ['an answer without a user', undefined, undefined],
])('%s of the user is stored with empty parts', (_, record, userId) => {
  const {dispatch, getState} = freshStore()
  // Filled before the user is stored, to show that `setUser` leaves the wallet alone even when it
  // gets no record.
  dispatch(setUserBalance({currentBalance: 700}))
  dispatch(setUser(record))
  expect(getState().user).toMatchObject({
    profile: {},
    roles: [],
    events: {},
    wallet: {currentBalance: 700},
  })
  expect(getState().user.userId).toBe(userId)
})

test('profile changes create what is missing and keep their neighbours', () => {
  const {dispatch, getState} = freshStore()
  dispatch(setProfileImage({path: '/a.png'}))
  dispatch(setUser({profile: {image: {path: '/a.png', status: 'ok'}}}))
  // Must change the path to `/b.png` and keep the `ok` status that came with the user.
  dispatch(setProfileImage({path: '/b.png'}))
  dispatch(setEmail({email: 'a@b.c', verified: true}))
  // Without `verified` the new address has to end up as false, not inherit the true of the address
  // before it.
  dispatch(setEmail({email: 'd@e.f'}))
  expect(getState().user.profile).toEqual({
    image: {path: '/b.png', status: 'ok', visible: 'true'},
    email: {address: 'd@e.f', verified: false},
  })
})

test('a token that the caller leaves out is gone', () => {
  const {dispatch, getState} = freshStore()
  dispatch(setTokens({accessToken: 'a'}))
  // `toEqual` treats an undefined property like an absent one, so the check asks for the property
  // itself.
  expect(getState().authentication).not.toHaveProperty('refreshToken')
})

test('resetting the settings keeps only the environment', () => {
  const {dispatch, getState} = freshStore()
  // Taken before the changes, as the state that the reset has to bring back, apart from the
  // environment.
  const {settings} = getState()
  dispatch(setLastEnvironment({environment: 'qa1'}))
  dispatch(setHasPlayed())
  dispatch(resetSettings())
  expect(getState().settings).toEqual({...settings, lastEnvironment: 'qa1'})
})
