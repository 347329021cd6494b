import type {NagAlertTypes} from '@dfs/enums/interface'
import {ifNotched} from '@dfs/setup/device'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth, wp} from '@dfs/styles/size'
import {isIOS} from '@platform/device/os'

/** In milliseconds. */
export const LIFE = {short: 3000, long: 10_000}

/** Errors stay longer, unless the caller decides. */
export function lifeOf({
  type,
  autoDismiss,
}: Pick<NagAlertOptions, 'type' | 'autoDismiss'>): keyof typeof LIFE {
  return (autoDismiss ?? type !== 'error') ? 'short' : 'long'
}

/** The green and the yellow are too light for white. */
export const inkOn = (type: NagAlertTypes | undefined) =>
  type === 'success' || type === 'warning' ? COLORS.BLACK : COLORS.WHITE

/** Below the top bar. */
export function bannerTop(topBarHeight: number): number {
  if (topBarHeight > 0 || !isIOS) return topBarHeight
  return scaledWidth(ifNotched(54, 45))
}

/** How a finger moves the banner; the distance is measured downwards. */
export const followsFinger = (distance: number) => distance <= wp(5)
export const closesOnRelease = (distance: number) => distance < -wp(7.5)
