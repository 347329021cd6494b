/*
 * Draws a large tile with a label and an optional second line, which acts as a plain button or as
 * one radio of a group. Whether `isChosen` is given at all decides between the two, and its value
 * sets the checked state and the border.
 */
import {text} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {StyleSheet} from 'react-native'

const colors = Palette.leagues

/** One of a few choices that fill a screen. */
export function BigChoice({
  label,
  subLabel,
  isChosen,
  onPress,
}: {
  label: string
  subLabel?: string
  /** Where one of them is chosen already. */
  isChosen?: boolean
  onPress: () => void
}) {
  // False and undefined mean different things here: a tile that isn't chosen is still a radio, so
  // leaving out `isChosen` for it would turn it into a button.
  return (
    <Button
      accessibilityRole={isChosen === undefined ? 'button' : 'radio'}
      aria-checked={isChosen}
      containerStyle={[styles.tile, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <PeltoText style={styles.label}>{label}</PeltoText>
      {!!subLabel && <PeltoText style={styles.label2}>{subLabel}</PeltoText>}
    </Button>
  )
}

/**
 * `chosen` follows `tile` in the style array, so its border width of 3 replaces the 1.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    backgroundColor: colors.lightButtonBackground,
    borderColor: colors.lightButtonBorder,
    borderRadius: 15,
    borderWidth: 1,
    gap: 2,
    justifyContent: 'center',
    minHeight: 76,
    padding: 12,
  },
  chosen: {borderColor: colors.checkbox.checked, borderWidth: 3},
  label: {...text.heading, color: colors.lightButtonText, textAlign: 'center'},
  label2: {...text.note, textAlign: 'center'},
})
