/*
 * Decides when to ask the player for a store review, and asks. askForAppReview goes by the
 * settings and the player's history, firstEntryAppReview by the lack of any earlier paid entry,
 * and both end in reviewApp, which records the request. The callbacks read the store when they are
 * called, so they see the current state without rendering again for each change.
 */
import {handleNetworkError} from '@dfs/errors/failures'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store, useAppDispatch} from '@dfs/store'
import {
  selectAccessToken,
  selectAskedForAppReview,
  selectHasPlayed,
} from '@dfs/store/selectors'
import {setAskedAppReview} from '@dfs/store/slices/settings'
import {sleep} from '@platform/async/timing'
import {isIOS} from '@platform/device/os'
import {askForReview} from '@platform/storeReview'
import {useCallback} from 'react'
import {useConfigService} from '../useService'
import {isReviewDue} from './isReviewDue'

/** Leaves the player time to see that the entry was accepted. */
const AFTER_FIRST_ENTRY_MS = 3000

export function useReviewApp() {
  const configService = useConfigService()
  const dispatch = useAppDispatch()
  // Looks below one common path: "enabled" becomes "defaults.settings.appReview.enabled". The
  // fallback also sets the type of the result.
  const setting = useCallback(
    <T>(name: string, fallback: T) =>
      configService.getValue(`defaults.settings.appReview.${name}`, fallback),
    [configService],
  )

  const reviewApp = useCallback(
    async ({inAppReview = false}: {inAppReview?: boolean} = {}) => {
      const {appleAppId, androidPackageName} =
        LibrarySetup.getInstance().envConfig()
      const storePage = isIOS ? 'iosAppStore' : 'androidAppStore'
      try {
        await askForReview({
          appleAppId,
          androidPackageName,
          fallbackUrl: configService.getUrl(storePage) ?? '',
          isInApp: inAppReview,
        })
      } catch (failure) {
        handleNetworkError(failure)
      }
      // Outside the try, so a request that failed counts as made, and the player is left alone for
      // the whole interval.
      dispatch(setAskedAppReview())
    },
    [configService, dispatch],
  )

  const askForAppReview = useCallback(async (): Promise<void> => {
    const state = store.getState()
    if (!selectAccessToken(state)) return
    if (!setting('inAppReviewPromptEnabled', true)) return
    // With the fallbacks, a first request needs more than 7 days since the paid entry, and a
    // further one also more than 4 months since the last request.
    const isDue = isReviewDue(new Date(), {
      playedAt: selectHasPlayed(state),
      askedAt: selectAskedForAppReview(state),
      delayDays: setting('newUserRequestDelayDays', 7),
      intervalMonths: setting('requestIntervalMonths', 4),
    })
    if (isDue) await reviewApp({inAppReview: true})
  }, [setting, reviewApp])

  const firstEntryAppReview = useCallback(async (): Promise<void> => {
    // Has to be called before the first entry is recorded as played, or it returns at once. As the
    // check comes before the pause, an entry recorded during those 3 seconds doesn't cancel the
    // request.
    if (selectHasPlayed(store.getState())) return
    await sleep(AFTER_FIRST_ENTRY_MS)
    await reviewApp({inAppReview: true})
  }, [reviewApp])

  return {
    appStoreReviewEnabled: setting('enabled', true),
    askForAppReview,
    reviewApp,
    firstEntryAppReview,
  }
}
