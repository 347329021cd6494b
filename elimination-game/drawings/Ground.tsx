import {useId} from 'react'
import {StyleSheet, View} from 'react-native'
import Svg, {Defs, LinearGradient, Rect, Stop} from 'react-native-svg'
import {Colors} from '../theme/colors'

/** The dark blue that the card and the sheets lie on, from corner to corner. */
export function Ground({from = 0}: {from?: number}) {
  const id = useId()
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="1" y1="1" x2="0" y2="0.07">
            <Stop offset={from} stopColor={Colors.GAME_CARD_START} />
            <Stop offset={1} stopColor={Colors.GAME_CARD_END} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  )
}
