/*
 * Centres a column of translated lines inside a panel card whose height the caller sets. Each text
 * key also serves as the React key of its line, so a key may stand in the list only once.
 */
import {panel, text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import type {TextKey} from '@services/i18n/I18nManager'
import {type DimensionValue, StyleSheet, View} from 'react-native'

/** In the place of a carousel that has no cards. */
export function MessageCard({
  texts,
  height,
}: {
  /** Its lines. */
  texts: readonly TextKey[]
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
