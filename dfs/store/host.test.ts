/*
 * Checks what setDfsAuth leaves in the authentication slice when an earlier session is already
 * there. Each case starts from the tokens 'old' and the user 'before', then hands over one new
 * set. An access token without a refresh token changes nothing, while a null user id ends the
 * earlier user's session.
 */
import {resetAllStateAction, setTokens, store} from '.'
import {setDfsAuth} from './host'

const none = {accessToken: null, refreshToken: null, anonToken: null}

test.each([
  [
    'a signed-in player',
    {accessToken: 'a', refreshToken: 'r', anonToken: 'n', user: {userId: 'u'}},
    {accessToken: 'a', refreshToken: 'r', anonToken: 'n', userId: 'u'},
  ],
  [
    'half a session',
    {...none, accessToken: 'a'},
    {accessToken: 'old', refreshToken: 'old', userId: 'before'},
  ],
  [
    'nobody',
    {...none, anonToken: 'n', user: {userId: null}},
    {accessToken: 'old', anonToken: 'n', userId: null},
  ],
])('the fantasy side after %s', (_, golf, fantasy) => {
  store.dispatch(resetAllStateAction())
  store.dispatch(setTokens({accessToken: 'old', refreshToken: 'old'}))
  setDfsAuth({...none, user: {userId: 'before'}})
  const changes = jest.fn()
  const stop = store.subscribe(changes)
  setDfsAuth(golf)
  stop()
  expect(store.getState().authentication).toMatchObject(fantasy)
  // Subscribers hear of the change at most once, so none of them can see new tokens beside the
  // earlier user.
  expect(changes.mock.calls.length).toBeLessThanOrEqual(1)
})
