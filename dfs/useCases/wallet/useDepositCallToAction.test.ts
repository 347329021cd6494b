/*
 * Checks that the deposit modal opens only for a player who is still there when its picture
 * arrives. The picture's promise is resolved by hand, which lets each case act in the middle of
 * the wait.
 */
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {setDepositCtaImage} from '@dfs/store/slices/lobby'
import {prefetchPicture} from '@platform/picture/prefetchPicture'
import {session} from '@platform/session'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useDepositCallToAction} from './useDepositCallToAction'

jest.mock('@platform/picture/prefetchPicture')
jest.mock('@dfs/wallet/depositInvitation', () => ({
  isDepositInvitationDue: () => true,
}))

test.each([
  ['stays', () => {}, 1],
  ['has left the section', (leave: () => void) => leave(), 0],
  ['has signed out', () => session.end(), 0],
])('whoever %s while the picture comes', async (_, leave, times) => {
  const open = jest.spyOn(LibrarySetup.getInstance(), 'openModalV2')
  // The spied object is shared between the cases, so calls counted in one could spill into the
  // next.
  open.mockClear()
  let come = (_: boolean) => {}
  jest
    .mocked(prefetchPicture)
    .mockReturnValue(new Promise(resolve => (come = resolve)))
  await session.enter({userId: 'u1', accessToken: 'a', refreshToken: 'r'})
  store.dispatch(setDepositCtaImage({image: {source: 'media', path: '/cta'}}))

  const {unmount} = renderUseCase(useDepositCallToAction)
  // This has to finish before the picture comes, or there would be nothing left to interrupt.
  await act(async () => leave(unmount))
  await act(async () => come(true))
  expect(open).toHaveBeenCalledTimes(times)
})
