import {ActivityIndicator} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'

/** In browsers it lies over the first row: rows that moved would let a tap hit the neighbour. */
export const RefreshSign = ({color}: {color?: string}) => (
  <View style={styles.disc}>
    <ActivityIndicator color={color} />
  </View>
)

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    backgroundColor: 'white',
    borderRadius: 20,
    boxShadow: '0 1px 5px #0004',
    marginTop: 12,
    padding: 10,
    pointerEvents: 'none',
    position: 'absolute',
    zIndex: 1,
  },
})
