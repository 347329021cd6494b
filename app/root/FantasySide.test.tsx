import {resetAllStateAction, store} from '@app/store'
import {store as fantasyStore} from '@dfs/store'
import {createManagers} from '@services/registry/createManagers'
import {render, waitFor} from '@testing-library/react-native'
import {FantasySide} from './FantasySide'

jest.mock('@dfs/useCases/startUp/useBootstrap', () => ({
  useBootstrap: () => ({hasConfiguration: false}),
}))
jest.mock('@dfs/useCases/referral/useShareFriendReferral', () => ({
  useShareFriendReferral: () => ({shareFriendReferral: jest.fn()}),
}))

test('a first launch, which signs out, leaves the fantasy side a token to ask with', async () => {
  const managers = createManagers()
  await managers.tokenManager.setAnonToken({token: 'anonymous'})
  store.dispatch(resetAllStateAction())
  render(<FantasySide />)
  await waitFor(() =>
    expect(fantasyStore.getState().authentication.anonToken).toBe('anonymous'),
  )
})
