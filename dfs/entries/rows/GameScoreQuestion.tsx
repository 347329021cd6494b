/*
 * Lets the player predict the final score of one game with a stepper for each team. The component
 * keeps no state: selections come in by team id, a press reports the new score through
 * setGameScoreAnswer, and the number changes once the parent passes it back. The question's range
 * bounds both steppers alike. Teams are put in order by sortGameTeams, so jerseys and steppers
 * pair up from the outside in.
 */
import {sortGameTeams} from '@dfs/contests/sortGameTeams'
import {Products} from '@dfs/enums/products'
import {AngleUp} from '@dfs/icons/AngleUp'
import {AngleDown} from '@dfs/icons/interface'
import type {GameScoreContest} from '@dfs/services/clientBackend/documents/freeContests'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {TeamJerseyAndName} from './TeamJerseyAndName'

export type GameScoreQuestionType = GameScoreContest['questions'][number]

/** By team. */
export type GameScores = Readonly<Record<string, number>>

/** One game, whose final score the player predicts. */
export function GameScoreQuestion({
  question: {game, scheduled, range},
  selections,
  setGameScoreAnswer,
}: {
  question: GameScoreQuestionType
  selections: GameScores
  setGameScoreAnswer: (teamId: string, score: number) => void
}) {
  const i18nService = useI18nService()
  const [first, second] = sortGameTeams(game)
  // Without both there is nothing to predict.
  if (!first || !second) return null
  // Called as a plain function and not used as a component. A component defined in here would be a
  // new type on each render, and React would remount the stepper every time. A team without an
  // answer shows 0, but that zero is not reported: the parent first hears of the team when a
  // button is pressed.
  const input = (team: typeof first) => (
    <ScoreInput
      team={team.name}
      value={selections[team._id] ?? 0}
      range={range}
      onChange={score => setGameScoreAnswer(team._id, score)}
    />
  )
  return (
    <View style={styles.question}>
      <View style={styles.date}>
        <Text style={styles.dateText}>
          {i18nService.t('gameScore.date', {date: scheduled})}
        </Text>
      </View>
      <View style={styles.card}>
        <View style={styles.team}>
          <TeamJerseyAndName team={first} />
        </View>
        {input(first)}
        <Text style={styles.versus}>V</Text>
        {input(second)}
        <View style={styles.team}>
          <TeamJerseyAndName team={second} />
        </View>
      </View>
    </View>
  )
}

/**
 * Steps by one within bounds that are both inclusive. With a range of 0 to 10, a value of 9 can
 * still go up to 10, where the upper button is disabled, and at 0 the lower one is. The defaults
 * cover a missing range as well as a single missing bound; without an end the value can rise
 * without limit, as no number reaches infinity. Nothing is clamped here, so a value that comes in
 * outside the range is shown as it is.
 */
function ScoreInput({
  team,
  value,
  range: {start = 0, end = Number.POSITIVE_INFINITY} = {},
  onChange,
}: {
  team: string
  value: number
  range?: {start?: number; end?: number}
  onChange: (value: number) => void
}) {
  const i18nService = useI18nService()
  // Shared by both arrows so that they match in size and colour.
  const icon = {width: scaledWidth(24), color: COLORS.PRIMARY_TEXT}
  return (
    <View style={styles.stepper}>
      <PressableOpacity
        accessibilityLabel={i18nService.t('gameScore.moreFor', {team})}
        hitSlop={6}
        disabled={value >= end}
        onPress={() => onChange(value + 1)}
      >
        <AngleUp {...icon} />
      </PressableOpacity>
      <View style={styles.box}>
        <Text aria-label={`${team}: ${value}`} style={styles.digits}>
          {value}
        </Text>
      </View>
      <PressableOpacity
        accessibilityLabel={i18nService.t('gameScore.lessFor', {team})}
        hitSlop={6}
        disabled={value <= start}
        onPress={() => onChange(value - 1)}
      >
        <AngleDown {...icon} />
      </PressableOpacity>
    </View>
  )
}

/**
 * The date is a tab on the card's upper right edge: it is aligned to the end and rounded only at
 * the top, and the card's own top right corner is square so that the two join without a notch.
 * Change these together. The box has a fixed size, so the steppers keep their place as the digits
 * change.
 */
const {styles} = combineStyles({
  defaultStyles: {
    question: {width: scaledWidth(343), marginBottom: scaledWidth(12)},
    date: {
      alignSelf: 'flex-end',
      paddingVertical: scaledWidth(4),
      paddingHorizontal: scaledWidth(8),
      borderTopLeftRadius: scaledWidth(3),
      borderTopRightRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_BORDER,
    },
    dateText: {...Typography.LABEL, color: COLORS.PRIMARY_TEXT},
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: scaledWidth(8),
      borderRadius: scaledWidth(3),
      borderTopRightRadius: 0,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    team: {width: scaledWidth(96)},
    stepper: {alignItems: 'center', gap: scaledWidth(10)},
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scaledWidth(45),
      height: scaledWidth(45),
      borderWidth: 1,
      borderColor: COLORS.BASE_BORDER,
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    digits: Typography.TITLE,
    versus: {...Typography.BODY, color: COLORS.PRIMARY_TEXT},
  },
  appStyles: {
    [Products.ostrel]: {
      digits: {color: COLORS.TERTIARY_TEXT},
      dateText: {color: COLORS.TERTIARY_TEXT},
      versus: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
