/*
 * Looks up the location permission and, if the answer is still open, waits for a screen to settle
 * it. A granted permission or a silent check returns at once; "denied" opens the asking screen,
 * and any other answer can at most open a notice. False means that the lookup itself failed, which
 * callers must keep apart from a refusal.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {handleNetworkError} from '@dfs/errors/failures'
import {openModalV2} from '@dfs/navigation/modals'
import {type PermissionResult, permissions} from '@platform/permissions'
import {locationPermission} from '../device/permissions'

const {LOCATION_NEEDED, LOCATION_ACCESS_DENIED} = NAVIGATION_SCREENS.LOCATION

async function requestPermission(): Promise<PermissionResult> {
  try {
    // The await keeps a rejection inside this try; a bare return would let it past the catch.
    return await permissions.request(locationPermission)
  } catch (failure) {
    handleNetworkError(failure)
    return 'denied'
  }
}

/** The screen settles it in any case: closing it means no. */
const askOnScreen = () =>
  new Promise<PermissionResult>(resolve => {
    openModalV2({screen: LOCATION_NEEDED, props: {resolve}})
  })

async function checkAndRequestPermission({
  showDeniedModal = false,
  silentCheck = false,
}: {
  /**
   * Matters for answers such as "blocked", where asking again is no use; the notice is opened but
   * not waited for.
   */
  showDeniedModal?: boolean
  silentCheck?: boolean
} = {}): Promise<PermissionResult | false> {
  try {
    const result = await permissions.check(locationPermission)
    if (result === 'granted' || silentCheck) return result
    if (result === 'denied') return await askOnScreen()
    if (showDeniedModal) openModalV2({screen: LOCATION_ACCESS_DENIED})
    return result
  } catch (failure) {
    handleNetworkError(failure)
    return false
  }
}

/**
 * Made once on loading, so the functions stay the same between drawings and callbacks that depend
 * on them aren't rebuilt.
 */
const actions = {checkAndRequestPermission, requestPermission}

/** Looks whether the app may locate the player, and asks where that is open. */
export const useRequestLocationPermission = () => actions
