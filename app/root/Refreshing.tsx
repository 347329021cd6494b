import {Spinner} from '@app/ui/Spinner'
import {StyleSheet, View} from 'react-native'

/** A veil that keeps every press away from the screens while it is drawn. */
export function Refreshing({isRefreshing}: {isRefreshing: boolean}) {
  if (!isRefreshing) return null
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={styles.veil} />
      <Spinner />
    </View>
  )
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'white',
    opacity: 0.25,
  },
})
