/*
 * Shows a close icon that takes the nearest navigation back one screen when pressed. The icon has
 * no text, so the button carries a translated label, and 12 units around it count as well.
 */
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'
import {Button} from './Button'
import {CloseIcon} from './CloseIcon'

/** A header button that goes back one screen. */
export function CloseModal() {
  const i18n = useI18n()
  const navigation = useNavigation()
  return (
    <Button
      accessibilityLabel={i18n.t('words.close')}
      containerStyle={styles.button}
      hitSlop={12}
      onPress={() => navigation.goBack()}
    >
      <CloseIcon />
    </Button>
  )
}

const styles = StyleSheet.create({button: {marginRight: 10}})
