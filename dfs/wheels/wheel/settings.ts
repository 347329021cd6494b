/*
 * Holds what the configuration can choose for a spin, and the values that stand in for a missing
 * choice. An easing is picked by its position in a list, a haptic tick by its name from the list
 * for the phone's system.
 */
import {Platforms} from '@dfs/enums/interface'
import type {HapticKind} from '@platform/haptics'
import {Easing} from 'react-native-reanimated'

/** How a spin slows down; the configuration chooses by place. */
export const easingFunctions = [
  {label: 'Bezier 1', easing: Easing.bezier(0.25, 0.1, 0.25, 1)},
  {label: 'Bezier 2', easing: Easing.bezier(0.36, 0.66, 0.36, 0.97)},
  {label: 'IN/OUT 1', easing: Easing.inOut(Easing.quad)},
  {label: 'IN/OUT 2', easing: Easing.inOut(Easing.circle)},
  {label: 'OUT 1', easing: Easing.out(Easing.circle)},
  {label: 'POLY 3', easing: Easing.out(Easing.poly(3))},
] as const

export type SpinEasing = (typeof easingFunctions)[number]['easing']

const onAllPhones = [
  'impactLight',
  'impactMedium',
  'impactHeavy',
  'rigid',
  'soft',
  'notificationSuccess',
  'notificationWarning',
  'notificationError',
] as const satisfies HapticKind[]

/** The ticks that the configuration may choose, by system. */
export const hapticsVersions: Record<string, readonly HapticKind[]> = {
  [Platforms.IOS]: [...onAllPhones, 'selection'],
  [Platforms.ANDROID]: [
    ...onAllPhones,
    'clockTick',
    'contextClick',
    'keyboardPress',
    'keyboardRelease',
    'keyboardTap',
    'longPress',
    'textHandleMove',
    'virtualKey',
    'virtualKeyRelease',
    'effectClick',
    'effectDoubleClick',
    'effectHeavyClick',
    'effectTick',
  ],
}

/**
 * The easing index counts from 0, so 5 is POLY 3, and reordering easingFunctions changes the
 * default. The duration here is in seconds while useWheelSpin takes milliseconds, so 7 has to
 * reach it as 7000. The default tick is one of those listed for both systems.
 */
export const wheelsSettingsDefaults = {
  /** In seconds. */
  duration: 7,
  minWheelSpins: 6,
  easingFunctionIndex: 5,
  haptics: true,
  hapticsVersion: 'impactMedium',
} as const satisfies {hapticsVersion: HapticKind; [name: string]: unknown}
