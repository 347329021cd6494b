/*
 * Plays the race between a generated name and a typed one, with the server's answer held back
 * until the typing is done. The order of the steps is what is tested.
 */
import {services} from '@dfs/services'
import {store} from '@dfs/store'
import {setUsername} from '@dfs/store/slices/registration'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {act} from '@testing-library/react-native'
import {useUsernameField} from './useUsernameField'

test('a generated name that comes late doesn’t replace a typed one', async () => {
  let answer = (_: {username: string}) => {}
  jest
    .spyOn(services.authenticationService, 'generateUsername')
    .mockReturnValue(new Promise(resolve => (answer = resolve)))
  const {result} = renderUseCase(() => useUsernameField(''))
  act(() => void result.current.generate())
  act(() => result.current.changeUsername('MyOwn'))
  // `changeUsername` sets only the hook's own state, so the store gets the typed name here.
  act(() => void store.dispatch(setUsername({username: 'MyOwn'})))
  await act(async () => answer({username: 'LuckyPutter1'}))
  expect(result.current.username).toBe('MyOwn')
  expect(store.getState().registration.username).toBe('MyOwn')
})
