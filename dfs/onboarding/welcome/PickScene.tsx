/*
 * Draws a looping scene in which two player cards take turns: each slides in, has one of its two
 * buttons pressed by a drawn fingertip, gets a tick and slides out. Both cards run the same
 * sequence on one shared timeline, and only their starting moment sets them apart. Each movement
 * is a separate curve over that timeline, so the press, the colour and the fingertip fit together
 * only through their offsets from that start.
 */
import {FONTS} from '@dfs/constants/fonts'
import {SuccessIcon} from '@dfs/icons/messages'
import {BasketballJerseyIcon} from '@dfs/icons/players'
import {COLORS} from '@dfs/styles/colors'
import {Text} from '@platform/primitives'
import {Animated, StyleSheet, View} from 'react-native'
import {Scene} from './Scene'
import {along, popUp, useTimeline} from './timeline'

/**
 * Each card has half of the loop, from its start to 0.5 later; a third would need all the offsets
 * in Card shortened. The call picks the button to press and is the key of the card too, so it must
 * differ between cards.
 */
const CARDS = [
  {from: 0, jersey: '11', stat: '27.5 POINTS', call: 'OVER', colour: '#FF5BED'},
  {
    from: 0.5,
    jersey: '23',
    stat: '8.5 ASSISTS',
    call: 'UNDER',
    colour: '#02D0DD',
  },
] as const

/** Two players come by, and each gets a call. */
export function PickScene() {
  // With 8 seconds for the loop, the first button is pressed deepest at 0.2, or 1.6 seconds, and
  // the second at 0.7, or 5.6 seconds.
  const time = useTimeline(8000)
  return (
    <Scene title="MORE OR LESS?" highlight="MAKE THE CALL">
      {CARDS.map(card => (
        <Card key={card.call} time={time} {...card} />
      ))}
    </Scene>
  )
}

function Card({
  time,
  from,
  jersey,
  stat,
  call,
  colour,
}: (typeof CARDS)[number] & {time: Animated.Value}) {
  // The second card waits beyond the right edge until 0.5, the moment the first has gone out on
  // the left, so the two don't overlap.
  const translateX = along(
    time,
    [from, 338],
    [from + 0.06, -8],
    [from + 0.08, 0],
    [from + 0.44, 0],
    [from + 0.5, -338],
  )
  // The button shrinks to 0.88 under the fingertip, springs to 1.08 and settles at its own size.
  const pressed = along(
    time,
    [from + 0.18, 1],
    [from + 0.2, 0.88],
    [from + 0.23, 1.08],
    [from + 0.25, 1],
  )
  // The colour fills in around the deepest point of the press and then stays. It goes back to
  // clear only when the loop restarts, with the card out of sight.
  const chosen = along(time, [from + 0.19, 0], [from + 0.21, 1])
  // The fingertip is fully there at 0.15, before the press starts at 0.18, and fades as the button
  // settles.
  const finger = along(
    time,
    [from + 0.11, 0],
    [from + 0.15, 1],
    [from + 0.22, 1],
    [from + 0.25, 0],
  )
  // Order matters inside a button: the colour lies under the word and the fingertip over it. The
  // tick is gone at 0.49 of the card's time, just before the card has left.
  return (
    <Animated.View style={[styles.card, {transform: [{translateX}]}]}>
      <BasketballJerseyIcon
        width={88}
        fillColor={colour}
        accentColor="#1B4966"
        jerseyNumber={jersey}
      />
      <Text style={styles.stat}>{stat}</Text>
      <View style={styles.calls}>
        {(['OVER', 'UNDER'] as const).map(name => (
          <Animated.View
            key={name}
            style={[
              styles.call,
              name === call && {transform: [{scale: pressed}]},
            ]}
          >
            {name === call && (
              <Animated.View
                style={[
                  styles.chosen,
                  {backgroundColor: colour, opacity: chosen},
                ]}
              />
            )}
            <Text style={styles.callText}>{name}</Text>
            {name === call && (
              <Animated.View style={[styles.finger, {opacity: finger}]} />
            )}
          </Animated.View>
        ))}
      </View>
      <Animated.View
        style={[
          styles.tick,
          {transform: [{scale: popUp(time, from + 0.26, from + 0.47)}]},
        ]}
      >
        <SuccessIcon width={26} color={COLORS.WHITE} />
      </Animated.View>
    </Animated.View>
  )
}

/**
 * The fingertip has no offsets, so the button's centring places it in the middle. The tick hangs
 * 16 over the card's corner, so the card must not clip its content.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 142,
    left: 54,
    alignItems: 'center',
    width: 230,
    height: 262,
    paddingTop: 18,
    borderRadius: 20,
    backgroundColor: COLORS.WHITE,
  },
  stat: {
    marginTop: 10,
    fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
    fontSize: 26,
    color: COLORS.PRIMARY_TEXT,
  },
  calls: {flexDirection: 'row', gap: 10, marginTop: 14},
  call: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 44,
    borderRadius: 14,
    backgroundColor: '#E3EEF0',
  },
  chosen: {...StyleSheet.absoluteFill, borderRadius: 14},
  callText: {
    fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
    fontSize: 18,
    color: COLORS.PRIMARY_TEXT,
  },
  finger: {
    position: 'absolute',
    width: 34,
    height: 34,
    borderWidth: 3,
    borderRadius: 17,
    borderColor: COLORS.PRIMARY_TEXT,
    backgroundColor: 'rgba(27, 73, 102, 0.25)',
  },
  tick: {
    position: 'absolute',
    top: -16,
    right: -16,
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: COLORS.SUCCESS,
  },
})
