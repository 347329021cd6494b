import {LeagueLoads} from './LeagueLoads'
import {useLaunchInit} from './useLaunchInit'
import {useReturningUserPopup} from './useReturningUserPopup'

/** Draws nothing, so that what arrives redraws no screen that doesn't show it. */
export function LaunchLoads() {
  useReturningUserPopup()
  useLaunchInit()
  return <LeagueLoads />
}
