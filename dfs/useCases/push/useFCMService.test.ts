/*
 * Runs the hook in a real store with a faked server call, while `desk` supplies the answers to
 * push calls and `fire` plays the events of the device. FCMService is a singleton, so its
 * listeners and the last message id outlive a sign-out and carry over from the first test to the
 * second. Each test therefore ends with a reset of the store or gets there on its way, and uses
 * tokens of its own.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, setTokens, setUserId, store} from '@dfs/store'
import {appState} from '@platform/appState'
import {desk, fire} from '@platform/recorder'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useFCMService} from './useFCMService'

/**
 * Ten real milliseconds let the chains of promises behind started work run out, inside act so that
 * the state they change is drawn.
 */
const settled = () => act(() => new Promise(resolve => setTimeout(resolve, 10)))

/**
 * A string goes in as it is, which lets a test send content that JSON.parse refuses; anything else
 * is serialised first.
 */
const message = (messageId: string, action: string, data: unknown) => ({
  messageId,
  data: {action, data: typeof data === 'string' ? data : JSON.stringify(data)},
})

test('a signed-in player’s device is registered and follows tapped messages', async () => {
  const handleDeepLink = jest.spyOn(
    LibrarySetup.getInstance().pushNavigationRef(),
    'handleDeepLink',
  )
  const send = jest
    .spyOn(services.userService, 'updateFCMToken')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({})
  const sent = () => send.mock.calls.map(([{token}]) => token)
  let comeBack = () => {}
  jest.spyOn(appState, 'onReturn').mockImplementation(listener => {
    comeBack = listener
    return () => {}
  })
  // The same message is the one that opened the app and, further down, a tapped one. It must lead
  // to the contest once.
  const opening = message('m1', 'deepLink', {path: 'contest', contestId: 'c1'})
  Object.assign(desk.answers, {'push.token': 't1', 'push.initial': opening})

  renderUseCase(useFCMService)
  await settled()
  expect(sent()).toEqual([])

  act(() => {
    store.dispatch(setTokens({accessToken: 'a', refreshToken: 'r'}))
  })
  await settled()
  // The first try failed, so the same token goes again.
  comeBack()
  await settled()
  fire('push.token', 't1')
  fire('push.token', 't2')
  await settled()
  // The refused t1 never became the current token, so the return sends it again. The t1 fired
  // afterwards equals the current token and is skipped, while t2 is new.
  expect(sent()).toEqual(['t1', 't1', 't2'])

  fire('push.opened', opening)
  fire('push.opened', message('m2', 'other', {path: 'deposits'}))
  fire('push.opened', message('m3', 'deepLink', 'no JSON'))
  fire('push.opened', {messageId: 'm4', data: {action: 'deepLink'}})
  fire('push.opened', message('m5', 'deepLink', null))
  fire('push.opened', message('m6', 'deepLink', {path: 7}))
  fire('push.opened', message('m7', 'deepLink', {path: 'deposits'}))
  expect(handleDeepLink.mock.calls).toEqual([
    ['contest', {contestId: 'c1'}],
    ['deposits', {}],
  ])
  // The refused token and the four messages that can't be read.
  const reported = desk.calls.filter(
    ({operation}) => operation === 'recordError',
  )
  // Unreadable are m3 (no JSON), m4 (no content), m5 (null is no record) and m6 (the path is a
  // number). m2 is readable but has another action, so it is passed over without a report.
  expect(reported).toHaveLength(5)

  // Signing out runs the cleanup of the effect, which ends the following of tokens, so t3 isn't
  // sent now.
  act(() => void store.dispatch(resetAllStateAction()))
  fire('push.token', 't3')
  await settled()
  expect(sent()).toHaveLength(3)

  // The next player on this phone wants messages of their own, and the token that
  // came meanwhile.
  desk.answers['push.token'] = 't2'
  act(() => {
    store.dispatch(setUserId({userId: 'next'}))
    store.dispatch(setTokens({accessToken: 'b', refreshToken: 's'}))
  })
  await settled()
  // Registering anew forgets the current token, so t2 goes out again for the next player. t3
  // follows once somebody listens for tokens again.
  expect(sent()).toEqual(['t1', 't1', 't2', 't2', 't3'])
  expect(store.getState().user.communication?.fcmTokens).toEqual({
    pelto: ['t3'],
  })
  act(() => void store.dispatch(resetAllStateAction()))
})

test('a player who signs out while the device is registered is followed no longer', async () => {
  let register = () => {}
  const send = jest
    .spyOn(services.userService, 'updateFCMToken')
    .mockClear()
    .mockReturnValueOnce(
      new Promise(resolve => {
        // Holds back the server's answer, so that the sign-out falls between the request and its
        // end.
        register = () => resolve({})
      }),
    )
  desk.answers['push.token'] = 't4'
  renderUseCase(useFCMService)
  act(() => {
    store.dispatch(setTokens({accessToken: 'a', refreshToken: 'r'}))
  })
  await settled()
  act(() => void store.dispatch(resetAllStateAction()))
  // Only now does initialize give the hook its stop function, and the hook must call it at once
  // because its cleanup has already run.
  register()
  await settled()

  fire('push.token', 't5')
  await settled()
  expect(send).toHaveBeenCalledWith({token: 't4'})
  expect(send).not.toHaveBeenCalledWith({token: 't5'})
})
