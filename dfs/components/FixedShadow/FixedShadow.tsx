import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {StyleSheet, View, type ViewProps} from 'react-native'

/**
 * Casts the shadow that its style describes, which Android would otherwise leave out.
 * The shadow follows this view's own corners.
 */
export function FixedShadow({style, ...props}: ViewProps) {
  const {
    shadowColor = 'black',
    shadowOffset,
    shadowRadius = 0,
    shadowOpacity = 0,
    ...own
  } = StyleSheet.flatten(style) ?? {}
  const color =
    typeof shadowColor === 'string' && shadowColor.startsWith('#')
      ? convertHexToRGBA(shadowColor, Number(shadowOpacity))
      : shadowColor
  return (
    <View
      {...props}
      style={[
        own,
        !!shadowOpacity && {
          boxShadow: [
            {
              offsetX: shadowOffset?.width ?? 0,
              offsetY: shadowOffset?.height ?? 0,
              // A blur reaches to both sides of the edge.
              blurRadius: 2 * shadowRadius,
              color,
            },
          ],
        },
      ]}
    />
  )
}
