/*
 * Checks what becomes of the player's consent for each pair of permission before and answer given.
 * The permission and the settings are faked, but the consent travels to a local backend and is
 * read from the account there.
 */
import {links} from '@platform/links'
import {notificationPermission} from '@platform/notificationPermission'
import type {PermissionResult} from '@platform/permissions'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useNotificationPermissions} from './useNotificationPermissions'

const server = withLocalBackend()
afterEach(() => jest.restoreAllMocks())

// A limited permission counts as a yes. An unavailable one leaves the consent unset, which is why
// undefined is expected and not false. In the last row the answer is never asked for.
test.each<[PermissionResult, PermissionResult, boolean | undefined]>([
  ['denied', 'granted', true],
  ['denied', 'limited', true],
  ['denied', 'blocked', false],
  ['denied', 'unavailable', undefined],
  ['blocked', 'blocked', true],
])('%s, then %s: the consent is %s', async (before, answer, consent) => {
  await server.signIn('rookie')
  jest.spyOn(notificationPermission, 'check').mockResolvedValue(before)
  const ask = jest
    .spyOn(notificationPermission, 'request')
    .mockResolvedValue(answer)
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue()
  const {result} = renderUseCase(useNotificationPermissions)
  expect(
    await act(() => result.current.requestPushNotificationPermission()),
  ).toEqual({error: null})

  const rookie = server.accounts.accounts.get('player-2')!
  expect(rookie.consent.marketingPush).toBe(consent)
  // A blocked permission leads to the settings and any other to the system's question, never to
  // both.
  const isBlocked = before === 'blocked'
  expect(openSettings).toHaveBeenCalledTimes(isBlocked ? 1 : 0)
  expect(ask).toHaveBeenCalledTimes(isBlocked ? 0 : 1)
})
