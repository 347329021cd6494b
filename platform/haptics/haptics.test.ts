/*
 * Checks that a haptic kind the phone rejects falls back to `Clock_Tick` without holding up the
 * next pulse.
 */
import {AndroidHaptics, performAndroidHapticsAsync} from 'expo-haptics'
import {pulse} from '.'

jest.mock('@platform/device/os', () => ({isAndroid: true, isBrowser: false}))
jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  performAndroidHapticsAsync: jest.fn(),
}))

test('an older Android ticks in its own way', async () => {
  const felt: AndroidHaptics[] = []
  jest.mocked(performAndroidHapticsAsync).mockImplementation(async kind => {
    if (kind === AndroidHaptics.Segment_Tick) throw new Error('Not supported')
    felt.push(kind)
  })
  pulse('effectTick')
  pulse('longPress')
  // `pulse` returns no promise, so a timer's turn lets the rejected tick reach its fallback, after
  // the long press.
  await new Promise(resolve => setTimeout(resolve))
  expect(felt).toEqual([AndroidHaptics.Long_Press, AndroidHaptics.Clock_Tick])
})
