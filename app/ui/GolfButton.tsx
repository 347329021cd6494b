/*
 * Wraps `Button` in the two looks of the golf theme and adds a busy state. The caller owns that
 * state: while `isBusy` is set, the press is blocked and an indicator lies over the label. The
 * label is then made transparent and hidden from screen readers, but it is still laid out, so the
 * width and height do not change.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {ActivityIndicator} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {PeltoText} from './PeltoText'

/**
 * Being busy blocks the press without turning the button gray; the gray needs both `disabled` and
 * `visualDisable`.
 */
type GolfButtonProps = {
  label: ReactNode
  onPress?: () => void
  /** "light" is for the second choice of a screen, and over pictures. */
  kind?: 'solid' | 'light'
  disabled?: boolean
  /** Whether it looks so when disabled. */
  visualDisable?: boolean
  /** Its press is under way. */
  isBusy?: boolean
  style?: StyleProp<ViewStyle>
}

/** The button of the golf screens. */
export function GolfButton({
  label,
  onPress,
  kind = 'solid',
  disabled = false,
  visualDisable = true,
  isBusy = false,
  style,
}: GolfButtonProps) {
  const i18n = useI18n()
  // Serves the label and the indicator alike, so both stand out from the background of the chosen
  // kind: white on dark blue, or dark blue on white.
  const color = kind === 'solid' ? Colors.white : Colors.darkBlue
  return (
    <Button
      aria-busy={isBusy}
      containerStyle={[
        styles.button,
        styles[kind],
        disabled && visualDisable && styles.disabled,
        style,
      ]}
      disabled={disabled || isBusy}
      onPress={onPress}
    >
      {isBusy && (
        <ActivityIndicator
          accessibilityLabel={i18n.t('words.loading')}
          color={color}
          style={StyleSheet.absoluteFill}
        />
      )}
      {/* The button keeps its size. */}
      <PeltoText
        aria-hidden={isBusy}
        style={[text.label, styles.label, {color}, isBusy && styles.hidden]}
      >
        {label}
      </PeltoText>
    </Button>
  )
}

/**
 * The keys `solid` and `light` must match the values of `kind`, which picks its style by name. The
 * gray comes later in the list and so wins over either kind, and the caller's `style` wins over
 * all of them.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderColor: Colors.darkBlue,
    borderRadius: 24,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 28,
    paddingVertical: 10,
  },
  solid: {backgroundColor: Colors.darkBlue},
  light: {backgroundColor: Colors.white},
  disabled: {
    backgroundColor: Colors.inactiveGray,
    borderColor: Colors.inactiveGray,
  },
  label: {textAlign: 'center'},
  hidden: {opacity: 0},
})
