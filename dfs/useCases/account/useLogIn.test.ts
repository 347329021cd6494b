import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, store} from '@dfs/store'
import {setEmail} from '@dfs/store/slices/registration'
import {analytics} from '@platform/analytics'
import {session} from '@platform/session'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useLogIn} from './useLogIn'

const phone = {method: 'phone', phone: '5550100', code: '1234'}
const of = (userId: string) => ({accessToken: 'a', refreshToken: 'r', userId})

beforeEach(async () => {
  await session.end()
  store.dispatch(resetAllStateAction())
  store.dispatch(setEmail({email: 'typed@pelto'}))
})
afterEach(() => jest.restoreAllMocks())

const logIn = () => {
  const {result} = renderUseCase(useLogIn)
  return act(() => result.current.logIn(phone))
}

/** Gives back what answers the first log-in; the ones after it have theirs at once. */
function answerLater(next: ReturnType<typeof of>) {
  let answerFirst = (_: ReturnType<typeof of>) => {}
  jest
    .spyOn(services.authenticationService, 'logIn')
    .mockResolvedValue(next)
    .mockReturnValueOnce(
      new Promise(resolve => {
        answerFirst = resolve
      }),
    )
  return answerFirst
}

test('a vendor that doesn’t answer keeps nobody out', async () => {
  const send = jest
    .spyOn(services.authenticationService, 'logIn')
    .mockResolvedValue(of('u'))
  jest.spyOn(analytics, 'setUserId').mockReturnValue(new Promise(() => {}))
  expect(await logIn()).toEqual({success: true, error: null})
  expect(send).toHaveBeenCalledWith({
    type: 'phone',
    credentials: {phone: '5550100', code: '1234'},
  })
  expect(store.getState()).toMatchObject({
    authentication: of('u'),
    registration: {email: ''},
  })
})

test('a refusal keeps the typed form and signs nobody in', async () => {
  const error = new NetworkingError({errorCode: 'usr.6'})
  jest.spyOn(services.authenticationService, 'logIn').mockRejectedValue(error)
  expect(await logIn()).toEqual({error})
  expect(store.getState()).toMatchObject({
    authentication: {accessToken: null},
    registration: {email: 'typed@pelto'},
  })
})

test('an answer that holds no session lets nobody into the lobby', async () => {
  const enter = jest.spyOn(LibrarySetup.getInstance().navigation(), 'goToLobby')
  jest
    .spyOn(services.authenticationService, 'logIn')
    .mockResolvedValue({...of('u'), refreshToken: ''})
  expect(await logIn()).toEqual({error: expect.any(NetworkingError)})
  expect(enter).not.toHaveBeenCalled()
})

test('a slow log-in replaces nobody who has come in after it', async () => {
  const answerFirst = answerLater(of('second'))
  const {result} = renderUseCase(useLogIn)
  await act(async () => {
    const first = result.current.logIn(phone)
    await result.current.logIn(phone)
    answerFirst(of('first'))
    expect(await first).toEqual({error: null})
  })
  expect(session.now()?.userId).toBe('second')
})

test('who has gone back from the log-in isn’t signed in by it', async () => {
  const answer = answerLater(of('nobody'))
  const {result, unmount} = renderUseCase(useLogIn)
  let slow: unknown
  act(() => {
    slow = result.current.logIn(phone)
  })
  unmount()
  answer(of('first'))
  expect(await slow).toEqual({error: null})
  expect(session.now()).toBeUndefined()
})
