/*
 * Takes a player through permission, preparation of the vendor and the vendor's verdict, and turns
 * the result into an outcome, callbacks and screens. The inner check decides the outcome;
 * xpointCheck wraps it with the loading state, lets testers past and calls back. The preparation
 * flag and the latest token live in the store, so they outlast the component. Since the player can
 * change during any wait, the identity is noted before waiting and compared afterwards.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {handleNetworkError} from '@dfs/errors/failures'
import {tellError} from '@dfs/errors/tellError'
import xpoint, {CheckStatus, type XpointResult} from '@dfs/geolocation/xpoint'
import {openModalV2} from '@dfs/navigation/modals'
import {isTokenExpired} from '@dfs/networking/tokens'
import type {ConfigService} from '@dfs/services/ConfigService'
import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {dfsSettings} from '@dfs/setup/settings'
import {store} from '@dfs/store'
import {selectPreparedXpoint, selectXpointToken} from '@dfs/store/selectors'
import {setPreparedXpoint, setXpointToken} from '@dfs/store/slices/ui'
import {start} from '@platform/async/start'
import {within} from '@platform/async/within'
import {device} from '@platform/device'
import {useCallback, useState} from 'react'
import {useIsInternalTester} from '../account/roles'
import {useConfigService} from '../useService'
import {useRequestLocationPermission} from './useRequestLocationPermission'
import {useSaveLocation} from './useSaveLocation'

/**
 * Covers preparation, login and verdict together, but not the permission step, where the player
 * may take time to answer.
 */
const ANSWER_LIMIT_MS = 30_000

/** Testers may play from anywhere. */
const UNCHECKED: XpointResult = {
  status: CheckStatus.DENIED,
  errors: [],
  jwt: '',
}

type XpointCheckOptions = {
  /** Shows and asks the player nothing. */
  silent?: boolean
  /**
   * Called for "allowed" alone, testers included.
   */
  onSuccess?: (allowed: {xpointResult: XpointResult}) => unknown
  /**
   * Called for "notPermitted" even when silent, but for "denied" only when the check is shown.
   */
  onError?: () => unknown
}

/**
 * How a check ended. "undecided" calls neither callback, so whoever waits for the end
 * goes by this: nobody could tell where the player is, and a shown check has said so.
 */
type XpointCheck =
  | {outcome: 'allowed'; xpointResult: XpointResult}
  | {outcome: 'denied' | 'notPermitted' | 'undecided'}

/**
 * The const assertion keeps the outcome a literal type; as a plain string it wouldn't fit
 * XpointCheck.
 */
const UNDECIDED = {outcome: 'undecided'} as const

function tellUndecided() {
  tellError({errorCode: 'localErrors.unableToGeolocate'})
  return UNDECIDED
}

/**
 * Prepares the vendor if the store doesn't say that this is done, then asks for the verdict.
 */
async function locate(configService: ConfigService): Promise<XpointResult> {
  const setting = <T>(name: string, fallback: T) =>
    configService.getValue(`defaults.xpoint.${name}`, fallback)

  if (!selectPreparedXpoint(store.getState())) {
    // Three waits follow. If the player changes meanwhile, the flag stays unset, so that the next
    // player doesn't go on under someone else's login.
    const isSamePlayer = rememberPlayer()
    await xpoint.setSafetyNetKey(setting('safetyNetKey', undefined))
    await xpoint.prepare(setting('clientKey', dfsSettings.xpointClientKey))
    // A visitor has no user id and is logged in under the device's id instead.
    await xpoint.login(getUserId() || (await device.uniqueId()))
    if (isSamePlayer()) store.dispatch(setPreparedXpoint())
  }
  // Read after the preparation, so a token stored during those waits is the one that is judged.
  const token = selectXpointToken(store.getState())
  return xpoint.liteCheck(
    isTokenExpired({token, threshold: setting('threshold', 2000)}),
  )
}

/** Finds out whether the player stands where playing for money is legal. */
export function useXpoint() {
  const configService = useConfigService()
  const isInternalTester = useIsInternalTester()
  const {checkAndRequestPermission} = useRequestLocationPermission()
  const {saveLocation} = useSaveLocation()
  const [isLoading, setIsLoading] = useState(false)

  const check = useCallback(
    async (silent: boolean): Promise<XpointCheck> => {
      const isSamePlayer = rememberPlayer()
      try {
        const permission = await checkAndRequestPermission({
          showDeniedModal: true,
          silentCheck: silent,
        })
        // Somebody else's permission step is no reason to show or store anything for whoever is
        // here now.
        if (!isSamePlayer()) return UNDECIDED
        // False comes from a lookup that failed, not from a player who said no, so it isn't
        // "notPermitted".
        if (!permission) return silent ? UNDECIDED : tellUndecided()
        if (permission !== 'granted') return {outcome: 'notPermitted'}

        const xpointResult = await within(
          ANSWER_LIMIT_MS,
          locate(configService),
        )
        // The verdict is about somebody who has left.
        if (!isSamePlayer()) return UNDECIDED
        const {status, jwt} = xpointResult
        if (status === CheckStatus.DENIED) return {outcome: 'denied'}
        // Statuses such as WAITING or IDLE are no verdict: they neither allow nor forbid.
        if (status !== CheckStatus.ALLOWED) {
          return silent ? UNDECIDED : tellUndecided()
        }
        if (jwt) {
          // Not waited for, so the player goes on without the server's answer; saveLocation
          // handles its own failed request.
          start(saveLocation({xpointToken: jwt}))
          // The next check judges by this token whether to tell the vendor that it has expired.
          store.dispatch(setXpointToken({xpointToken: jwt}))
        }
        return {outcome: 'allowed', xpointResult}
      } catch (failure) {
        handleNetworkError(failure)
        return tellUndecided()
      }
    },
    [configService, checkAndRequestPermission, saveLocation],
  )

  const xpointCheck = useCallback(
    async ({silent = false, onSuccess, onError}: XpointCheckOptions = {}) => {
      // Stands as it is for testers. Callers must go by the outcome, because the status inside is
      // DENIED.
      let ended: XpointCheck = {outcome: 'allowed', xpointResult: UNCHECKED}
      if (!isInternalTester) {
        if (!silent) setIsLoading(true)
        // The check turns failures into an outcome, so the loading state is ended on the next line
        // without a finally.
        ended = await check(silent)
        if (!silent) setIsLoading(false)
      }

      // "undecided" and a silent "denied" match no branch below and call nobody; the caller learns
      // of them from the returned value.
      if (ended.outcome === 'allowed') {
        const {xpointResult} = ended
        start(() => onSuccess?.({xpointResult}))
      } else if (ended.outcome === 'notPermitted') {
        // Opens no screen here, as the permission step has shown its own unless the check was
        // silent.
        start(() => onError?.())
      } else if (ended.outcome === 'denied' && !silent) {
        const screen = NAVIGATION_SCREENS.LOCATION.LOCATION_DENIED
        openModalV2({screen})
        start(() => onError?.())
      }
      return ended
    },
    [isInternalTester, check],
  )
  return {isLoading, xpointCheck}
}
