/*
 * Shows a fixed line of text and a button that calls goBack on the navigation it is given.
 */
import {Text} from '@platform/primitives'
import {Button, StyleSheet, View} from 'react-native'

export function DefaultModal({navigation}: {navigation: {goBack: () => void}}) {
  return (
    <View style={styles.column}>
      <Text>This is a modal!</Text>
      <Button title="Dismiss" onPress={() => navigation.goBack()} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
