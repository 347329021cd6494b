/*
 * Shows the picks together with the result of the spin. While the wheel turns, activeSegment
 * recolours the frame and changes the multiplier through Reanimated, without a React render for
 * each segment. Once isSpinFinished is true, a normal render puts the payout, outlined in the
 * winner's colour, in place of the live multiplier.
 */
import {COLORS} from '@dfs/styles/colors'
import {useI18nService} from '@dfs/useCases/useService'
import {EntrySelection} from '@dfs/wheels/review/EntrySelection'
import type {WheelsPickRow} from '@dfs/wheels/review/pickRows'
import type {LabelledSegment} from '@dfs/wheels/wheelSpin'
import {LiveText} from '@platform/liveText'
import {News} from '@platform/notice/News'
import {Text} from '@platform/primitives'
import {View, type ViewProps} from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated'
import {PICK_WIDTH, payoutSize, styles} from './payoutStyles'

/** The same text over itself, each with its own shadow, makes an outline. */
const OUTLINE = [
  {width: -2, height: -2},
  {width: -2, height: 2},
  {width: 2, height: -2},
  {width: 2, height: 2},
]

/** The picks, over what the segment under the pointer would pay and then what the spin pays. */
export function PayoutWindow({
  wheelSegments,
  activeSegment,
  payout,
  winningMultiplier,
  isSpinFinished,
  entrySelections,
  onLayoutWin,
}: {
  wheelSegments: readonly LabelledSegment[]
  activeSegment: SharedValue<number>
  /** In cents. */
  payout: number
  /** Index of the winning segment. */
  winningMultiplier: number
  isSpinFinished: boolean
  entrySelections: readonly WheelsPickRow[]
  /**
   * Measures the block with the header and the amounts, not the whole window, so the page can tell
   * where the win stands.
   */
  onLayoutWin: ViewProps['onLayout']
}) {
  const i18nService = useI18nService()
  // Colours and labels are drawn out into plain arrays for the animated callbacks below, which
  // look them up by index.
  const colors = wheelSegments.map(({color}) => color ?? COLORS.WHITE)
  const labels = wheelSegments.map(({value}) => `${value}x`)
  // An index outside the list finds nothing and falls back to white here, and to 0x in the
  // multiplier.
  const frame = useAnimatedStyle(() => ({
    borderColor: colors[activeSegment.get()] ?? '#fff',
  }))
  const multiplier = useDerivedValue(() => labels[activeSegment.get()] ?? '0x')
  // Undefined when the index fits no segment, hence the optional access further down.
  const winner = wheelSegments[winningMultiplier]
  // Formatted once, so that the announcement, the font size and the four drawn copies agree.
  const amount = i18nService.t('wheels.payout', {payout})
  const header = i18nService.t(
    isSpinFinished ? 'wheels.payoutHeader' : 'wheels.multiplierHeader',
  )

  // Of the four copies of the amount, those after the first take styles.over and are hidden from
  // screen readers, so it is read once. The announced text stays empty until the finish. The note
  // holds a space until then, which keeps its line open so that the window does not grow when the
  // multiplier appears.
  return (
    <Animated.View style={[styles.window, frame]}>
      {entrySelections.map(pick => (
        <View key={pick.questionId} style={styles.pick}>
          <EntrySelection
            isPromo={false}
            playerTitle={pick.playerTitle}
            questionTitle={pick.questionTitle}
            playerImage={pick.playerImage}
            width={PICK_WIDTH}
          />
        </View>
      ))}
      <News
        // What passes the pointer is none.
        text={isSpinFinished ? `${header} ${amount}` : ''}
        style={styles.amounts}
        onLayout={onLayoutWin}
      >
        <Text style={styles.label}>{header}</Text>
        {isSpinFinished ? (
          <View>
            {OUTLINE.map((textShadowOffset, index) => (
              <Text
                key={`${textShadowOffset.width} ${textShadowOffset.height}`}
                aria-hidden={index > 0}
                numberOfLines={1}
                style={[
                  styles.payout,
                  payoutSize(amount),
                  index > 0 && styles.over,
                  {
                    textShadowOffset,
                    textShadowRadius: 1,
                    textShadowColor: winner?.color ?? COLORS.WHITE,
                  },
                ]}
              >
                {amount}
              </Text>
            ))}
          </View>
        ) : (
          <LiveText text={multiplier} style={styles.multiplier} />
        )}
        <Text style={styles.note}>
          {isSpinFinished
            ? i18nService.t('wheels.multiplier', {multiplier: winner?.value})
            : ' '}
        </Text>
      </News>
    </Animated.View>
  )
}
