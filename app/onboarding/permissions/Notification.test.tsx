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

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({navigate: mockNavigate}),
}))
jest.mock('@platform/notificationPermission', () => ({
  notificationPermission: {request: jest.fn()},
}))
jest.mock('@app/analytics/useAnalytics', () => ({useAnalytics: () => {}}))
jest.mock('@app/config/useConfig', () => ({useConfig: () => undefined}))

beforeEach(() => {
  mockNavigate.mockClear()
  store.dispatch(resetSettings())
  managers.fill({
    i18nManager: {t: String},
    pushNotificationManager: push,
  } as unknown as ManagerRegistry)
})

const tap = (button: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(`onboarding.notifications.${button}`))
  })

test.each([
  ['once', 'denied'],
  ['for good', 'blocked'],
] as const)(
  'a refusal in the system’s dialog, %s, is noted',
  async (_, answer) => {
    jest.mocked(notificationPermission.request).mockResolvedValue(answer)
    render(<Notification />)
    await tap('acceptButton')
    await waitFor(() =>
      expect(store.getState().settings.notification?.lastInterval).toBe(30),
    )
  },
)

test('who declines while the system still asks goes on, once', async () => {
  let answer = (_: 'granted') => {}
  jest.mocked(notificationPermission.request).mockReturnValue(
    new Promise(resolve => {
      answer = resolve
    }),
  )
  render(<Notification />)
  await tap('acceptButton')
  await tap('declineButton')
  expect(mockNavigate).toHaveBeenCalledTimes(1)
  await act(async () => answer('granted'))
  expect(mockNavigate).toHaveBeenCalledTimes(1)
})
