/*
 * Draws one side of a matchup: picture and odds above the golfer's name, all in one button. The
 * parent passes both sides the same selection, from which each works out whether it is chosen,
 * faded or neither. A press reports the side's id through collapseToggle.
 */
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {Text} from '@platform/primitives'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import type {GolfChoice} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {ChoiceOdds} from './ChoiceOdds'
import {GolferPicture} from './GolferPicture'
import {getPlayerInfo} from './getPlayerInfo'

type MatchupChoiceProps = {
  choice: GolfChoice | undefined
  /** Neither of the pair is chosen. */
  collapsed: boolean
  collapseToggle: (choiceId: string) => void
  selectedChoiceId: string | undefined
}

/** One of two golfers. */
export function MatchupChoice({
  choice,
  collapsed,
  collapseToggle,
  selectedChoiceId,
}: MatchupChoiceProps) {
  // The empty place still takes its share of the row, so the other golfer keeps to one half.
  if (!choice) return <View style={styles.place} />
  // Without a player the name is left out, but the side can still be pressed.
  const player = choice.choiceData?.players?.[0]
  const isChosen = choice._id === selectedChoiceId
  // With nothing chosen neither side is faded; once one is, the other fades and both show the
  // short odds.
  return (
    <View style={[styles.place, !collapsed && !isChosen && styles.faded]}>
      <Button
        {...whetherChosen(isChosen)}
        containerStyle={[styles.card, isChosen && styles.chosen]}
        onPress={() => collapseToggle(choice._id)}
      >
        <View style={styles.top}>
          <GolferPicture player={player} size={PICTURE} />
          <ChoiceOdds choice={choice} isShort={!collapsed} />
        </View>
        {player && (
          <Text numberOfLines={1} style={styles.name}>
            {getPlayerInfo({player, shortenedName: true}).nameText}
          </Text>
        )}
      </Button>
    </View>
  )
}

/**
 * Never more than 44. It can stand below the component because it is read only when that renders,
 * after the module has loaded.
 */
const PICTURE = Math.min(44, wp(10.5))

/**
 * The minHeight keeps the top at least 56 high when the odds go from three lines to one.
 */
const styles = StyleSheet.create({
  place: {flex: 1},
  faded: {opacity: 0.65},
  card: {
    backgroundColor: Colors.barelyBlue,
    borderColor: Colors.barelyBlue,
    borderRadius: 12,
    borderWidth: 2,
    gap: 4,
    padding: 8,
  },
  chosen: {borderColor: Colors.textBlue},
  top: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 56,
  },
  name: {...text.label, textAlign: 'center'},
})
