import {useNavigation} from '@react-navigation/native'
import {Button} from './Button'
import {CloseIcon} from './CloseIcon'

/** A header button that goes back one screen. */
export function CloseModal() {
  const navigation = useNavigation()
  return (
    <Button
      accessibilityLabel="Close"
      hitSlop={12}
      onPress={() => navigation.goBack()}
    >
      <CloseIcon />
    </Button>
  )
}
