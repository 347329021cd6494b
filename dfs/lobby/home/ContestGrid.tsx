import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import type {LobbyContest} from '@dfs/store/records'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import type {ContestRequest} from './routeContest'
import {styles} from './styles'

/** A picture for each contest. */
export function ContestGrid({
  contests,
  goToContest,
}: {
  contests: readonly LobbyContest[]
  goToContest: (contest: ContestRequest) => void
}) {
  return (
    <View style={styles.grid}>
      {contests.map(({_id, type, title, renderType, lobby}) => (
        <PressableOpacity
          key={_id}
          accessibilityLabel={title}
          onPress={() => goToContest({_id, type, title, renderType})}
        >
          <View style={styles.tile}>
            <ImageWrapper
              path={lobby?.image?.path}
              source={lobby?.image?.source}
              type={lobby?.image?.type}
              width="100%"
              height="100%"
              resizeMode="cover"
              fallbackComponent={<Text style={styles.tileTitle}>{title}</Text>}
            />
          </View>
        </PressableOpacity>
      ))}
    </View>
  )
}
