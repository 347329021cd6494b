import {panel, type as text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {type DimensionValue, StyleSheet, View} from 'react-native'

/** In the place of a carousel that has no cards. */
export function MessageCard({
  texts,
  height,
}: {
  /** The keys of its lines. */
  texts: readonly string[]
  height: DimensionValue
}) {
  return (
    <View style={[panel.card, styles.card, {height}]}>
      {texts.map(key => (
        <PeltoText key={key} i18nKey={key} style={[text.body, styles.line]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    justifyContent: 'center',
    marginBottom: 24,
    marginHorizontal: 20,
  },
  line: {textAlign: 'center'},
})
