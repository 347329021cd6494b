import {useNavigation} from '@react-navigation/native'
import {StyleSheet} from 'react-native'
import {Button} from './Button'
import {CloseIcon} from './CloseIcon'

/** A header button that goes back one screen. */
export function CloseModal() {
  const navigation = useNavigation()
  return (
    <Button
      accessibilityLabel="Close"
      containerStyle={styles.button}
      hitSlop={12}
      onPress={() => navigation.goBack()}
    >
      <CloseIcon />
    </Button>
  )
}

const styles = StyleSheet.create({button: {marginRight: 10}})
