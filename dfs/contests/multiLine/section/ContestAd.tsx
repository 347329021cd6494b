/*
 * Draws an advertisement as a pressable image and opens the contest behind it. The render type
 * decides everything: squad and wheels each have their own label and navigation call, and other
 * types draw nothing. A press first marks the pick'em lobby as left, then navigates, then logs the
 * click.
 */
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {GAEvents} from '@dfs/enums/analytics'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {ImageType} from '@dfs/enums/interface'
import {
  goToMultiLineWheelsContest,
  goToSquadContest,
} from '@dfs/navigation/openers'
import type {ContestAdvertisement} from '@dfs/services/clientBackend/multiLine'
import {useAppDispatch} from '@dfs/store'
import {setViewingPickEmLobby} from '@dfs/store/slices/ui'
import {scaledWidth} from '@dfs/styles/size'
import {
  useGoogleAnalyticsService,
  useI18nService,
} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {styles} from './styles'

/** Leads from the pick'em tab to a squad contest or to the wheel. */
export function ContestAd({
  contestAdvertisement,
  activeLeague,
  activePeriodClassifier,
}: {
  contestAdvertisement?: ContestAdvertisement
  /** Of the list that shows it; for an advertisement without its own. */
  activeLeague: string
  /**
   * Used for the wheel alone, when the advertisement names no period.
   */
  activePeriodClassifier?: string
}) {
  const i18nService = useI18nService()
  const dispatch = useAppDispatch()
  const analytics = useGoogleAnalyticsService()
  // The early returns stand below the hooks, since React needs the same hooks to run in every
  // render.
  if (!contestAdvertisement) return null
  const {image, contestId, renderType, statistic} = contestAdvertisement
  const isSquad = renderType === ContestRenderTypes.squad
  // Past this line a contest that is not a squad must be a wheel, which the label and the press
  // handler rely on.
  if (!isSquad && renderType !== ContestRenderTypes.wheels) return null

  const open = () => {
    dispatch(setViewingPickEmLobby({viewingPickEmLobby: false}))
    // With || an empty league also gives way to the one of the list.
    const league = contestAdvertisement.league || activeLeague
    const contest = {componentId: NAVIGATION_ROOTS.LOBBY, contestId, league}
    if (isSquad) {
      // Turns a null statistic into undefined, so the opener gets a value or nothing.
      goToSquadContest({...contest, statistic: statistic ?? undefined})
    } else {
      const period = contestAdvertisement.periodClassifier
      goToMultiLineWheelsContest({
        ...contest,
        periodClassifier: period || activePeriodClassifier,
      })
    }
    // Logging is started without being awaited, so the navigation above does not depend on it.
    start(
      analytics.logEvent(GAEvents.PICKEM_LOBBY_CONTEST_ADVERTISEMENT_CLICK, {
        contestId,
        contestType: renderType,
      }),
    )
  }
  return (
    <PressableOpacity
      accessibilityLabel={i18nService.t(
        `multiLine.pickSelection.${isSquad ? 'squadContest' : 'wheelContest'}`,
      )}
      style={styles.advertisement}
      onPress={open}
    >
      <ImageWrapper
        path={image?.path}
        source={image?.source}
        type={image?.type ?? ImageType.image}
        width={scaledWidth(343)}
        height={scaledWidth(72)}
      />
    </PressableOpacity>
  )
}
