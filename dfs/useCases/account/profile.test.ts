/*
 * Runs the hooks that check and change a player's address, name and picture against a local
 * back-end, with a player signed in before each test. Results are looked for in three places: the
 * hook's answer, the profile in the store and the calls recorded for the support desk. Faults
 * added to the back-end lose answers on the way, and changes to its accounts revoke or end a
 * session. Only the image picker and the browser flag are replaced by mocks here.
 */
import {userRead} from '@dfs/account/userRead'
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {sleep} from '@platform/async/timing'
import {CANCELLED, imagePicker} from '@platform/imagePicker'
import {UNREADABLE} from '@platform/imagePicker/types'
import {readNow} from '@platform/reads'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useCheckEmail} from './useCheckEmail'
import {useCheckUsername} from './useCheckUsername'
import {useUpdateEmail} from './useUpdateEmail'
import {useUpdateProfilePhoto} from './useUpdateProfilePhoto'
import {useUpdateUsername} from './useUpdateUsername'

// The messages for a cancelled or unreadable picture stay the real ones, since the tests compare
// failures by them.
jest.mock('@platform/imagePicker', () => ({
  ...jest.requireActual('@platform/imagePicker/types'),
  imagePicker: {
    openLibrary: jest.fn(),
    openCamera: jest.fn(),
    clean: jest.fn(async () => {}),
  },
}))
jest.mock('@platform/device/os', () => ({
  ...jest.requireActual('@platform/device/os'),
  isBrowser: true,
}))

const server = withLocalBackend()
beforeEach(() => server.signIn())
afterEach(() => jest.restoreAllMocks())

/**
 * A function, because the store's state is replaced with each change and a kept profile would be
 * out of date.
 */
const profile = () => store.getState().user.profile
/**
 * The details sent to the support desk, in the order of the calls.
 */
const toldSupport = () =>
  desk.calls
    .filter(({operation}) => operation === 'updateUser')
    .map(({details}) => details)

test('only an accepted address reaches the profile and the support', async () => {
  const {result} = renderUseCase(useUpdateEmail)
  const change = (email: string) => act(() => result.current.updateEmail(email))
  expect(await change('admin@pelto.test')).toMatchObject({
    error: {errorCode: 'usr.49'},
  })
  expect(profile()?.email?.address).toBe('player@pelto.test')
  // A refused address must not be passed on either.
  expect(toldSupport()).toEqual([])

  const email = 'birdie@pelto.test'
  expect(await change(email)).toEqual({success: true, error: null})
  expect(profile()?.email).toEqual({address: email, verified: false})
  expect(toldSupport()).toEqual([{email}])
})

const email = 'birdie@pelto.test'
const username = 'AlbatrossX'

test('a change whose answer got lost is found in the profile', async () => {
  const {result} = renderUseCase(() => ({
    ...useUpdateEmail(),
    ...useUpdateUsername(),
  }))
  const path = '/api/v1/users/*'
  // The back-end does the work and then drops the answer, so the change is saved while the app
  // sees a failure. Two times, once for each of the changes below.
  const lost = {path, method: 'PATCH', drop: true, afterWork: true, times: 2}
  server.backend.faults.add(lost)
  const changes = await act(async () => [
    await result.current.updateEmail(email),
    await result.current.updateUsername(username),
  ])
  expect(changes).toMatchObject([{success: true}, {success: true}])
  expect(profile()).toMatchObject({email: {address: email}, username})
})

test('a change whose answer got lost is found, though the profile was read again meanwhile', async () => {
  const {result} = renderUseCase(useUpdateUsername)
  const path = '/api/v1/users/*'
  const lost = {path, drop: true, times: 1}
  server.backend.faults.add({...lost, method: 'PATCH', afterWork: true})
  // This one fails the first read of the profile, with which the app looks for its lost change.
  server.backend.faults.add({...lost, method: 'GET'})
  await act(async () => {
    const change = result.current.updateUsername(username)
    // After the first look for it, which fails, and before the second one.
    await sleep(500)
    // Puts the new name into the store while the change is still waiting. The change must succeed
    // all the same, though the name is no longer news to the app.
    await readNow(userRead())
    expect(await change).toMatchObject({success: true})
  })
})

