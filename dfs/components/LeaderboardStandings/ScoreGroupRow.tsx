/*
 * Draws the row of one score: overlapping avatars, a title with any winnings below it, and the
 * score itself. The number of avatars shown picks their layout from avatarPlaces.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {UserImageWithFallback} from '@dfs/components/UserImage/UserImageWithFallback'
import type {ScoreGroup} from '@dfs/services/clientBackend/documents/leaderboard'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {avatarPlaces, styles} from './styles'

export function ScoreGroupRow({
  group: {title, winnings, scoring, users},
  onPress,
}: {
  group: ScoreGroup
  onPress: () => void
}) {
  const i18nService = useI18nService()
  // Three is as far as avatarPlaces goes. Five users are cut to three and use the entry at index
  // 3; one user uses the entry at index 1. An empty list draws no avatar, but the box around them
  // keeps its fixed size.
  const shown = users.slice(0, 3)
  // The winnings are turned into a boolean, so React gets false, which it skips, and not some
  // other empty value.
  return (
    <PressableOpacity onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.avatars}>
          {shown.map(({userId, image}, index) => (
            <View
              key={userId}
              style={[styles.avatar, avatarPlaces[shown.length]?.[index]]}
            >
              <UserImageWithFallback image={image} size={scaledWidth(52)} />
            </View>
          ))}
        </View>
        <View style={styles.words}>
          <Text style={styles.groupTitle}>{i18nService.tSSR(title)}</Text>
          {!!winnings && (
            <Text style={styles.winnings}>{i18nService.tSSR(winnings)}</Text>
          )}
        </View>
        <View style={styles.score}>
          <TextWrapper
            {...scoring}
            interceptTouch
            textStyle={styles.scoreText}
            alternateStyle={styles.scoreUnit}
          />
        </View>
      </View>
    </PressableOpacity>
  )
}
