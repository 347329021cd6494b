/*
 * Maps stored questions to the longer records that lists and pick screens use, with one function
 * per shape. `longRunningRecord` accepts every kind and branches on `kind`; the others take a
 * single kind. Dates become ISO strings, and visible titles mostly go through the text helpers as
 * keys with parameters. Scoring is worked out on each call from the stored result, so a record
 * reflects the question at that moment.
 */
import type {Team} from '../season/season'
import {
  gameInfo,
  gameRecord,
  gameTitle,
  picture,
  playerImage,
  playerName,
  statKey,
  text,
  timeInfo,
} from '../season/serverText'
import type {
  LineQuestion,
  PromptQuestion,
  Question,
  ScoreQuestion,
  SquadQuestion,
} from './questions'

/**
 * All kinds of question carry a lock time, so this works for any of them; squad and prompt records
 * use it.
 */
const lockBehavior = ({lockTime}: Question) => ({
  type: 'lockWithGrouping',
  details: {lockTime: lockTime.toISOString()},
})

/** A question as the administrators' lists of running ones show it. */
export function longRunningRecord(question: Question) {
  const {id, contestId, league, status, trackingStatus} = question
  const common = {_id: id, contestId, league, status, trackingStatus}
  // Score and prompt questions have no athlete or statistic, so they end here with just the common
  // fields.
  if (question.kind !== 'line' && question.kind !== 'squad') return common
  const {athlete, game, statistic, result} = question
  const shared = {
    ...common,
    statistic,
    game: gameRecord(game),
    playerImage: playerImage(athlete),
    liveStatValue: result ?? 0,
  }
  if (question.kind === 'squad') {
    return {
      ...shared,
      __typename: 'SquadQuestion',
      renderType: 'squad',
      gameInfo: gameTitle(game),
      title: playerName(athlete),
      statText: text(statKey(league, statistic)),
    }
  }
  // Only the primary line is shown and scored. If the index matches none, the line is undefined
  // and there are no choices.
  const line = question.lines[question.primaryLine]
  return {
    ...shared,
    __typename: 'OverUnderQuestionType',
    renderType: 'overUnder',
    periodClassifier: question.period,
    line: line?.value,
    pickSelectionTitle: playerName(athlete),
    pickSelectionSubTitle: text('pickSelection.questionTitles.playerLine', {
      line: line?.value,
      statText: statKey(league, statistic),
    }),
    player: {
      _id: athlete.id,
      firstName: athlete.firstName,
      lastName: athlete.lastName,
    },
    choices: (line?.choices ?? []).map(choice => ({
      _id: choice.id,
      type: choice.type,
      liveStatValue: result ?? 0,
      scoringResult: scoringOf(question, choice.type),
      liveStatTitle: text('pickSelection.questionTitles.verification', {
        liveStatValue: result ?? 0,
        statText: statKey(league, statistic),
      }),
    })),
  }
}

/** The same for a contest of lines, which come in one short form. */
export function verificationRecord(question: LineQuestion) {
  // The title uses the primary line alone, but `numChoices` counts across all lines: three lines
  // with two choices each give 6.
  const {athlete, game, lines, primaryLine, league, statistic} = question
  return {
    _id: question.id,
    lockTime: question.lockTime.toISOString(),
    gameId: game.id,
    playerId: athlete.id,
    status: question.status,
    trackingStatus: question.trackingStatus,
    playerImage: playerImage(athlete),
    playerName: playerName(athlete),
    gameInfo: gameInfo(athlete, game),
    timeInfo: timeInfo(game),
    questionTitle: text('pickSelection.questionTitles.playerLine', {
      line: lines[primaryLine]?.value,
      statText: statKey(league, statistic),
    }),
    numChoices: lines.flatMap(({choices}) => choices).length,
  }
}

/**
 * Compares "went above the line" with "picked over". With a line of 27.5 and a result of 30, over
 * is correct and under incorrect; a result of 25 swaps them. Any type other than `over` is scored
 * as under.
 */
