/*
 * Draws a pressable tile for each contest, in the order given, with the title standing in through
 * `fallbackComponent`. A press sends a cut-down request to `goToContest`, which picks the screen;
 * the grid itself knows nothing of routes.
 */
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import type {LobbyContest} from '@dfs/store/records'
import {Boundary} from '@platform/boundary'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import type {ContestRequest} from './routeContest'
import {styles} from './styles'

/** A picture for each contest. One that can't be drawn is left out. */
export function ContestGrid({
  contests,
  goToContest,
}: {
  contests: readonly LobbyContest[]
  goToContest: (contest: ContestRequest) => void
}) {
  return (
    <View style={styles.grid}>
      {contests.map(contest => (
        <Boundary key={contest._id} subject={contest}>
          <Tile contest={contest} goToContest={goToContest} />
        </Boundary>
      ))}
    </View>
  )
}

/**
 * A component of its own so that its rendering happens below the `Boundary`. Were this markup
 * written straight into the `map`, an error while reading a contest would be thrown by the grid
 * and take the other tiles with it.
 */
function Tile({
  contest: {_id, type, title, renderType, lobby},
  goToContest,
}: {
  contest: LobbyContest
  goToContest: (contest: ContestRequest) => void
}) {
  return (
    <PressableOpacity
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
  )
}
