/*
 * Draws a looping scene in which three picks slide in one below the other, a panel shows a higher
 * amount after each, and coins fly up at the end. One timeline drives it all: every moment is a
 * fraction of the same 9 seconds, and each part turns that value into its own movement through
 * along or popUp. Only transforms are animated, which the native driver can handle; sizes and
 * positions stay fixed in the styles.
 */
import {FONTS} from '@dfs/constants/fonts'
import {SuccessIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {Text} from '@platform/primitives'
import {Animated, StyleSheet, View} from 'react-native'
import {Scene} from './Scene'
import {along, popUp, useTimeline} from './timeline'

/**
 * A pick at 0.24 starts to slide in 2.16 seconds into the loop. The picks are 0.2 apart, and the
 * timing of the amounts counts on that. The moments and the payouts serve as keys too, so they
 * must differ.
 */
const PICKS = [
  {at: 0.04, colour: '#FF5BED', payout: '$10'},
  {at: 0.24, colour: '#02D0DD', payout: '$30'},
  {at: 0.44, colour: '#EFB426', payout: '$60'},
] as const

/**
 * The first coin starts at 0.62, after the last amount has popped up at 0.54. The last is down
 * again at 0.68 + 0.24 = 0.92, before everything leaves at END.
 */
const COINS = [
  {left: 34, rise: 150, at: 0.62},
  {left: 92, rise: 210, at: 0.66},
  {left: 206, rise: 190, at: 0.64},
  {left: 262, rise: 130, at: 0.68},
] as const

/**
 * Leaves the picks 0.06 of the loop to slide out, and popUp the 0.02 it needs to shrink to nothing
 * before the loop starts over.
 */
const END = 0.94

/** Pick upon pick, and a payout that grows with each. */
export function PayoutScene() {
  // An amount pops up 0.1 after its pick and starts to go 0.28 after it. So $10 comes at 0.14,
  // shrinks from 0.32 and is gone at 0.34, just when $30 starts to grow. The last has no successor
  // and stays until END.
  const time = useTimeline(9000)
  return (
    <Scene title="STACK YOUR PICKS" highlight="GROW YOUR PAYOUT">
      {PICKS.map((pick, index) => (
        <Pick key={pick.at} time={time} top={134 + index * 66} {...pick} />
      ))}
      {COINS.map(coin => (
        <Coin key={coin.left} time={time} {...coin} />
      ))}
      <View style={styles.payout}>
        {PICKS.map(({at, payout}, index) => (
          <Animated.View
            key={payout}
            style={[
              styles.amount,
              {
                transform: [
                  {
                    scale: popUp(
                      time,
                      at + 0.1,
                      PICKS[index + 1] ? at + 0.28 : END,
                    ),
                  },
                ],
              },
            ]}
          >
            <Text style={styles.amountText}>{payout}</Text>
          </Animated.View>
        ))}
      </View>
    </Scene>
  )
}

function Pick({
  time,
  top,
  at,
  colour,
}: (typeof PICKS)[number] & {time: Animated.Value; top: number}) {
  // 338 is the width of the scene, so a pick waits beyond the right edge and ends beyond the left
  // one. It overshoots by 8 before it settles. The jump back to the right when the loop restarts
  // happens out of sight.
  const translateX = along(
    time,
    [at, 338],
    [at + 0.05, -8],
    [at + 0.07, 0],
    [END, 0],
    [1, -338],
  )
  return (
    <Animated.View style={[styles.pick, {top, transform: [{translateX}]}]}>
      <View style={[styles.face, {backgroundColor: colour}]} />
      <View style={styles.lines}>
        <View style={styles.line} />
        <View style={[styles.line, styles.shortLine]} />
      </View>
      <Animated.View
        style={[
          styles.tick,
          {transform: [{scale: popUp(time, at + 0.09, END)}]},
        ]}
      >
        <SuccessIcon width={16} color={COLORS.WHITE} />
      </Animated.View>
    </Animated.View>
  )
}

function Coin({
  time,
  left,
  rise,
  at,
}: (typeof COINS)[number] & {time: Animated.Value}) {
  // Coins rest at 490, below the scene's height of 480, where the scene cuts them off. A rise of
  // 210 lifts one to 280 in 0.9 seconds; it hangs there briefly and falls back. The payout panel
  // is drawn after the coins, so they pass behind it.
  const translateY = along(
    time,
    [at, 0],
    [at + 0.1, -rise],
    [at + 0.13, -rise],
    [at + 0.24, 0],
  )
  return (
    <Animated.View style={[styles.coin, {left, transform: [{translateY}]}]}>
      <Text style={styles.coinText}>$</Text>
    </Animated.View>
  )
}

const bold = {fontFamily: FONTS.ROBOTO_CONDENSED_BOLD} as const

const styles = StyleSheet.create({
  pick: {
    position: 'absolute',
    left: 39,
    flexDirection: 'row',
    alignItems: 'center',
    width: 260,
    height: 56,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
  },
  face: {width: 36, height: 36, borderRadius: 18},
  lines: {flex: 1, gap: 7, marginLeft: 12},
  line: {width: 120, height: 8, borderRadius: 4, backgroundColor: '#1B4966'},
  shortLine: {width: 80, backgroundColor: '#B9C5CD'},
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: COLORS.SUCCESS,
  },
  payout: {
    position: 'absolute',
    top: 352,
    left: 79,
    width: 180,
    height: 76,
    borderRadius: 24,
    backgroundColor: '#0D2434',
  },
  amount: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  amountText: {...bold, fontSize: 50, lineHeight: 58, color: '#EFB426'},
  coin: {
    position: 'absolute',
    top: 490,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 4,
    borderRadius: 22,
    borderColor: '#D9921A',
    backgroundColor: '#EFB426',
  },
  coinText: {...bold, fontSize: 24, lineHeight: 28, color: COLORS.WHITE},
})
