/*
 * Renders a label in the secondary text colour with a scaled gap of 8 below it. Without a text the
 * element is still drawn, empty.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'

/** The label above a field. */
export function OnboardingInputHeader({text}: {text?: string}) {
  return <Text style={themedStyles.label}>{text}</Text>
}

export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    label: {
      ...Typography.LABEL,
      marginBottom: scaledWidth(8),
      color: COLORS.SECONDARY_TEXT,
    },
  },
})
