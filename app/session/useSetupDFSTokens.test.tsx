/*
 * Renders the hook over a fake token manager and watches the fantasy store's tokens. The getters
 * read one mutable object, so the test can renew the pair without filling the registry again.
 */
import {GolfStoreProvider, store} from '@app/store'
import {setToken} from '@app/store/slices/token'
import {store as fantasyStore} from '@dfs/store'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {useSetupDFSTokens} from './useSetupDFSTokens'

test('a session renewed on the golf side counts on the fantasy side too', async () => {
  const kept = {accessToken: 'a1', refreshToken: 'r1'}
  managers.fill({
    tokenManager: {
      getAccessToken: async () => kept.accessToken,
      getRefreshToken: async () => kept.refreshToken,
      getAnonToken: async () => 'anonymous',
    },
  } as unknown as ManagerRegistry)
  const fantasy = () => fantasyStore.getState().authentication

  renderHook(useSetupDFSTokens, {
    wrapper: ({children}: {children: ReactNode}) => (
      <GolfStoreProvider>{children}</GolfStoreProvider>
    ),
  })
  await waitFor(() => expect(fantasy()).toMatchObject(kept))

  // Changing the pair alone reaches nobody. The dispatch below changes the token that the hook's
  // effect depends on, and the effect then reads both tokens from the manager again.
  Object.assign(kept, {accessToken: 'a2', refreshToken: 'r2'})
  act(() => {
    store.dispatch(setToken({tokenType: 'accessToken', token: 'a2'}))
  })
  await waitFor(() => expect(fantasy()).toMatchObject(kept))
})
