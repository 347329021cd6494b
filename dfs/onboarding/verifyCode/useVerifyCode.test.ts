/*
 * Checks that useVerifyCode keeps quiet about a refused code once a new one has been sent,
 * whichever answer comes last, and that it speaks up again about the next wrong code.
 */
import {VerificationIntents} from '@dfs/enums/users'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {setPhoneNumber} from '@dfs/store/slices/registration'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {sleep} from '@platform/async/timing'
import {act, waitFor} from '@testing-library/react-native'
import {useVerifyCode} from './useVerifyCode'

const server = withLocalBackend()

// Each path is the one held back: the first matches the check of a code, the second the request
// for a new one.
test.each([
  ['the refusal', '*/verification/*'],
  ['the new code', '*/verification'],
])(
  'whoever has asked for a new code no longer hears that the old one was wrong, though %s comes last',
  async (_, path) => {
    const told: unknown[] = []
    jest
      .spyOn(LibrarySetup.getInstance(), 'showNagAlert')
      .mockImplementation(({i18nKey}) => told.push(i18nKey))
    await server.signIn()
    store.dispatch(setPhoneNumber({phoneNumber: '4125550177'}))
    const intent = VerificationIntents.ADD_NUMBER_TO_ACCOUNT
    const {result} = renderUseCase(() => useVerifyCode({intent}))
    const isOver = () =>
      waitFor(() => expect(result.current.isWaiting).toBe(false))

    const release = server.backend.faults.hold({path})
    act(() => result.current.changeCode('000000'))
    act(() => void result.current.resend())
    // Gives the request that isn't held time to be answered before the other is released.
    await act(() => sleep(300))
    release()
    await isOver()
    expect(told).toEqual(['onboarding.verifyPhone.reSendConfirmation'])

    // No code was resent since this check began, so the same wrong code is now reported: the
    // second message.
    act(() => result.current.changeCode('000000'))
    await isOver()
    expect(told).toHaveLength(2)
  },
)
