import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import {resetAllStateAction, store} from '@dfs/store'
import {setEmail} from '@dfs/store/slices/registration'
import {supportChat} from '@platform/supportChat'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useLogIn} from './useLogIn'

const phone = {method: 'phone', phone: '5550100', code: '1234'}
const session = {accessToken: 'a', refreshToken: 'r', userId: 'u'}

beforeEach(() => {
  store.dispatch(resetAllStateAction())
  store.dispatch(setEmail({email: 'typed@pelto'}))
})
afterEach(() => jest.restoreAllMocks())

const logIn = () => {
  const {result} = renderUseCase(useLogIn)
  return act(() => result.current.logIn(phone))
}

test('a vendor that fails doesn’t keep the player out', async () => {
  const send = jest
    .spyOn(services.authenticationService, 'logIn')
    .mockResolvedValue(session)
  jest.spyOn(supportChat, 'loginUser').mockRejectedValue(new Error('no chat'))
  expect(await logIn()).toEqual({success: true, error: null})
  expect(send).toHaveBeenCalledWith({
    type: 'phone',
    credentials: {phone: '5550100', code: '1234'},
  })
  expect(store.getState()).toMatchObject({
    authentication: session,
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
