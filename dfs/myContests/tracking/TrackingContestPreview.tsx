/*
 * Offers the lobby's first three contests, or fewer if it has fewer, as tiles that can be pressed.
 * Contests come straight from the store and nothing is fetched here. A press depends on the
 * contest's type: an evergreen one opens from the live root, another kind only raises an error
 * alert.
 */
import {ContestTile} from '@dfs/components/ContestTile/ContestTile'
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {ContestTypes} from '@dfs/enums/contests'
import {showNagAlert} from '@dfs/navigation/messages'
import {goToEvergreenContest} from '@dfs/navigation/openers'
import {useStoreSelector} from '@dfs/store'
import type {LobbyContest} from '@dfs/store/records'
import {selectLobbyContests} from '@dfs/store/selectors'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {styles} from './styles'

/** The first contests of the lobby, for whoever has nothing to follow. */
export function TrackingContestPreview() {
  const i18nService = useI18nService()
  const contests = useStoreSelector(selectLobbyContests)
  // Covers a missing list as well as an empty one, so the heading never stands without tiles.
  if (!contests?.length) return null

  // Passes on the contest's own title, while the tile prefers the lobby's, so the opened screen
  // may be given another title than the one pressed.
  const open = ({_id: contestId, type, title}: LobbyContest) => {
    if (type !== ContestTypes.evergreen) {
      showNagAlert({type: 'error', i18nKey: 'lobby.invalidContest'})
      return
    }
    goToEvergreenContest({componentId: NAVIGATION_ROOTS.LIVE, contestId, title})
  }
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nService.t('tracking.startPlayingNow')}
      </Text>
      <View style={styles.contests}>
        {contests.slice(0, 3).map((contest: LobbyContest) => (
          <PressableOpacity key={contest._id} onPress={() => open(contest)}>
            <ContestTile
              forTracking
              image={contest.lobby?.image}
              title={contest.lobby?.title ?? contest.title}
            />
          </PressableOpacity>
        ))}
      </View>
    </>
  )
}
