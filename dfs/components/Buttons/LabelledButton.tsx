/*
 * Lays out a pressable label with an optional icon at one side, and leaves colours and shape to
 * the `look` its wrappers hand in. Styles are stacked from the shared centring through `look` to
 * the caller's own, so the caller wins. Wrappers take LabelledButtonProps, which has no
 * activeOpacity; one that wants to offer it must add it to its own props.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {textProps} from '@dfs/components/TextWrapper/textProps'
import type {Positions} from '@dfs/enums/interface'
import type {I18NType} from '@dfs/setup/hostTypes'
import {scaledWidth} from '@dfs/styles/size'
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

export type LabelledButtonProps = Omit<
  PressableOpacityProps,
  'children' | 'activeOpacity' | 'disabledOpacity'
> & {
  text?: string | I18NType
  textStyle?: StyleProp<TextStyle>
  /** Drawn only on the left or the right. */
  icon?: ReactNode
  iconPosition?: Positions
}

/** What the buttons with a label have in common. */
export function LabelledButton({
  text,
  style,
  textStyle,
  icon,
  iconPosition,
  look,
  ...props
}: LabelledButtonProps & {
  activeOpacity?: number
  look: {button: ViewStyle; label?: TextStyle}
}) {
  // Without an icon both are false, so the label gets no gap. An icon with no iconPosition is not
  // drawn.
  const isLeft = !!icon && iconPosition === 'left'
  const isRight = !!icon && iconPosition === 'right'
  return (
    <PressableOpacity style={[styles.button, look.button, style]} {...props}>
      {isLeft && icon}
      <TextWrapper
        {...textProps(text)}
        style={[
          look.label,
          textStyle,
          isLeft && styles.besideLeft,
          isRight && styles.besideRight,
        ]}
      />
      {isRight && icon}
    </PressableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center'},
  besideLeft: {marginLeft: scaledWidth(9.67)},
  besideRight: {margin: scaledWidth(9.67)},
})
