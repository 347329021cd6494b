/*
 * Turns the scroll position into the opacity and width of each dot, so the dots follow the finger
 * rather than jump. Colour alone depends on currentPosition and switches at once. A press on a dot
 * only reports its index through onSelect; the dots change when the position does.
 */
import {COLORS} from '@dfs/styles/colors'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useMemo} from 'react'
import {Animated, type StyleProp, View, type ViewStyle} from 'react-native'
import {styles} from './styles'

/** A dot for each item, and the way there; the one in view is wide and opaque. */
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
  onSelect,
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
  onSelect: (index: number) => void
}) {
  const i18nService = useI18nService()
  // The interpolations are made again only when one of their inputs changes, not each time
  // currentPosition does.
  const dots = useMemo(
    () =>
      Array.from({length}, (_, index) => {
        // Runs from `away` one item off to `here` on the item itself. At position 1.25 with
        // inactive opacity 0.3, dot 1 has 1 - 0.25 * 0.7 = 0.825 and dot 2 has 0.3 + 0.25 * 0.7 =
        // 0.475. Without the clamp, dots further off would go on below 0.3. Between two items one
        // dot widens as much as the other narrows, so the row keeps its width.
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
  // The touch area grows only up and down, as sideways it would reach over the neighbouring dots.
  return (
    <View style={[styles.dots, dotContainerStyle]}>
      <View style={styles.row}>
        {dots.map(({key, ...shape}, index) => (
          <PressableOpacity
            key={key}
            accessibilityLabel={i18nService.t('labels.page', {
              place: index + 1,
              count: length,
            })}
            hitSlop={{top: 8, bottom: 8, left: 0, right: 0}}
            style={{padding: dotSize / 2}}
            onPress={() => onSelect(index)}
          >
            <Animated.View
              style={{
                ...shape,
                height: dotSize / 3,
                backgroundColor:
                  index === currentPosition ? activeDotColor : dotColor,
              }}
            />
          </PressableOpacity>
        ))}
      </View>
    </View>
  )
}
