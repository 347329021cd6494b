import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'

/** Holds the place of a screen that isn't built yet. */
export const placeholder = (title: string) => () => (
  <View style={styles.page}>
    <Text style={styles.title}>{title}</Text>
  </View>
)

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.background,
  },
  title: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.SuperetteMedium,
    fontSize: 28,
  },
})
