import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {Colors} from '../theme/colors'

export const LoadingModal = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.place, style]}>
    <ActivityIndicator
      size="large"
      color={Colors.WHITE}
      accessibilityLabel="Loading"
    />
  </View>
)

const styles = StyleSheet.create({
  place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
