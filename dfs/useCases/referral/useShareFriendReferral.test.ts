/*
 * Presses the share action with a faked share sheet and a faked server call. It proves that the
 * link is asked for once as long as the store keeps it, and that a failure ends in a warning with
 * the loading flag down.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, store} from '@dfs/store'
import {share} from '@platform/share'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useShareFriendReferral} from './useShareFriendReferral'

jest.mock('@platform/share', () => ({share: jest.fn()}))
const shared = jest.mocked(share)

beforeEach(() => {
  // A link stored by an earlier test would otherwise be shared without asking the server.
  store.dispatch(resetAllStateAction())
  shared.mockReset()
})
afterEach(() => jest.restoreAllMocks())

test('the link is fetched once a player and shared each time', async () => {
  const getLink = jest
    .spyOn(services.userService, 'getReferralLink')
    .mockResolvedValue({link: 'https://refer.me/1'})
  // The fake text shows both the key and the link, so one comparison of the message covers the
  // two.
  jest
    .spyOn(services.i18nService, 't')
    .mockImplementation((key, options) => `${key} ${options?.url}`)
  const {result} = renderUseCase(useShareFriendReferral)
  // Reads `result.current` at each press, because the callback is made anew when the stored link
  // changes.
  const press = () => act(() => result.current.shareFriendReferral())

  await press()
  await press()
  expect(getLink).toHaveBeenCalledTimes(1)
  const message = 'profile.refer.body https://refer.me/1'
  expect(shared.mock.calls).toEqual([[{message}], [{message}]])

  // The reset takes the stored link away, so the next press has to ask again.
  act(() => void store.dispatch(resetAllStateAction()))
  await press()
  expect(getLink).toHaveBeenCalledTimes(2)
})

test('a link that can’t be had is told', async () => {
  jest
    .spyOn(services.userService, 'getReferralLink')
    .mockRejectedValue(new Error('offline'))
  const showNagAlert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  const {result} = renderUseCase(useShareFriendReferral)
  await act(() => result.current.shareFriendReferral())
  expect(shared).not.toHaveBeenCalled()
  expect(showNagAlert).toHaveBeenCalledWith(
    expect.objectContaining({type: 'warning', i18nKey: 'profile.refer.error'}),
  )
  expect(result.current.isReferLinkLoading).toBe(false)
})
