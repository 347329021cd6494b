import {useLaunchInit} from './useLaunchInit'

/** Draws nothing, so that what arrives redraws no screen that doesn't show it. */
export function LaunchLoads(): null {
  useLaunchInit()
  return null
}
