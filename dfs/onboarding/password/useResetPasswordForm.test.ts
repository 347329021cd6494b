/*
 * Runs the reset form's hook against a local backend, from the requested code to the log-in. It
 * pins down that an incomplete address does not stop a reset whose code is right.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {Navigation} from '@platform/navigation'
import {act, waitFor} from '@testing-library/react-native'
import {useResetPasswordForm} from './useResetPasswordForm'

const server = withLocalBackend()
afterEach(() => jest.restoreAllMocks())

test('who typed half an address reads that the password is new, and comes to the log-in', async () => {
  const emailAddress = 'player@pelto.test'
  await services.authenticationService.requestPasswordReset({emailAddress})
  // The code is the first run of six digits in the newest mail of the backend's outbox.
  const code = server.accounts.outbox.at(-1)?.text.match(/\d{6}/)?.[0]
  const tell = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  const show = jest.spyOn(Navigation, 'setRoot').mockResolvedValue()

  const {result} = renderUseCase(() =>
    useResetPasswordForm({emailAddress: 'player@', code}),
  )
  act(() => {
    result.current.setPassword('Eagle456!')
    result.current.setConfirmation('Eagle456!')
  })
  // This needs an act of its own: confirm closes over the rendered values, and before the new
  // render maySubmit is still false, so nothing would be sent.
  act(() => void result.current.confirm())
  await waitFor(() => expect(show).toHaveBeenCalledTimes(1))
  expect(tell.mock.calls).toEqual([
    [{type: 'success', i18nKey: 'onboarding.resetPassword.changed'}],
  ])
})
