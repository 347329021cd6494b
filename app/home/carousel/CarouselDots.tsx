import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {Icon} from '@app/ui/Icon'
import {useI18n} from '@services/i18n/useI18n'
import {Animated, StyleSheet, View} from 'react-native'

/** One for each page, and the way there; that of the page in view is solid. */
export function CarouselDots({
  size = 0,
  position,
  color = Colors.neonPink,
  onSelect,
}: {
  size?: number
  /** Of the page in view, and between two while they move. */
  position: Animated.AnimatedInterpolation<number>
  color?: string
  onSelect: (page: number) => void
}) {
  const i18n = useI18n()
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
            <Button
              accessibilityLabel={i18n.t('lobby.home.card', {
                place: page + 1,
                count: size,
              })}
              containerStyle={styles.dot}
              hitSlop={{top: 0, bottom: 12, left: 0, right: 0}}
              onPress={() => onSelect(page)}
            >
              <Icon
                name="checkbox-blank-circle"
                size={wp(2.75)}
                color={color}
              />
            </Button>
          </Animated.View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  dot: {
    alignItems: 'center',
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
})
