/*
 * Draws a text in a shadowed bubble and, below it, a small triangle whose tip points down near the
 * right edge. The triangle is an SVG with a filled shape and a stroke along its two slanted sides,
 * so its open top runs into the bubble. Its fill is read from the bubble's own themed style, which
 * keeps the two in one colour for each product.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {DROP_SHADOW} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import Svg, {Path} from 'react-native-svg'

/** A hint in a speech bubble that points down. */
export function Tooltip({
  text,
  containerStyle,
}: {
  text: string
  /**
   * Laid over the bubble's style and so wins over it. The triangle doesn't see it: a background
   * colour given here would change the bubble alone.
   */
  containerStyle?: StyleProp<ViewStyle>
}) {
  return (
    <View>
      <FixedShadow style={[themedStyles.bubble, containerStyle]}>
        <Text style={themedStyles.text}>{text}</Text>
      </FixedShadow>
      <View style={themedStyles.pointer}>
        <Svg
          width={scaledWidth(18)}
          height={scaledWidth(12)}
          viewBox="0 0 18 12"
        >
          <Path d="M0 0h18l-9 12z" fill={themedStyles.bubble.backgroundColor} />
          {/* The bubble's shadow ends at its own edge. */}
          <Path d="M0 0l9 12 9-12" fill="none" stroke={COLORS.BASE_BORDER} />
        </Svg>
      </View>
    </View>
  )
}

/**
 * `DROP_SHADOW` is spread first so that the border colour replaces its shadow colour.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    bubble: {
      ...DROP_SHADOW,
      shadowColor: COLORS.BASE_BORDER,
      paddingVertical: scaledWidth(17),
      paddingHorizontal: scaledWidth(15),
      borderRadius: scaledWidth(12),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    text: {...Typography.BODY, textAlign: 'center'},
    pointer: {alignSelf: 'flex-end', marginRight: scaledWidth(27)},
  },
  appStyles: {
    [Products.ostrel]: {
      bubble: {backgroundColor: COLORS.BASE_SURFACE},
      text: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
