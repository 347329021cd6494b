import type {ReactNode} from 'react'
import {View} from 'react-native'
import Svg from 'react-native-svg'
import {wp} from '../theme/sizes'

/** A drawn line of text, as wide as the window. It is read aloud once, by its label. */
export function DrawnText({
  label,
  boxHeight,
  height,
  children,
}: {
  label: string
  /** Of the drawing's own units; `height` says how high it is shown. */
  boxHeight: number
  height: number
  children: ReactNode
}) {
  const width = wp(100)
  return (
    <View accessible accessibilityRole="header" accessibilityLabel={label}>
      <View
        aria-hidden
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
      >
        <Svg
          width={width}
          height={height}
          viewBox={`0 0 ${width} ${boxHeight}`}
        >
          {children}
        </Svg>
      </View>
    </View>
  )
}
