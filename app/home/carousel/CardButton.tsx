import {wp} from '@app/domain/screenShares'
import {GolfButton} from '@app/ui/GolfButton'
import {StyleSheet} from 'react-native'

/** Of a home card; a label that the app doesn't know leaves it blank. */
export function CardButton({
  label,
  isBusy,
  onPress,
}: {
  label: string
  isBusy?: boolean
  onPress: () => void
}) {
  return (
    <GolfButton
      kind="light"
      label={label}
      isBusy={isBusy}
      style={styles.button}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  button: {borderWidth: 0, minWidth: wp(34), paddingHorizontal: 12},
})
