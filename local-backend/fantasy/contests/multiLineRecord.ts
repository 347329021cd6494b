/*
 * Turns a contest's line questions into the compact, short-keyed record of the multi-line screens.
 * `multiLineRecord` filters by status, splits the questions over the contest's tabs, groups them
 * with `sortedGroups` and hands each group to `playerGroup`, which builds its rows with
 * `questionRow`. Wheel contests take the same path but gain an extra choice title and a payout
 * table. Several helpers are exported because the evergreen record and the routes reuse them.
 */
import groupBy from 'lodash/groupBy'
import type {Athlete, Game} from '../season/season'
import {
  compact,
  gameInfo,
  gameTitle,
  leagueIcon,
  playerImage,
  playerName,
  statKey,
  text,
  timeInfo,
} from '../season/serverText'
import type {Contest, LeagueTab} from './contests'
import type {LineQuestion, QuestionStatus} from './questions'
import {MAXIMUM_MULTIPLIER, odds, WHEEL} from './wheel'

/**
 * Other kinds of question are dropped, so a squad or free contest gives an empty list rather than
 * an error. Map order is kept.
 */
export const lineQuestionsOf = ({questions}: Contest): LineQuestion[] =>
  [...questions.values()].filter(question => question.kind === 'line')

/**
 * Athletes without a team are found by name only.
 */
export const searchTerms = ({firstName, lastName, team}: Athlete) => [
  `${firstName} ${lastName}`,
  ...(team ? [team.name, team.abbreviation] : []),
]

const CHOICES = 'pickSelection.choiceTitles.multiLine'

/** The compact row of one question. */
export function questionRow(question: LineQuestion, isWheel = false) {
  // The routes also call this directly for a single question, so a row must not depend on its
  // group.
  const {id, lines, primaryLine, statistic, league, period, promotion} =
    question
  // Any period other than the full game counts as timed, including a first round, and needs both
  // the timed title and a period text.
  const isTimed = period !== 'fullGame'
  // `pci` is an index into `c`, so the lines must stay in stored order. Each choice is a
  // positional triple of id, type and multiplier; reordering it changes what a reader gets.
  return {
    _id: id,
    qT: compact(
      text(`pickSelection.questionTitles.playerLine${isTimed ? 'Timed' : ''}`, {
        line: lines[primaryLine]?.value,
        statText: statKey(league, statistic),
        ...(isTimed && {
          periodText: `pickSelection.periodClassifiers.playerBoxTitles.${period}`,
        }),
      }),
    ),
    c: lines.map(({value, choices}) => ({
      l: value,
      c: choices.map(choice => [choice.id, choice.type, choice.multiplier]),
    })),
    pci: primaryLine,
    // Every wheel pays the same, whatever is picked.
    ...(isWheel && {cT: compact(text(`${CHOICES}.wheels`))}),
    isPromo: !!promotion?.isActive,
    searchTerms: searchTerms(question.athlete),
  }
}

/** One player in one game, with everything that can be picked of them. */
function playerGroup(questions: LineQuestion[], isWheel: boolean) {
  // `groupBy` creates a group only when it has an item, so the error below guards against a new
  // caller passing an empty list.
  const [first] = questions
  if (!first) throw new Error('A group needs a question')
  const {athlete, game, period, promotion, lockTime} = first
  // Promoted questions each form their own group, so the first question's flag holds for the
  // entire group.
  const isPromo = !!promotion?.isActive
  return {
    qgI: first.groupId,
    gameId: game.id,
    playerId: athlete.id,
    teamId: athlete.team?.id ?? athlete.id,
    periodClassifier: period,
    lockTime: lockTime.toISOString(),
    numQuestions: questions.length,
    searchTerms: searchTerms(athlete),
    promoData: {
      isPromo,
      ...(isPromo && {type: promotion.type, lockTime: lockTime.toISOString()}),
    },
    playerImage: playerImage(athlete),
    title: compact(playerName(athlete)),
    gameInfo: compact(gameInfo(athlete, game)),
    timeInfo: compact(timeInfo(game)),
    q: questions.map(question => questionRow(question, isWheel)),
  }
}

