import confetti from '@dfs/assets/animations/confetti.json'
import {combineStyles} from '@dfs/styles/combineStyles'
import {wp} from '@dfs/styles/size'
import {AnimationFile} from '@platform/animationFile'
import {StyleSheet, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'

/** Falls over all that lies under it, which stays usable. */
export function Confetti({
  animationTimer,
}: {
  /** Shows the moment that it names, from 0 to 1; else the confetti falls once. */
  animationTimer?: SharedValue<number>
}) {
  return (
    <View style={themedStyles.layer}>
      <AnimationFile
        source={confetti}
        progress={animationTimer}
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
}

export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    layer: {
      position: 'absolute',
      top: 0,
      width: wp(100),
      height: '100%',
      pointerEvents: 'none',
    },
  },
})
