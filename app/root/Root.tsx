import {goToLobby} from '@dfs/navigation/fantasySection'
import {Text} from '@platform/primitives'
import {Pressable, StyleSheet, View} from 'react-native'

/** The golf app. */
export function Root() {
  return (
    <View style={styles.page}>
      <Text style={styles.title}>Pelto</Text>
      <Pressable
        accessibilityRole="button"
        style={styles.button}
        onPress={goToLobby}
      >
        <Text style={styles.label}>Daily Fantasy</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24},
  title: {fontSize: 32, fontWeight: '700'},
  button: {padding: 16, borderRadius: 8, backgroundColor: '#1B4966'},
  label: {color: 'white', fontSize: 16},
})
