/*
 * Runs useEmailSignUp against a local backend and checks that submitting the sign-up form with the
 * credentials of an existing account ends in a session for that player.
 */
import {store} from '@dfs/store'
import * as registration from '@dfs/store/slices/registration'
import {ownerOf} from '@dfs/useCases/account/signUpFields'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {session} from '@platform/session'
import {act, waitFor} from '@testing-library/react-native'
import {useEmailSignUp} from './useEmailSignUp'

withLocalBackend()

test('whoever has an account is logged in, though a sign-up by another address was lost', async () => {
  const form = (email: string) => ({
    method: 'emailPassword',
    email,
    password: 'Birdie123!',
  })
  // The owner is made from a different address than the one in the form, so this leftover must not
  // count as an earlier sign-up of the player. If it did, the hook would go on to the username
  // page instead of logging in.
  const openedAccount = {
    owner: ownerOf(form('new@pelto.test')),
    details: {username: 'Newcomer'},
    isCertain: false,
  }
  const {email, password} = form('player@pelto.test')
  store.dispatch(registration.setOpenedAccount({openedAccount}))
  store.dispatch(registration.setEmail({email}))
  store.dispatch(registration.setPassword({password}))

  const {result} = renderUseCase(useEmailSignUp)
  act(() => void result.current.submit())
  await waitFor(() => expect(session.now()?.userId).toBe('player-1'))
})
