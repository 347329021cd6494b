/*
 * Drives the hook against a local backend, with the form open as a modal, and watches its state
 * and the popups it asks for.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {Navigation} from '@platform/navigation'
import {act, waitFor} from '@testing-library/react-native'
import type {IdentityForm} from './identityRules'
import {useVerifyIdentity} from './useVerifyIdentity'

const server = withLocalBackend()
afterEach(() => jest.restoreAllMocks())

const rookie = {
  firstName: 'Robin',
  lastName: 'Rookie',
  address: '1 Fairway',
  zip: '15222',
  city: 'Pittsburgh',
  state: 'PA',
  dobMonth: '02',
  dobDay: '28',
  dobYear: '1990',
} satisfies Partial<IdentityForm>

/**
 * The modal's id equals the hook's componentId, since the hook drops a result whose modal is no
 * longer open. showPopup is replaced so that verdicts are counted and not shown.
 */
async function openForm() {
  await server.signIn('rookie')
  await Navigation.showModal({
    id: 'check',
    name: NAVIGATION_SCREENS.VERIFY_IDENTITY.HOME,
    passProps: {onSuccess: jest.fn()},
  })
  const ask = jest
    .spyOn(LibrarySetup.getInstance(), 'showPopup')
    .mockImplementation(() => {})
  const {result} = renderUseCase(() =>
    useVerifyIdentity({componentId: 'check', onSuccess: jest.fn()}),
  )
  // All changes run in one act without a render between them; none is lost because each builds on
  // the state before it.
  act(() => {
    for (const [field, text] of Object.entries(rookie)) {
      result.current.change(field as keyof IdentityForm, text)
    }
  })
  return {ask, result}
}

test('who isn’t found may add the digits that help, before no attempt is left', async () => {
  const {result} = await openForm()
  const path = '*/verification'
  // The fault strikes once and leads to the branch that allows another try, which is what turns
  // takesSsn on.
  server.backend.faults.add({path, status: 400, code: 'usr.74', times: 1})
  expect(result.current.takesSsn).toBe(false)
  act(() => void result.current.submit())
  await waitFor(() => expect(result.current.takesSsn).toBe(true))
})

test.each([
  ['still open', 1],
  ['cancelled, though not yet out of sight', 0],
])(
  'a check that succeeds while it is %s: %i offers to go on',
  async (state, offers) => {
    const {ask, result} = await openForm()
    act(() => void result.current.submit())
    expect(result.current.isBusy).toBe(true)
    // Cancels while the request is under way. The work still ends and isBusy falls back to false,
    // but no popup may follow.
    if (state !== 'still open') await Navigation.dismissModal('check')
    await waitFor(() => expect(result.current.isBusy).toBe(false))
    expect(ask).toHaveBeenCalledTimes(offers)
  },
)
