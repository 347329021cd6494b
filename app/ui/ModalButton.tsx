/*
 * Lays the colours and type of the modal theme over `Button`, keeping no state of its own.
 * `PeltoPopup` builds its buttons from it and decides there when they are disabled.
 */
import {res} from '@app/constants/res'
import {Palette} from '@app/theme/Palette'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {PeltoText} from './PeltoText'

type ModalButtonProps = {
  label: ReactNode
  onPress?: () => void
  disabled?: boolean
  /**
   * Comes after the button's own style and so wins: the popup passes a radius of 15, which
   * replaces the 24.
   */
  style?: StyleProp<ViewStyle>
}

/** The solid button of popups and modals. */
export function ModalButton({
  label,
  onPress,
  disabled,
  style,
}: ModalButtonProps) {
  return (
    <Button
      containerStyle={[styles.button, style]}
      disabled={disabled}
      onPress={onPress}
    >
      <PeltoText style={styles.label}>{label}</PeltoText>
    </Button>
  )
}

/**
 * The capitals are a matter of display; the label itself stays as given, so a test still finds
 * "Yes" by that spelling.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: Palette.vaskButton.backgroundColor,
    borderRadius: 24,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  label: {
    color: Palette.vaskButton.textColor,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 18,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
})
