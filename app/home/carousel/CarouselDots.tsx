import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {Icon} from '@app/ui/Icon'
import {Animated, StyleSheet, View} from 'react-native'

/** One for each page; that of the page in view is solid. */
export function CarouselDots({
  size = 0,
  position,
  color = Colors.neonPink,
}: {
  size?: number
  /** Of the page in view, and between two while they move. */
  position: Animated.AnimatedInterpolation<number>
  color?: string
}) {
  if (size <= 1) return null
  return (
    <View style={styles.row}>
      {Array.from({length: size}, (_, page) => {
        const opacity = position.interpolate({
          inputRange: [page - 1, page, page + 1],
          outputRange: [0.3, 1, 0.3],
          extrapolate: 'clamp',
        })
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its page's number
          <Animated.View key={page} style={{opacity}}>
            <Icon name="checkbox-blank-circle" size={wp(2.75)} color={color} />
          </Animated.View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 4}})
