/*
 * Draws a strip along the bottom edge of its parent: a thin gradient line and, above it, a label
 * that names the round while it can still be played. The round and the waiting-room flag come in
 * as props, but the question's status is read from the store by the active contest's id. The label
 * therefore goes away when the round locks or resolves, though the props stay the same.
 */
import {Text} from '@platform/primitives'
import {useId} from 'react'
import {StyleSheet, View} from 'react-native'
import Svg, {Defs, LinearGradient, Rect, Stop} from 'react-native-svg'
import {res} from '../store/res'
import {gameSelector, selectLiveQuestion} from '../store/selectors'
import {useSelected, useStoreSelector} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {Fonts} from '../theme/fonts'
import {hpPixels, wpPixels} from '../theme/sizes'

const {Locked, Resolved} = res.QuestionStatus

/** Along the video's lower edge: which round is open. */
export function GameBar({
  round,
  waitingRoom,
}: {
  /**
   * Null, undefined and an empty string alike hide the label.
   */
  round: string | null | undefined
  waitingRoom: boolean
}) {
  const t = useTexts()
  const {activeContestId} = useStoreSelector(gameSelector)
  const status = useSelected(selectLiveQuestion, activeContestId)?.status
  // Without a live question the status is undefined and this is false, so the two props alone
  // decide.
  const isOver = status === Locked || status === Resolved

  // The strip takes no touches, so what lies under it stays usable.
  return (
    <View pointerEvents="none" style={styles.bar}>
      {!!round && !waitingRoom && !isOver && (
        <GameStatusBar
          gameStatusText={`${t('progressiveElimination.game.flip')} ${round}`}
        />
      )}
      <BottomBar />
    </View>
  )
}

const GameStatusBar = ({gameStatusText}: {gameStatusText: string}) => (
  <View style={styles.status}>
    <Text style={styles.statusText}>{gameStatusText}</Text>
  </View>
)

function BottomBar() {
  // The fill finds its gradient by id, and in a browser ids belong to the whole document, so two
  // bars must not share one.
  const id = useId()
  return (
    <Svg width="100%" height={4}>
      <Defs>
        <LinearGradient id={id}>
          <Stop offset={0} stopColor="#7F74FF" />
          <Stop offset={0.5} stopColor={Colors.GAME_ALERT_BORDER} />
          <Stop offset={1} stopColor="#7F74FF" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height={4} fill={`url(#${id})`} />
    </Svg>
  )
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 2},
  status: {
    alignSelf: 'flex-start',
    paddingHorizontal: wpPixels(14),
    backgroundColor: Colors.HEADER_BACKGROUND,
    borderTopRightRadius: 12,
  },
  statusText: {
    color: Colors.WHITE,
    fontFamily: Fonts.TekoMedium,
    fontSize: hpPixels(24),
    lineHeight: hpPixels(30),
    marginTop: hpPixels(4),
  },
})
