/*
 * Opens the deposit invitation once it is due, after a short wait for its picture. Store and
 * config values decide whether it is due, and an effect acts on the answer. The effect records the
 * asking first, then waits, then checks again that the hook is still in use and the player is the
 * same.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {openModalV2} from '@dfs/navigation/modals'
import type {UrlKind} from '@dfs/services/ConfigService'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {store, useStoreSelector} from '@dfs/store'
import {
  selectDepositCtaImage,
  selectHasDeposited,
  selectLastAskedToDeposit,
  selectShownMultiLineFtue,
} from '@dfs/store/selectors'
import {setAskedDeposit} from '@dfs/store/slices/settings'
import {isDepositInvitationDue} from '@dfs/wallet/depositInvitation'
import {inTime} from '@platform/async/inTime'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {prefetchPicture} from '@platform/picture/prefetchPicture'
import {useEffect, useRef} from 'react'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {useConfigService} from '../useService'

/** Later the player is busy with something else. */
const PICTURE_WAIT_MS = 3000

/** Invites a player who never deposited to do so, on the lobby. */
export function useDepositCallToAction(): void {
  const configService = useConfigService()
  const isSignedIn = useIsSignedIn()
  const image = useStoreSelector(selectDepositCtaImage)
  const hasOpened = useRef(false)
  // Whoever has left the section is busy with something else, too.
  const latest = useLatest()
  const isDue = isDepositInvitationDue({
    hasDeposited: useStoreSelector(selectHasDeposited),
    shownTour: useStoreSelector(selectShownMultiLineFtue),
    askedDeposit: useStoreSelector(selectLastAskedToDeposit),
    intervalDays: configService.getValue(
      'defaults.settings.depositCtaInterval',
      3,
    ),
  })

  useEffect(() => {
    if (!isSignedIn || !image || !isDue) return
    // Recorded before the wait, so the asking counts even if no modal opens in the end. The effect
    // has no cleanup, so a rerun caused by this doesn't stop a wait under way.
    store.dispatch(setAskedDeposit())
    if (hasOpened.current) return
    // Set before the wait, so a rerun during it can't start a second one.
    hasOpened.current = true

    const {source, path} = image
    const address =
      source && `${configService.getUrl(source as UrlKind) ?? ''}${path ?? ''}`
    const isSamePlayer = rememberPlayer()
    start(async () => {
      const isThere = await latest(
        async () =>
          !!address && inTime(prefetchPicture(address), PICTURE_WAIT_MS, false),
      )
      // Undefined means the player has left; false only means no picture in time, and then the
      // modal opens without one.
      if (isThere === undefined || !isSamePlayer()) return
      openModalV2({
        screen: NAVIGATION_SCREENS.WALLET.DEPOSIT_CTA,
        props: {imageUri: isThere ? address : undefined},
      })
    })
  }, [isSignedIn, image, isDue, configService, latest])
}
