/*
 * Draws a row of equal icons and colours the one at `selectedIndex`. It keeps no state, so the row
 * follows whatever index its caller passes.
 */
import {Colors} from '@app/theme/Colors'
import {Icon, type IconName} from '@app/ui/Icon'
import range from 'lodash/range'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {styles} from './styles'

export type SwiperActiveDotsProps = {
  /** How many. A single one would say nothing. */
  size?: number
  /**
   * Counts from zero, while the label for screen readers counts from one: index 0 of 3 reads "1 /
   * 3".
   */
  selectedIndex: number
  name?: IconName
  dotColorSelected?: string
  dotColorDefault?: string
  customStyles?: {dotActiveContainer?: StyleProp<ViewStyle>}
}

export function SwiperActiveDots({
  size = 0,
  selectedIndex,
  name = 'checkbox-blank-circle',
  dotColorSelected = Colors.neonPink,
  dotColorDefault = Colors.faintPink,
  customStyles,
}: SwiperActiveDotsProps) {
  // A caller that leaves `size` out gets the default of 0, and so no row either.
  if (size < 2) return null
  return (
    <View
      role="img"
      aria-label={`${selectedIndex + 1} / ${size}`}
      style={styles.dots}
    >
      {range(size).map(index => (
        <View
          key={index}
          style={[styles.dotActiveContainer, customStyles?.dotActiveContainer]}
        >
          <Icon
            name={name}
            size={12}
            color={index === selectedIndex ? dotColorSelected : dotColorDefault}
          />
        </View>
      ))}
    </View>
  )
}
