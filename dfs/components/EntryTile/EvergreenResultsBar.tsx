/*
 * Draws a row of player pictures with the entry's overall indicator at its end. Each pick's own
 * indicator selects the mark on its picture, while the entry's indicator can change the colour of
 * that mark. Picks arrive already reduced to a player, a team and an indicator, so this code
 * doesn't look at the questions behind them.
 */
import {PlayerImage} from '@dfs/components/PlayerImage/PlayerImage'
import {EntryIndicator} from '@dfs/enums/entries'
import {Canceled, Correct, Incorrect, Tied} from '@dfs/icons/results'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {View} from 'react-native'
import {Indicator} from './Indicator'
import type {PickMark} from './pickMarks'
import {styles} from './styles'

const PICTURE_WIDTH = scaledWidth(22)

const {REDEMPTION_WIN, RESCUE, SECONDARY_TEXT, SUCCESS} = COLORS

/** A small picture for each pick, marked once its result is known. */
export function EvergreenResultsBar({
  selections,
  indicator,
}: {
  selections: readonly PickMark[]
  indicator?: EntryIndicator
}) {
  return (
    <View style={styles.results}>
      <View style={styles.picks}>
        {selections.map((pick, index) => (
          <Pick
            // biome-ignore lint/suspicious/noArrayIndexKey: an entry's picks never change places
            key={index}
            pick={pick}
            isRedeemed={indicator === EntryIndicator.redemptionWin}
          />
        ))}
      </View>
      <Indicator indicator={indicator} />
    </View>
  )
}

/**
 * Player and team may both be missing; the picture then gets undefined values and a fallback tint.
 */
function Pick({pick, isRedeemed}: {pick: PickMark; isRedeemed: boolean}) {
  const {player, team, indicator} = pick
  // Computed once because it decides two things together: the style of the marked picture and
  // whether the mark's own box exists.
  const mark = markFor(indicator, isRedeemed)
  return (
    <View style={styles.pick}>
      <View style={!!mark && styles.markedPicture}>
        <PlayerImage
          forEntryTile
          width={PICTURE_WIDTH}
          aspectRatio={1}
          image={player?.image}
          jerseyNumber={player?.jerseyNumber}
          league={team?.league}
          color={team?.color}
          secondaryColor={team?.secondaryColor}
          accentColor={team?.accentColor}
          fallbackTintColor={SECONDARY_TEXT}
        />
      </View>
      {mark && <View style={styles.mark}>{mark}</View>}
    </View>
  )
}

/**
 * With no case for an indicator, as for an open pick, this returns undefined and the picture stays
 * unmarked. A lost pick takes the redemption colour when the whole entry was won by redemption.
 */
function markFor(indicator: EntryIndicator | undefined, isRedeemed: boolean) {
  switch (indicator) {
    case EntryIndicator.win:
      return <Correct width={scaledWidth(20)} color={SUCCESS} />
    case EntryIndicator.lose:
      return (
        <Incorrect
          width={scaledWidth(18.33)}
          color={isRedeemed ? REDEMPTION_WIN : SECONDARY_TEXT}
        />
      )
    case EntryIndicator.tied:
      return <Tied width={scaledWidth(16)} color={SECONDARY_TEXT} />
    // Shares its icon with a canceled pick, so the colour alone tells the two apart.
    case EntryIndicator.rescueWin:
      return <Canceled width={scaledWidth(18)} color={RESCUE} />
    case EntryIndicator.canceled:
      return <Canceled width={scaledWidth(18)} color={SECONDARY_TEXT} />
  }
}
