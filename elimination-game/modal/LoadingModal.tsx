/*
 * Draws a large white spinner in the middle of the space it gets; the translated text is only its
 * accessibility label and isn't visible.
 */
import {ActivityIndicator} from '@platform/primitives'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'

/**
 * The passed style comes after the centring one and so can override it.
 */
export function LoadingModal({style}: {style?: StyleProp<ViewStyle>}) {
  const t = useTexts()
  return (
    <View style={[styles.place, style]}>
      <ActivityIndicator
        size="large"
        color={Colors.WHITE}
        accessibilityLabel={t('progressiveElimination.game.pleaseWait')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
