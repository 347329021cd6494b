/*
 * Shows the squad being built and leads to its review. `SquadBottomBar` renders nothing until
 * there is a pick; then `Squad` reads the picks, the qualifiers and the thresholds, and turns the
 * picks into tiles through `slotsFor`. Once the entry is valid, the lower part shows the
 * thresholds, a spinner or an error with a retry, and the submit button opens the review modal
 * with the thresholds already loaded.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextLink} from '@dfs/components/Buttons/TextLink'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {GAEvents} from '@dfs/enums/analytics'
import {openModalV2} from '@dfs/navigation/modals'
import {useAppDispatch, useSelected} from '@dfs/store'
import {
  selectHasMadeSquadSelection,
  selectSquadActiveStatisticProperties,
  selectSquadSelections,
} from '@dfs/store/selectors'
import {clearSelections} from '@dfs/store/slices/squad'
import {useGetSquadEntryThresholds} from '@dfs/useCases/squad/useGetSquadEntryThresholds'
import {useSquadSelectionQualifiers} from '@dfs/useCases/squad/useSquadSelectionQualifiers'
import {
  useGoogleAnalyticsService,
  useI18nService,
} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {Notice} from '@platform/notice/Notice'
import {ScrollView} from '@platform/primitives'
import {useMemo} from 'react'
import {View} from 'react-native'
import {SquadThresholdTable} from '../SquadThresholdTable'
import {SquadTiles} from '../SquadTiles'
import {ThresholdLoadingError} from '../ThresholdLoadingError'
import {slotsFor} from './slots'
import {styles} from './styles'

const TEXTS = 'squad.pickSelection.bottomBar'
const DOUBLE_PRESS_MS = 250

/** The squad so far, from the first pick on. */
export function SquadBottomBar({contestId}: {contestId: string}) {
  // Split from `Squad` so that its hooks, the one for the thresholds among them, do not run before
  // the first pick; clearing the picks unmounts it.
  const hasPicks = useSelected(selectHasMadeSquadSelection, {contestId})
  return hasPicks ? <Squad contestId={contestId} /> : null
}

function Squad({contestId}: {contestId: string}) {
  const dispatch = useAppDispatch()
  const i18nService = useI18nService()
  const analytics = useGoogleAnalyticsService()
  const picks = useSelected(selectSquadSelections, {contestId})
  const {maxLegs, statLabel} = useSelected(
    selectSquadActiveStatisticProperties,
    {contestId},
  )
  const {isValidEntry, satisfiedTeamsRequirement} = useSquadSelectionQualifiers(
    {contestId},
  )
  const {thresholds, isLoading, error, getSquadEntryThresholds} =
    useGetSquadEntryThresholds({contestId})
  // Built anew when the contest, the picks or the number of legs change, not on renders caused by
  // loading.
  const slots = useMemo(
    () => slotsFor(contestId, picks, maxLegs),
    [contestId, picks, maxLegs],
  )
  const guard = usePressGuard(DOUBLE_PRESS_MS)

  // `picks` may be undefined, which counts as none. With `maxLegs` 3, the third pick makes the
  // squad full; the team notice waits for that, since a free place may still bring in the missing
  // team.
  const isFull = Object.keys(picks ?? {}).length >= maxLegs
  // The event is started and not awaited, so logging can't hold up the clearing.
  const clearAllSelections = () => {
    dispatch(clearSelections({contestId}))
    start(analytics.logEvent(GAEvents.SQUAD_CLEAR_SELECTIONS))
  }
  // Passes on the thresholds in hand, so the review opens with the ones the player saw.
  const openReview = () =>
    openModalV2({
      screen: NAVIGATION_SCREENS.SQUAD.REVIEW_ENTRY,
      props: {contestId, thresholds},
    })

  // A valid entry has three cases. With thresholds: the table and the button. With neither
  // thresholds nor an error: a spinner, and the button disabled. With an error: the retry and no
  // button, and the table too if there are thresholds as well. Loading disables the button even
  // when the table is on view.
  return (
    <ScrollView style={styles.bar} contentContainerStyle={styles.squad}>
      <View style={styles.header}>
        <TextWrapper
          i18nKey={`${TEXTS}.title`}
          additionalOptions={{statLabel: statLabel.i18nKey}}
          style={styles.title}
        />
        <View style={styles.clear}>
          <TextLink style={styles.clearText} onPress={clearAllSelections}>
            {i18nService.t(`${TEXTS}.clearAll`)}
          </TextLink>
        </View>
      </View>
      <SquadTiles slots={slots} />
      {isFull && !satisfiedTeamsRequirement && (
        <Notice>
          <TextWrapper
            i18nKey={`${TEXTS}.teamRequirementError`}
            style={styles.problem}
          />
        </Notice>
      )}
      {isValidEntry && thresholds && (
        <SquadThresholdTable
          contestId={contestId}
          thresholds={thresholds}
          highlightColumn="thresholds"
        />
      )}
      {isValidEntry && !thresholds && !error && (
        <View style={styles.waiting}>
          <LoadingSpinner loading={isLoading} />
        </View>
      )}
      {isValidEntry && error && (
        <ThresholdLoadingError
          isLoading={isLoading}
          tryAgain={getSquadEntryThresholds}
        />
      )}
      {isValidEntry && !error && (
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.submit`}}
          disabled={isLoading || !thresholds}
          style={styles.submit}
          onPress={() => guard(openReview)}
        />
      )}
    </ScrollView>
  )
}
