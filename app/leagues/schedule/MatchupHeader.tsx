/*
 * Draws a dark band with a title across the top of a matchup card.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {StyleSheet, View} from 'react-native'

/** Names the tournament of a card. */
export function MatchupHeader({title}: {title: string | undefined}) {
  // A card without a schedule passes no title. Returning null leaves out the whole band, padding
  // included, instead of an empty stripe.
  if (!title) return null
  return (
    <View style={styles.band}>
      <PeltoText overrideText={title} style={styles.title} />
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: Colors.darkBlue,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  title: {...text.label, color: Colors.white, textAlign: 'center'},
})
