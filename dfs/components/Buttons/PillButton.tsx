/*
 * Draws a rounded choice that shows a tick and a tinted frame while selected, and a badge when it
 * has a number. The component keeps no state: the caller holds the selection and changes it from
 * onPress. The prize type picks the tint, which is seen only on a selected pill.
 */
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {Correct} from '@dfs/icons/results'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@platform/primitives/PressableOpacity'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import {View} from 'react-native'

export function PillButton({
  title,
  isSelected = false,
  number,
  prizeType,
  style,
  ...props
}: Pick<
  PressableOpacityProps,
  'onPress' | 'disabled' | 'onLayout' | 'style'
> & {
  title?: string
  isSelected?: boolean
  /** How many questions stand behind it; none draws no badge. */
  number?: number
  prizeType?: PickEmPrizeTypes
}) {
  // Any prize type but flex, and none at all, takes the brand colour.
  const selected =
    prizeType === PickEmPrizeTypes.flex
      ? themedStyles.flexSelected
      : themedStyles.selected
  // `!!number` matters for 0: a bare `number &&` would hand 0 itself to the pressable, and React
  // Native does not allow a number outside a Text.
  return (
    <PressableOpacity
      {...whetherChosen(isSelected)}
      style={[themedStyles.pill, isSelected && selected, style]}
      {...props}
    >
      {isSelected && (
        <View style={themedStyles.tick}>
          <Correct width={scaledWidth(15)} color={COLORS.PRIMARY_TEXT} />
        </View>
      )}
      <Text style={themedStyles.title}>{title}</Text>
      {!!number && (
        <View style={themedStyles.badge}>
          <Text style={themedStyles.number}>{number}</Text>
        </View>
      )}
    </PressableOpacity>
  )
}

/**
 * Frame in the full colour over a fill of the same colour at a quarter of its opacity. Only
 * colours change, since the pill has its border width in both states.
 */
const selectedIn = (color: string) => ({
  borderColor: color,
  backgroundColor: convertHexToRGBA(color, 0.25),
})

/**
 * Unselected, border and fill share one colour, so the frame is not seen though it takes up its
 * room.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: scaledWidth(36),
      paddingHorizontal: scaledWidth(8),
      borderWidth: scaledWidth(2),
      borderRadius: scaledWidth(64),
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_BORDER,
    },
    selected: selectedIn(COLORS.BRAND_PRIMARY),
    flexSelected: selectedIn(COLORS.COVERAGE_LIGHT),
    tick: {marginRight: scaledWidth(5)},
    title: Typography.RUBRIC_3,
    badge: {
      justifyContent: 'center',
      height: scaledWidth(22),
      marginLeft: scaledWidth(6),
      paddingHorizontal: scaledWidth(4),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    number: {...Typography.BODY_MEDIUM, color: COLORS.PRIMARY_TEXT},
  },
})
