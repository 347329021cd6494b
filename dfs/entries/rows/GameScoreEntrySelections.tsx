/*
 * Lists the game score picks of an entry, one row per question, with the two teams at the sides
 * and the predicted score between them. The view decides what a row tells: the owner sees the
 * running score, a caption and the clock, while someone else's entry shows the scoring text
 * instead. The order from sortGameTeams is used for both jerseys and scores, so each number stands
 * on the side of its team.
 */
import {sortGameTeams} from '@dfs/contests/sortGameTeams'
import {EntryIndicator, EntryViewTypes} from '@dfs/enums/entries'
import type {GameScoreSelection} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {themedStyles} from '../entryStyles'
import {TeamJerseyAndName} from './TeamJerseyAndName'

const JERSEY = {width: scaledWidth(55), height: scaledWidth(63)}

/** The predicted scores of a free entry beside how the games go. */
export function GameScoreEntrySelections({
  selections = [],
  view = EntryViewTypes.SELF,
}: {
  selections?: readonly GameScoreSelection[]
  view?: EntryViewTypes
}) {
  return selections.map(selection => (
    <GameScoreRow
      key={selection.questionId}
      selection={selection}
      isSelf={view === EntryViewTypes.SELF}
    />
  ))
}

/**
 * The inner selection is the predicted scores by team id, whereas scoreboard holds the scores to
 * compare them with. Both go through scoreIn.
 */
function GameScoreRow({
  selection: {game, selection, scoreboard, scoring, clock, indicator},
  isSelf,
}: {
  selection: GameScoreSelection
  isSelf: boolean
}) {
  const i18nService = useI18nService()
  if (!game) return null
  const teams = sortGameTeams(game)
  const [first, second] = teams
  // Scores are looked up by team id, not by position. With teams a and b, {a: 2, b: 0} gives "2 -
  // 0", since ?? keeps a zero; with no scores at all each side shows a dash.
  const scoreIn = (scores?: Record<string, unknown>) =>
    teams.map(({_id}) => scores?.[_id] ?? '–').join(' - ')

  // The order of the checks matters. Cancellation comes first, so a canceled question says so
  // whether or not its game has a status; next, a game without a status shows its scheduled time;
  // only then is there a score or result to show.
  const state = () => {
    if (indicator === EntryIndicator.canceled) {
      return (
        <View style={[themedStyles.badge, themedStyles.canceled]}>
          <Text style={themedStyles.badgeText}>
            {i18nService.t('entries.pickEm.canceledQuestion')}
          </Text>
        </View>
      )
    }
    if (!game.scoreboard?.status) {
      return (
        <Text style={themedStyles.infoText}>
          {i18nService.t('entries.pickEm.scheduled', {date: game.scheduled})}
        </Text>
      )
    }
    return isSelf ? (
      <Text style={themedStyles.infoText}>{scoreIn(scoreboard)}</Text>
    ) : (
      <Text style={[themedStyles.infoText, themedStyles.secondaryText]}>
        {i18nService.tSSR(scoring)}
      </Text>
    )
  }

  return (
    <View style={themedStyles.game}>
      <View style={themedStyles.gameTeam}>
        {first && <TeamJerseyAndName team={first} imageStyle={JERSEY} />}
      </View>
      <View style={themedStyles.gameMiddle}>
        <Text
          style={[
            themedStyles.gameScore,
            isSelf ? themedStyles.accent : themedStyles.secondaryText,
          ]}
        >
          {scoreIn(selection)}
        </Text>
        {isSelf && (
          <Text style={themedStyles.caption}>
            {i18nService.t('entries.pickEm.myPicks')}
          </Text>
        )}
        <View style={themedStyles.gameStrip}>{state()}</View>
      </View>
      <View style={themedStyles.gameTeam}>
        {second && <TeamJerseyAndName team={second} imageStyle={JERSEY} />}
      </View>
      {isSelf && clock && <ClockFlag text={i18nService.tSSR(clock)} />}
    </View>
  )
}

/**
 * The path runs from (0, 0) to (42, 0) to (42, 41), a right triangle that fills the upper right
 * half of its box.
 */
const ClockFlag = ({text}: {text: string}) => (
  <View style={themedStyles.flag}>
    <Svg width={scaledWidth(42)} height={scaledWidth(41)} viewBox="0 0 42 41">
      <Path d="M0 0h42v41z" fill={COLORS.BRAND_PRIMARY} />
    </Svg>
    <Text style={themedStyles.clock}>{text}</Text>
  </View>
)
