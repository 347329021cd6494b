/*
 * Runs both verification hooks with the real services and store against the local back-end. Spying
 * on openModalV2 lets a test read which page was opened with which props, and call the onSuccess
 * among them as that page would. The spies are restored after each test; the world and the session
 * begin afresh before each.
 */
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, setTokens, setUserId, store} from '@dfs/store'
import {session} from '@platform/session'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useVerification} from './useVerification'
import {useVerifyUser} from './useVerifyUser'

const server = withLocalBackend()
afterEach(() => jest.restoreAllMocks())

const details = {
  firstName: 'Robin',
  lastName: 'Rookie',
  address: '1 Fairway',
  city: 'Pittsburgh',
  state: 'PA',
  zip: '15222',
  dobDay: 1,
  dobMonth: 2,
  dobYear: 1990,
}

test('an unknown player goes on with what they wanted once the server knows them', async () => {
  await server.signIn('rookie')
  const open = jest.spyOn(LibrarySetup.getInstance(), 'openModalV2')
  const onSuccess = jest.fn((method: string) => `paid by ${method}`)
  const {result} = renderUseCase(() => ({
    ...useVerification({onSuccess}),
    ...useVerifyUser(),
  }))

  // Signing in has put the record into the store, so the decision falls at once: no promise, just
  // undefined and an open modal.
  expect(result.current.verification('card')).toBeUndefined()
  expect(onSuccess).not.toHaveBeenCalled()
  const [modal] = open.mock.calls[0]!
  expect(modal).toMatchObject({
    screen: '@verifyIdentity/home',
    props: {hasAttemptedToVerify: true},
    options: {hardwareBackButton: {dismissModalOnPress: false}},
  })

  const answer = await act(() => result.current.verifyUser(details))
  expect(answer).toEqual({success: true, error: null})
  ;(modal.props as {onSuccess: () => void}).onSuccess()
  // The callback in the modal still holds the 'card' of the first call. After that 'venmo' goes
  // straight through and opens no second modal.
  expect(onSuccess).toHaveBeenLastCalledWith('card')
  expect(result.current.verification('venmo')).toBe('paid by venmo')
  expect(open).toHaveBeenCalledTimes(1)
})

test('nobody is asked who they are before their record has been read', async () => {
  await server.signIn()
  // Empties the store but not the session. With just the tokens and the user id put back, the
  // player is signed in while user.events is still empty, which is the case where the record has
  // to be fetched first.
  store.dispatch(resetAllStateAction())
  const player = session.now()!
  store.dispatch(setTokens(player))
  store.dispatch(setUserId(player))
  const open = jest.spyOn(LibrarySetup.getInstance(), 'openModalV2')
  const onSuccess = jest.fn(() => 'paid')
  const {result} = renderUseCase(() => useVerification({onSuccess}))
  expect(await act(async () => result.current.verification())).toBe('paid')
  expect(open).not.toHaveBeenCalled()
})

test('a player without attempts left is asked for a photo and goes no further', async () => {
  // Has to be set before signing in, since that is when the record is read into the store.
  server.accounts.accounts.get('player-2')!.verification.attemptsRemaining = 0
  await server.signIn('rookie')
  const open = jest.spyOn(LibrarySetup.getInstance(), 'openModalV2')
  const onSuccess = jest.fn(() => {})
  const {result} = renderUseCase(() => useVerification({onSuccess}))
  await result.current.verification()
  expect(open.mock.calls[0]![0].screen).toBe('@verifyIdentity/photoIdUpload')
  expect(open.mock.calls[0]![0].props).toBeUndefined()
  expect(onSuccess).not.toHaveBeenCalled()
})

test('a refusal is told and noted; the answer for a player who has left isn’t', async () => {
  await server.signIn('rookie')
  const {result} = renderUseCase(useVerifyUser)
  // Differs from the accepted details by the last name alone, and that is enough for the back-end
  // to refuse.
  const nobody = {...details, lastName: 'Nobody'}
  expect(await act(() => result.current.verifyUser(nobody))).toMatchObject({
    error: {errorCode: 'usr.74'},
  })
  expect(store.getState().user.events?.identityVerification).toMatchObject({
    verified: false,
    hasAttemptedToVerify: true,
  })

  // Signs out while the request is under way. Awaiting it afterwards makes sure that whatever it
  // still does to the store has happened before the store is looked at.
  await act(async () => {
    const verifying = result.current.verifyUser(details)
    await session.end()
    await verifying
  })
  expect(store.getState().user.events).toBeNull()
})
