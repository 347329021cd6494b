import {store} from '@app/store'
import {resetSettings} from '@app/store/slices/settings'
import {notificationPermission} from '@platform/notificationPermission'
import {push} from '@platform/push'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {Notification} from './Notification'

jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({navigate: jest.fn()}),
}))
jest.mock('@platform/notificationPermission', () => ({
  notificationPermission: {request: jest.fn()},
}))
jest.mock('@app/analytics/useAnalytics', () => ({useAnalytics: () => {}}))
jest.mock('@app/config/useConfig', () => ({useConfig: () => undefined}))

test.each([
  ['once', 'denied'],
  ['for good', 'blocked'],
] as const)(
  'a refusal in the system’s dialog, %s, is noted',
  async (_, answer) => {
    store.dispatch(resetSettings())
    jest.mocked(notificationPermission.request).mockResolvedValue(answer)
    managers.fill({
      i18nManager: {t: String},
      pushNotificationManager: push,
    } as unknown as ManagerRegistry)
    render(<Notification />)
    await act(async () => {
      fireEvent.press(screen.getByText('onboarding.notifications.acceptButton'))
    })
    await waitFor(() =>
      expect(store.getState().settings.notification?.lastInterval).toBe(30),
    )
  },
)
