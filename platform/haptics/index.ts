/*
 * Turns a named kind into one call of expo-haptics and hands its promise to `start`, so callers
 * never wait. The names come from two tables: one for every platform, one for Android, whose calls
 * fall back to `Clock_Tick` when the phone rejects the first choice.
 */
import {start} from '@platform/async/start'
import {isAndroid, isBrowser} from '@platform/device/os'
import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics'

/** Of these a phone has more, the newer its Android is; this one they all have. */
const key = (kind: AndroidHaptics) => () =>
  performAndroidHapticsAsync(kind).catch(() =>
    performAndroidHapticsAsync(AndroidHaptics.Clock_Tick),
  )

const EVERYWHERE = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  rigid: () => impactAsync(ImpactFeedbackStyle.Rigid),
  soft: () => impactAsync(ImpactFeedbackStyle.Soft),
  notificationSuccess: () =>
    notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () =>
    notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
}

/**
 * Two names may share one constant: `effectHeavyClick` and `longPress` feel the same.
 */
const ON_ANDROID = {
  clockTick: key(AndroidHaptics.Clock_Tick),
  contextClick: key(AndroidHaptics.Context_Click),
  keyboardPress: key(AndroidHaptics.Keyboard_Press),
  keyboardRelease: key(AndroidHaptics.Keyboard_Release),
  keyboardTap: key(AndroidHaptics.Keyboard_Tap),
  longPress: key(AndroidHaptics.Long_Press),
  textHandleMove: key(AndroidHaptics.Text_Handle_Move),
  virtualKey: key(AndroidHaptics.Virtual_Key),
  virtualKeyRelease: key(AndroidHaptics.Virtual_Key_Release),
  effectClick: key(AndroidHaptics.Confirm),
  effectDoubleClick: key(AndroidHaptics.Reject),
  effectHeavyClick: key(AndroidHaptics.Long_Press),
  effectTick: key(AndroidHaptics.Segment_Tick),
}

/**
 * The keys of this merged table make up `HapticKind`, so a new entry in either table becomes a
 * valid argument of `pulse` by itself.
 */
const pulses = {...EVERYWHERE, selection: selectionAsync, ...ON_ANDROID}

export type HapticKind = keyof typeof pulses

/** One pulse. A device without the means for it does nothing. */
export function pulse(kind: HapticKind = 'impactHeavy'): void {
  // Membership in the table decides, so `selection` and the impacts pass on every platform.
  const isAndroidOnly = kind in ON_ANDROID
  if (isAndroidOnly && (!isAndroid || isBrowser)) return
  start(pulses[kind])
}