function scoringOf({lines, primaryLine, result}: LineQuestion, type: string) {
  const line = lines[primaryLine]?.value ?? 0
  // Tests for undefined and not for falsiness, because 0 is a real result and must be scored. The
  // displayed live value is 0 in both cases, so this outcome is what tells them apart.
  if (result === undefined) return 'none'
  return result > line === (type === 'over') ? 'correct' : 'incorrect'
}

/**
 * Uses the squad text keys throughout, which is why the key prefix is passed on to `gameInfo` and
 * `timeInfo`. The projection appears as the season average below the picture.
 */
export function squadQuestionRecord(question: SquadQuestion) {
  const {athlete, game, statistic, league} = question
  const group = 'squad.pickSelection'
  const title = text(`${group}.questionTitles.default`, {
    firstName: athlete.firstName,
    lastName: athlete.lastName,
  })
  // An athlete without a team uses their own id as `teamId`, so the field always has a value. In
  // `searchTerms` the team name is then undefined.
  return {
    _id: question.id,
    contestId: question.contestId,
    statistic,
    league,
    status: question.status,
    productIds: question.productIds,
    searchTerms: [
      `${athlete.firstName} ${athlete.lastName}`,
      athlete.team?.name,
    ],
    playerImage: {
      ...playerImage(athlete),
      bottomText: text('playerStats.seasonAverage', {
        value: question.projection,
        statLabel: statKey(league, statistic, 'unit'),
      }),
    },
    playerId: athlete.id,
    teamId: athlete.team?.id ?? athlete.id,
    gameId: game.id,
    lockTime: question.lockTime.toISOString(),
    title,
    gameInfo: gameInfo(athlete, game, `${group}.gameInfo`),
    timeInfo: timeInfo(game, `${group}.gameInfo`),
    summaryTitle: text(`${group}.pickSummaryTitle`, {
      playerName: athlete.lastName,
    }),
    choice: {_id: question.choiceId},
    // Some stand alone.
    questionGrouping: question.groupId
      ? {identifier: question.groupId, type: 'gameAndTimeFilter'}
      : null,
    lockBehavior: lockBehavior(question),
    sportsbookData: {pairingId: `pairing-${question.id}`},
  }
}

/**
 * Passes an undefined team through unchanged, so a game without a home or away side still gives a
 * record.
 */
export const teamOf = (team: Team | undefined) =>
  team && {
    _id: team.id,
    name: team.name,
    image: picture(`/kits/${team.id}.svg`),
  }

/**
 * The start time is written both on the question and inside its game, from the same value.
 */
export function scoreQuestionRecord(question: ScoreQuestion) {
  const {id, league, game, range} = question
  const scheduled = game.scheduled.toISOString()
  return {
    __typename: 'GameScoreQuestionType',
    _id: id,
    league,
    scheduled,
    range,
    game: {
      league,
      scheduled,
      homeTeam: teamOf(game.home),
      awayTeam: teamOf(game.away),
    },
  }
}

/**
 * Serves both forms of prompt; the fields that don't apply, such as `range` or `choices`, stay
 * undefined.
 */
export function promptQuestionRecord(question: PromptQuestion) {
  const {id, contestId, league, status, choices, range} = question
  const {title, subTitle, summaryTitle, trackingTitle} = question
  // The presence of choices decides the form, not the range. Even an empty list of choices would
  // count as multiple choice.
  const type = choices ? 'genericMultipleChoice' : 'exactStat'
  // Choices keep their plain `id` beside `_id`. Until a result exists each one scores `none`;
  // after that the one whose id equals `result.choiceId` is correct and the rest are incorrect.
  return {
    __typename: choices ? 'GenericMultipleChoiceType' : 'ExactStatType',
    _id: id,
    contestId,
    type,
    renderType: type,
    league,
    status,
    lockBehavior: lockBehavior(question),
    title,
    subTitle,
    summaryTitle,
    trackingTitle,
    range,
    theme: {choiceColor: '#1B4966', fontColor: '#FFFFFF'},
    choices: choices?.map(choice => ({
      ...choice,
      _id: choice.id,
      type: 'text',
      scoringResult:
        question.result === undefined
          ? 'none'
          : question.result.choiceId === choice.id
            ? 'correct'
            : 'incorrect',
    })),
  }
}
