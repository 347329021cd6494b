import {COLORS} from '@dfs/styles/colors'
import {useMemo} from 'react'
import {Animated, type StyleProp, View, type ViewStyle} from 'react-native'
import {styles} from './styles'

/** A dot for each item; the one in view is wide and opaque. */
export function CarouselIndicators({
  position,
  length,
  dotColor = COLORS.CAROUSEL_INDICATOR,
  activeDotColor = dotColor,
  inactiveOpacity = 0.3,
  currentPosition,
  activeDotMultiplier,
  dotSize,
  dotContainerStyle,
}: {
  /** The scroll position, counted in items. */
  position: Animated.AnimatedInterpolation<number>
  length: number
  dotColor?: string
  activeDotColor?: string
  inactiveOpacity?: number
  currentPosition: number
  activeDotMultiplier: number
  dotSize: number
  dotContainerStyle?: StyleProp<ViewStyle>
}) {
  const dots = useMemo(
    () =>
      Array.from({length}, (_, index) => {
        const near = (away: number, here: number) =>
          position.interpolate({
            inputRange: [index - 1, index, index + 1],
            outputRange: [away, here, away],
            extrapolate: 'clamp',
          })
        return {
          key: `dot-${index}`,
          opacity: near(inactiveOpacity, 1),
          width: near(dotSize, dotSize * activeDotMultiplier),
        }
      }),
    [length, position, inactiveOpacity, dotSize, activeDotMultiplier],
  )
  return (
    <View style={[styles.dots, dotContainerStyle]}>
      <View style={styles.row}>
        {dots.map(({key, ...shape}, index) => (
          <Animated.View
            key={key}
            style={{
              ...shape,
              height: dotSize / 3,
              margin: dotSize / 2,
              backgroundColor:
                index === currentPosition ? activeDotColor : dotColor,
            }}
          />
        ))}
      </View>
    </View>
  )
}
