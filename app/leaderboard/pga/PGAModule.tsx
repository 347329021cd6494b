/*
 * Draws one golfer's row. Position, score and progress arrive as finished texts, and only the name
 * and the picture are worked out here from the player's record. The cell widths come from the
 * columns that the screen's header also uses.
 */
import {useConfig} from '@app/config/useConfig'
import {hp} from '@app/domain/screenShares'
import {panel, text} from '@app/theme/look'
import {AssetUtil} from '@app/ui/AssetUtil'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import type {GolfPlayer} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {columns} from './columns'

/** On a small phone the name needs the room. */
const PICTURE = Math.min(60, hp(7.75))

/**
 * The texts are shown as they come. The player may be missing, and the row then has a blank name.
 */
type PGAModuleProps = {
  displayPosition: string
  tournamentScore: string
  thru: string
  player?: GolfPlayer
}

/**
 * "Jane" and "Doe" give "J. Doe". If either part is missing or empty the result is an empty
 * string, never half a name.
 */
export function shortName(player: GolfPlayer | undefined): string {
  const {firstName, lastName} = player?.extendedFields ?? {}
  return firstName && lastName ? `${firstName[0]}. ${lastName}` : ''
}

/** A golfer's row in the real tournament. */
export function PGAModule({
  displayPosition,
  tournamentScore,
  thru,
  player,
}: PGAModuleProps) {
  const config = useConfig()
  return (
    <View style={[panel.card, styles.row]}>
      <Text style={[text.label, columns.position]}>{displayPosition}</Text>
      <View style={[columns.player, styles.player]}>
        <RoundedUserImageWithFallback
          key={player?._id}
          fallback={AssetUtil.placeholderPgaAvatar()}
          imageUrl={AssetUtil.constructPlayerImageURL({config, player})}
          resizeMode="cover"
          size={PICTURE}
        />
        <Text numberOfLines={1} style={styles.name}>
          {shortName(player)}
        </Text>
      </View>
      <Text style={[text.label, columns.par]}>{tournamentScore}</Text>
      <Text style={[text.label, columns.thru]}>{thru}</Text>
    </View>
  )
}

/**
 * The column widths are percentages that add up to 100 of the row's inner width. Horizontal
 * padding here would narrow that width and shift the cells away from the header's, so it is set to
 * 0 after panel.card.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    paddingHorizontal: 0,
    paddingVertical: 8,
  },
  player: {alignItems: 'center', flexDirection: 'row', gap: 8},
  name: {...text.label, flexShrink: 1},
})
