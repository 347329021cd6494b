import {type as text} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {StyleSheet} from 'react-native'

const colors = Palette.leagues

/** One of a few choices that fill a screen. */
export function BigChoice({
  label,
  subLabel,
  onPress,
}: {
  label: string
  subLabel?: string
  onPress: () => void
}) {
  return (
    <Button containerStyle={styles.tile} onPress={onPress}>
      <PeltoText style={styles.label}>{label}</PeltoText>
      {!!subLabel && <PeltoText style={styles.label2}>{subLabel}</PeltoText>}
    </Button>
  )
}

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
  label: {...text.heading, color: colors.lightButtonText, textAlign: 'center'},
  label2: {...text.note, textAlign: 'center'},
})
