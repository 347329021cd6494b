/*
 * Shows the players who share one score in a contest, and opens a player's entry on press. The
 * route's props split in two: componentId serves navigation, and the rest tells useScoreGroup
 * which group to load. Loading, failure and the list are three separate returns, and the hooks all
 * run ahead of them so that their order never changes.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {UserImageWithFallback} from '@dfs/components/UserImage/UserImageWithFallback'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {EntryViewTypes} from '@dfs/enums/entries'
import type {ScoreGroup} from '@dfs/services/clientBackend/documents/leaderboard'
import {scaledWidth} from '@dfs/styles/size'
import {useExpandEntry} from '@dfs/useCases/entries/useExpandEntry'
import {useI18nService} from '@dfs/useCases/useService'
import {List} from '@platform/list'
import type {ScreenProps} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {styles} from './styles'
import {type ScoreGroupPlace, useScoreGroup} from './useScoreGroup'

type User = ScoreGroup['users'][number]

/** All players who have the same score in a free contest. */
export function LeaderboardScoreGroup({
  componentId,
  ...place
}: ScreenProps & ScoreGroupPlace) {
  const i18nService = useI18nService()
  const {group, isLoading} = useScoreGroup(place)
  const viewOthersEntry = useExpandEntry({
    view: EntryViewTypes.OTHERS,
    contestId: place.contestId,
    componentId,
  })

  // Checked before the group, since a group that is still on its way would otherwise show the
  // error text.
  if (isLoading) {
    return (
      <View style={styles.screen}>
        <LoadingSpinner loading size={24} />
      </View>
    )
  }
  // Reached when loading has ended without a group, whatever the reason.
  if (!group) {
    return (
      <View style={styles.screen}>
        <Text style={styles.failure}>
          {i18nService.t('entries.pickEm.leaderboardScoreGroup.loadingError')}
        </Text>
      </View>
    )
  }
  // The row key joins user id and index, so a user who is listed twice still gets distinct keys,
  // such as u7-0 and u7-3. The entry is opened by the row's own entryId, not by the user alone.
  return (
    <View style={styles.screen}>
      <View style={styles.band}>
        <Text accessibilityRole="header" style={styles.title}>
          {i18nService.tSSR(group.title)}
        </Text>
      </View>
      <List
        rows={group.users}
        rowKey={({userId}: User, index) => `${userId}-${index}`}
        estimatedRowSize={scaledWidth(80)}
        contentStyle={styles.list}
        renderRow={(user: User) => (
          <PressableOpacity
            style={styles.user}
            onPress={() => viewOthersEntry({entryId: user.entryId, user})}
          >
            <UserImageWithFallback
              image={user.image}
              size={scaledWidth(52)}
              style={styles.avatar}
            />
            <Text numberOfLines={1} style={styles.name}>
              {user.username}
            </Text>
          </PressableOpacity>
        )}
      />
    </View>
  )
}

LeaderboardScoreGroup.screenName =
  NAVIGATION_SCREENS.ENTRIES.LEADERBOARD_SCORE_GROUP
