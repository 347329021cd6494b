/*
 * Draws a band with the two finalists of a season side by side, each half with a picture, a place
 * label and a name. The row checks both sides before it hands them to Place, so Place can count on
 * a finalist and has just the picture's address left to work out.
 */
import type {MatchupSide} from '@app/domain/contests'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {space, text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import type {TextKey} from '@services/i18n/I18nManager'
import {StyleSheet, View} from 'react-native'
import {useProfileURL} from '../useProfileURL'

type Finalist = MatchupSide | undefined

/** Who won the season, and who almost did. */
export function ChampionShipRow({
  winner,
  loser,
}: {
  winner: Finalist
  loser: Finalist
}) {
  // Both names are needed: when one side is missing or its name is empty, the whole band is left
  // out rather than drawn half.
  if (!winner?.displayName || !loser?.displayName) return null
  return (
    <View style={styles.band}>
      <Place label="words.first" finalist={winner} />
      <Place label="words.second" finalist={loser} />
    </View>
  )
}

function Place({label, finalist}: {label: TextKey; finalist: MatchupSide}) {
  // The address is also the key of the image below, so another address mounts a new image
  // component instead of reusing the state of the old one.
  const imageUrl = useProfileURL(finalist.avatarURL)
  return (
    <View style={styles.half}>
      <RoundedUserImageWithFallback
        key={imageUrl}
        imageUrl={imageUrl}
        resizeMode="cover"
        size={wp(10)}
      />
      <View style={styles.texts}>
        <PeltoText i18nKey={label} style={styles.place} />
        <Text numberOfLines={1} style={styles.name}>
          {finalist.displayName}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: Colors.darkGolfBlue,
    flexDirection: 'row',
    paddingVertical: 12,
  },
  half: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: space.line,
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  texts: {flexShrink: 1},
  place: {...text.note, color: Colors.lightNeonBlue},
  name: {...text.label, color: Colors.white, fontSize: 16},
})
