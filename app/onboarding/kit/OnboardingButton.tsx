/*
 * Draws the onboarding button: an outer box for size and border, an inner one for the background,
 * and a label. Three flags stop the press, but they look different: `disabled` changes nothing,
 * `visibleDisable` fades the box, and `isBusy` puts a spinner over the hidden label.
 */
import {Colors} from '@app/theme/Colors'
import {Palette} from '@app/theme/Palette'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {ActivityIndicator} from '@platform/primitives'
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {styles} from './buttonStyles'

type Props = {
  text: string
  onPress: () => void
  /** Takes no press and looks as ever. */
  disabled?: boolean
  /** Takes no press and shows it. */
  visibleDisable?: boolean
  /** What it started is under way: a second press has to wait. */
  isBusy?: boolean
  /** "light" and "teal"; anything else is dark blue. */
  styleMode?: string
  borderedButton?: boolean
  /**
   * Applied after the button's own box styles, so it can overrule them, but before the faded look,
   * which wins over it.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Applied after the label's colour and can replace it; the spinner keeps the colour of the style
   * mode.
   */
  textStyle?: StyleProp<TextStyle>
}

/**
 * A mode that isn't listed yields undefined, which a style array ignores, so the inner box keeps
 * its own background.
 */
const faces: Record<string, ViewStyle> = {
  light: {backgroundColor: Colors.white},
  teal: {backgroundColor: Colors.darkTeal},
}

export function OnboardingButton({
  text,
  onPress,
  disabled = false,
  visibleDisable = false,
  isBusy = false,
  styleMode = '',
  borderedButton = false,
  containerStyle,
  textStyle,
}: Props) {
  const labelColor =
    styleMode === 'light' ? Colors.darkGolfBlue : Palette.vaskButton.textColor

  return (
    <Button
      aria-busy={isBusy}
      disabled={disabled || visibleDisable || isBusy}
      onPress={onPress}
    >
      <View
        style={[
          styles.container,
          borderedButton ? styles.borderedButton : styles.mainButton,
          containerStyle,
          visibleDisable && styles.visibleDisable,
        ]}
      >
        <View style={[styles.innerContainer, faces[styleMode]]}>
          <PeltoText
            style={[
              styles.buttonText,
              {color: labelColor},
              textStyle,
              isBusy && local.hidden,
            ]}
          >
            {text}
          </PeltoText>
          {isBusy && (
            <ActivityIndicator color={labelColor} style={local.waiting} />
          )}
        </View>
      </View>
    </Button>
  )
}

/**
 * The label turns transparent but keeps its room, and the spinner lies outside the layout, so the
 * button doesn't change size when it becomes busy.
 */
const local = StyleSheet.create({
  hidden: {opacity: 0},
  waiting: {position: 'absolute'},
})
