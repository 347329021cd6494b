import {Text} from '@platform/primitives'
import {Pressable, StyleSheet} from 'react-native'

const BLUE = '#1B4966'

/** What a player may do in the place of a page that isn't there. */
export function Choice({label, onPress}: {label: string; onPress: () => void}) {
  return (
    <Pressable
      accessibilityRole="button"
      style={styles.button}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    minWidth: 180,
    padding: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: BLUE,
    alignItems: 'center',
  },
  label: {fontSize: 16, fontWeight: '600', color: BLUE},
})
