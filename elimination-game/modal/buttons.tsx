/*
 * Provides the two pill buttons of the modals, which share one pressable and differ in their fill
 * or outline. Each picks its styles by theme, draws its label and hands the remaining props to the
 * shared Button. The label is used twice, as the visible text and as the accessibility label, so
 * the two can't drift apart.
 */
import {Text} from '@platform/primitives'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, type ViewStyle} from 'react-native'
import type {GameTheme} from '../store/slices/application'
import {Colors} from '../theme/colors'
import {combineStyles} from '../theme/combineStyles'
import {Fonts} from '../theme/fonts'
import {hpPixels, wpPixels} from '../theme/sizes'

export type ModalButtonProps = {
  label: string
  testID: string
  onPress: () => void
  theme: GameTheme
}

/**
 * What is left in rest is testID and onPress. Label is taken out, since Pressable gets it as
 * accessibilityLabel instead.
 */
function Button({
  styles,
  label,
  children,
  ...rest
}: {
  testID: string
  label: string
  onPress: () => void
  styles: StyleProp<ViewStyle>
  children: ReactNode
}) {
  // The style is a function of the press, so the pill dims to 0.7 while held without any state
  // here; when not pressed, the false in the list is ignored.
  return (
    <Pressable
      {...rest}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({pressed}) => [styles, pressed && {opacity: 0.7}]}
    >
      {children}
    </Pressable>
  )
}

/** A filled pill. */
export function PrimaryModalButton({theme, ...button}: ModalButtonProps) {
  // theme was split off from the other props, so it chooses the styles and isn't spread on to
  // Pressable.
  const styles = themedStyles[theme]
  return (
    <Button {...button} styles={[styles.pill, styles.primary]}>
      <Text style={styles.label}>{button.label}</Text>
    </Button>
  )
}

/** An outlined pill. */
export function SecondaryModalButton({theme, ...button}: ModalButtonProps) {
  const styles = themedStyles[theme]
  return (
    <Button {...button} styles={[styles.pill, styles.secondary]}>
      <Text style={styles.label}>{button.label}</Text>
    </Button>
  )
}

/**
 * The primary pill brings its own bottom margin, while the secondary one leaves that space to its
 * parent. Only the label colour depends on the theme.
 */
const themedStyles = combineStyles(
  {
    pill: {
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'center',
      width: wpPixels(315),
      height: hpPixels(54),
      borderRadius: 100,
    },
    primary: {
      marginBottom: hpPixels(16),
      backgroundColor: Colors.PRIMARY_MODAL_BUTTON_BACKGROUND,
    },
    secondary: {
      borderWidth: 1,
      borderColor: Colors.PRIMARY_MODAL_BUTTON_BACKGROUND,
    },
    label: {
      fontFamily: Fonts.TekoMedium,
      fontSize: hpPixels(32),
      // The letters stand high in their line.
      lineHeight: hpPixels(38),
      marginTop: hpPixels(5),
    },
  },
  {label: {color: Colors.WHITE}},
  {label: {color: Colors.BLACK}},
)
