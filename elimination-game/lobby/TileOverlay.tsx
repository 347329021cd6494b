// No screen uses it.

import {StyleSheet, View} from 'react-native'
import {useGetConfig} from '../config/useGetConfig'
import {formatStartText} from '../formats/startTimes'
import {useGetLobbyTile} from '../operations/useGetLobbyTile'
import {useTexts} from '../texts/initI18n'
import {Fonts} from '../theme/fonts'
import {hpPixels} from '../theme/sizes'
import {useGetTheme} from '../theme/useGetTheme'
import {ThemedText} from './ThemedText'

/** When the game starts, along the lower edge of the host's tile. */
export function TileOverlay({contestId}: {contestId: string}) {
  const t = useTexts()
  const theme = useGetTheme()
  const {groupId} = useGetConfig()
  // The tile is asked for by contest and by the configured group.
  const {answer, isReading} = useGetLobbyTile(contestId, groupId)
  const tile = answer?.data?.lobbyTile
  // While a read is under way, or when the answer holds no tile, nothing covers the host's tile.
  if (isReading || !tile) return null
  // The start time may be undefined when the tile has no waiting room; formatStartText receives it
  // as it is.
  return (
    <View style={styles.strip}>
      <ThemedText theme={theme} styles={styles.text}>
        {formatStartText(
          tile.waitingRoom?.startTime,
          'progressiveElimination.lobbyTile.overlay',
          t,
        )}
      </ThemedText>
    </View>
  )
}

/**
 * The strip is pinned to three edges and has no height, so the text and its margins decide how far
 * up it reaches. It has no background either; the shadow sets the letters off from what lies
 * beneath.
 */
const styles = StyleSheet.create({
  strip: {position: 'absolute', bottom: 0, left: 0, right: 0},
  text: {
    fontFamily: Fonts.RobotoCondensed,
    fontSize: hpPixels(14),
    fontWeight: '700',
    textAlign: 'center',
    marginVertical: hpPixels(9),
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: {width: 0, height: 1},
    textShadowRadius: 6,
  },
})
