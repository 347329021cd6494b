/*
 * Draws a contest's standings and opens the players behind a score when its row is pressed.
 * useStandings brings the data and follows newer scorings; the component then shows a spinner,
 * nothing, or the heading with its rows. Each row has a boundary of its own, so one that throws
 * while rendering leaves the others in place.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {COLORS} from '@dfs/styles/colors'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Boundary} from '@platform/boundary'
import {useNavigation} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {ScoreGroupRow} from './ScoreGroupRow'
import {styles} from './styles'
import {useStandings} from './useStandings'

const {LEADERBOARD_SCORE_GROUP} = NAVIGATION_SCREENS.ENTRIES

/** The places in a free contest: one row for each score. */
export function LeaderboardStandings(props: {
  contestId: string
  /** Nothing is fetched without one. */
  entryPass?: number
}) {
  const i18nService = useI18nService()
  const navigation = useNavigation()
  const {isLoading, leaderboard} = useStandings(props)

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <LoadingSpinner loading color={COLORS.SECONDARY_TEXT} />
      </View>
    )
  }
  // Without standings the whole block goes, heading included.
  if (!leaderboard) return null

  // The ids and the pass come from the answer, not from the props, so the opened screen gets the
  // same scoring as the rows on display. The score is also the row's key, so no two groups may
  // share one.
  const {groupId, contestId, pass, scoreGroups} = leaderboard
  const openGroup = (score: number) =>
    start(
      navigation.push({
        id: LEADERBOARD_SCORE_GROUP,
        name: LEADERBOARD_SCORE_GROUP,
        passProps: {groupId, contestId, pass, score},
      }),
    )
  return (
    <View>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {i18nService.t('entries.pickEm.standingsTitle')}
        </Text>
      </View>
      {scoreGroups?.map(group => (
        <Boundary key={group.score} subject={group}>
          <ScoreGroupRow group={group} onPress={() => openGroup(group.score)} />
        </Boundary>
      ))}
    </View>
  )
}
