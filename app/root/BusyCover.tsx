import {Spinner} from '@app/ui/Spinner'
import {useSpinnerState} from '@services/spinner/SpinnerProvider'
import {StyleSheet, View} from 'react-native'

/** Keeps every press away from the screens while the app is busy. */
export function BusyCover() {
  const {visible} = useSpinnerState()
  if (!visible) return null
  return (
    <View style={styles.cover}>
      <Spinner />
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
  },
})