test('what the server has saved without the app’s knowledge isn’t taken by somebody else', async () => {
  const {result} = renderUseCase(() => ({
    ...useCheckEmail(),
    ...useCheckUsername(),
  }))
  // Calling the service directly saves both on the server and leaves the store without them, as
  // after a lost answer.
  await services.userService.updateEmail({email})
  await services.userService.updateUsername({username})
  const check = (of: {email: string; username: string}) =>
    act(async () => [
      await result.current.checkEmail(of),
      await result.current.checkUsername(of),
    ])
  expect(await check({email, username})).toMatchObject([
    {exists: false},
    {exists: false, valid: true},
  ])
  // Both belong to another account, so here they do count as taken. The two hooks answer in
  // different forms, a number and a boolean.
  const admin = {email: 'admin@pelto.test', username: 'Greenkeeper'}
  expect(await check(admin)).toMatchObject([{exists: 1}, {exists: true}])
})

test('a name that is accepted after the player has left changes nothing here', async () => {
  const {result} = renderUseCase(useUpdateUsername)
  await act(async () => {
    // Not awaited yet, so that the session ends while the change is still under way.
    const changing = result.current.updateUsername('AlbatrossX')
    await session.end()
    await changing
  })
  expect(profile()).toBeNull()
  expect(toldSupport()).toEqual([])
})

test('an expired session is renewed for a change; an ended one signs the player out', async () => {
  const {result} = renderUseCase(useUpdateUsername)
  const change = (name: string) =>
    act(() => result.current.updateUsername(name))
  // The moment lies 1 ms ahead; the wait of 5 ms lets it pass before the change is sent.
  server.accounts.accessRevokedAt = Date.now() + 1
  await new Promise(resolve => setTimeout(resolve, 5))
  expect(await change('AlbatrossX')).toEqual({success: true, error: null})
  expect(profile()?.username).toBe('AlbatrossX')

  // With the account gone the session can't be renewed, so the change fails and the player's data
  // leaves the store.
  server.accounts.accounts.get('player-1')!.status = 'deleted'
  expect(await change('Nobody')).toEqual({error: expect.any(Error)})
  expect(store.getState().authentication.accessToken).toBeNull()
  expect(profile()).toBeNull()
})

const picture = {
  path: 'data:image/jpeg;base64,/9j/4AAQ',
  mime: 'image/jpeg',
  filename: 'me.jpg',
}

/** Which button of the question is pressed. */
async function upload(button: number) {
  // Answers the question as soon as it is shown. Button 0 opens the library, 1 the camera, and 2
  // closes the question.
  jest
    .spyOn(LibrarySetup.getInstance(), 'showPopup')
    .mockImplementation(({buttons}) => buttons?.[button]?.onPress?.())
  const {result} = renderUseCase(useUpdateProfilePhoto)
  return act(() => result.current.uploadProfilePhoto())
}

test('a picked picture becomes the player’s', async () => {
  jest.mocked(imagePicker.openLibrary).mockResolvedValue(picture)
  expect(await upload(0)).toEqual({success: true, error: null})
  expect(imagePicker.openLibrary).toHaveBeenCalledWith({size: 400})
  // The path is the one the server gave the saved picture, not the data that was picked.
  expect(profile()?.image).toMatchObject({
    path: server.accounts.accounts.get('player-1')!.image,
    visible: 'true',
  })
  expect(imagePicker.clean).toHaveBeenCalled()
})

// Each row gives the button pressed, the message the picker fails with and the expected answer.
// Closing the question calls no picker, so its message is empty.
test.each([
  ['nothing is picked', 0, CANCELLED, {success: false, error: null}],
  ['the question is closed', 2, '', {success: false, error: null}],
  [
    'the picture can’t be read',
    0,
    UNREADABLE,
    {error: {errorCode: 'localErrors.unreadablePhoto'}},
  ],
  [
    'the camera is closed to the app',
    1,
    'The camera may not be used',
    {error: {errorCode: 'localErrors.userPermissionsPhotosDenied'}},
  ],
])('when %s, nothing is sent', async (_, button, message, end) => {
  const failure = new Error(message)
  // Both pickers fail alike, so the button alone decides which one is asked.
  jest.mocked(imagePicker.openLibrary).mockRejectedValue(failure)
  jest.mocked(imagePicker.openCamera).mockRejectedValue(failure)
  expect(await upload(button)).toMatchObject(end)
  expect(server.asked('*/images/profile')).toEqual([])
})
