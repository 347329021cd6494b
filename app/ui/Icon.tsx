/*
 * Draws a named icon as a vector in one colour. The names come from the keys of the path table, so
 * a new line icon needs only a new entry there. One name stands outside the table, because it is a
 * filled circle and not a stroked line.
 */
import {Colors} from '@app/theme/Colors'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import Svg, {Circle, Path} from 'react-native-svg'

/** Lines in a box 24 wide and high. */
const LINES = {
  'arrow-right': 'M4 12h15M13 5.5l6.5 6.5-6.5 6.5',
  check: 'M5 12.5l5 5L19.5 7',
  'chevron-down': 'M6.5 9.5 12 15l5.5-5.5',
  'chevron-left': 'M15.5 3 8 12l7.5 9',
  close: 'M6 6l12 12M18 6 6 18',
  gear: 'M9.8 4.8l.3-2.5h3.8l.3 2.5 1.3.6 2.1-1.6 2.6 2.6-1.6 2.1.6 1.3 2.5.3v3.8l-2.5.3-.6 1.3 1.6 2.1-2.6 2.6-2.1-1.6-1.3.6-.3 2.5h-3.8l-.3-2.5-1.3-.6-2.1 1.6-2.6-2.6 1.6-2.1-.6-1.3-2.5-.3v-3.8l2.5-.3.6-1.3-1.6-2.1 2.6-2.6 2.1 1.6zM15.2 12a3.2 3.2 0 1 1-6.4 0 3.2 3.2 0 0 1 6.4 0z',
  'information-outline':
    'M12 11v5.5M12 7.4v.2M21.5 12a9.5 9.5 0 1 1-19 0 9.5 9.5 0 0 1 19 0z',
  magnify: 'M16.5 10.5a6 6 0 1 1-12 0 6 6 0 0 1 12 0zM15 15l5.5 5.5',
  minus: 'M5 12h14',
  phone:
    'M8.5 2.5h7a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2h-7a2 2 0 0 1-2-2v-15a2 2 0 0 1 2-2zM11 18.5h2',
  plus: 'M12 5v14M5 12h14',
} as const

/**
 * `LINES` has no path for the circle, so `Icon` must branch on that name before it looks one up.
 */
export type IconName = keyof typeof LINES | 'checkbox-blank-circle'

type IconProps = {
  name: IconName
  /**
   * Both the width and the height. The strokes scale along, since the drawing has a fixed box of
   * 24: at 48, the stroke of 2 comes out 4 wide.
   */
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

export function Icon({
  name,
  size = 24,
  color = Colors.darkBlue,
  style,
}: IconProps) {
  // The circle has radius 10 around the middle of the box, which leaves 2 free on each side; at
  // size 12 it is 10 across.
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      style={[styles.icon, style]}
    >
      {name === 'checkbox-blank-circle' ? (
        <Circle cx={12} cy={12} r={10} fill={color} />
      ) : (
        <Path
          d={LINES[name]}
          fill="none"
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  )
}

// A browser would press it flat beside a long text.
const styles = StyleSheet.create({icon: {flexShrink: 0}})