/**
 * Groups come out in the order their keys first appear, except that JavaScript objects list
 * integer-like keys first, in ascending order.
 */
export const groupsOf = <Item>(items: Item[], keyOf: (item: Item) => string) =>
  Object.values(groupBy(items, keyOf))

/** A promotion stands by itself, before everything else. */
function sortedGroups(questions: LineQuestion[]): LineQuestion[][] {
  // A promoted question is taken out of its player's ordinary group, so the player can appear
  // twice. With three questions, one of them promoted, the result is a group of one at the front
  // and a group of two further on.
  const isPromoted = ({promotion}: LineQuestion) => !!promotion?.isActive
  return [
    ...groupsOf(questions.filter(isPromoted), ({id}) => id),
    ...groupsOf(
      questions.filter(question => !isPromoted(question)),
      ({athlete}) => athlete.id,
    ),
  ]
}

/**
 * Timed tabs have a text key of their own, such as `nba-firstHalf`, while full-game tabs share one
 * key and pass the league as a parameter.
 */
export const tabTitle = ({league, period}: LeagueTab) =>
  period !== 'fullGame'
    ? text(`pickSelection.leagueLabel.${league}-${period}`)
    : text('pickSelection.leagueLabel.default', {league})

/**
 * One filter per game. `numQuestions` counts only the questions passed in, so callers narrow the
 * list to a tab first. The structural parameter type accepts any question that has a game, a group
 * id and a lock time.
 */
export function gameFilters(
  questions: {game: Game; groupId: string; lockTime: Date}[],
) {
  return groupsOf(questions, ({game}) => game.id).flatMap(ofGame => {
    const [first] = ofGame
    if (!first) return []
    return {
      gameId: first.game.id,
      title: gameTitle(first.game),
      fullTitle: gameTitle(first.game),
      numQuestions: ofGame.length,
      qgI: first.groupId,
      lockTime: first.lockTime.toISOString(),
    }
  })
}

/**
 * Each row pairs a multiplier with its number of draws out of 10,000 outcomes, so 250 draws would
 * read as 250 in 10,000.
 */
export const wheelsData = () => ({
  layout: WHEEL,
  maxMultiplier: MAXIMUM_MULTIPLIER,
  payoutTable: {
    header: [
      text('wheels.payoutTable.twoOfTwoCorrect'),
      text('wheels.payoutTable.frequencyHeader'),
    ],
    rows: odds.map(({multiplier, draws}) => [
      text('wheels.payoutTable.multiplier', {multiplier}),
      text('wheels.payoutTable.frequency', {
        prizeFrequency: draws,
        totalOutcomes: 10_000,
      }),
    ]),
  },
})

/**
 * The status filter runs before grouping, so the counts and game filters cover only matching
 * questions. Tabs are listed even when nothing matches.
 */
export function multiLineRecord(contest: Contest, status: QuestionStatus) {
  const questions = lineQuestionsOf(contest).filter(
    question => question.status === status,
  )
  return {
    _id: contest._id,
    title: contest.title,
    type: contest.type,
    renderType: contest.renderType,
    activeSection: 0,
    contestData: {
      minEntryFee: contest.minEntryFee,
      minLegsPerPrizeType: contest.minLegs,
      maxLegsPerPrizeType: contest.maxLegs,
      wheelsConfig: {
        minimumChoiceProbability: 0.451,
        maximumChoiceProbability: 0.56251,
      },
    },
    wheelsData: contest.renderType === 'wheels' ? wheelsData() : null,
    sections: contest.tabs.map(tab => {
      const own = questions.filter(
        ({league, period}) => league === tab.league && period === tab.period,
      )
      return {
        id: `${contest._id}-${tab.league}-${tab.period}`,
        league: tab.league,
        periodClassifier: tab.period,
        status: tab.status,
        title: tabTitle(tab),
        icon: leagueIcon(tab.league),
        gameFilters: gameFilters(own),
        qG: sortedGroups(own).map(group =>
          playerGroup(group, contest.renderType === 'wheels'),
        ),
      }
    }),
  }
}
