/*
 * Shapes a contest's line questions for screens that show one over/under line per question.
 * `evergreenRecord` filters the questions once, then uses that list twice: flat, through
 * `longRunningRecord`, and nested by tab and player, through `playerSection` and `questionRecord`.
 * Grouping, titles and filters are shared with the multi-line record, so a change to those helpers
 * affects both forms.
 */
import {
  gameInfo,
  leagueIcon,
  periodKey,
  playerImage,
  playerName,
  statKey,
  text,
  timeInfo,
} from '../season/serverText'
import type {Contest} from './contests'
import {
  gameFilters,
  groupsOf,
  lineQuestionsOf,
  searchTerms,
  tabTitle,
  wheelsData,
} from './multiLineRecord'
import {longRunningRecord} from './questionRecords'
import type {LineQuestion} from './questions'

/**
 * Shows only the primary line; alternative lines are left out of this form. Each choice repeats
 * the player's name as its question title.
 */
function questionRecord({
  id,
  athlete,
  league,
  statistic,
  period,
  lines,
  primaryLine,
  promotion,
}: LineQuestion) {
  // Undefined when the primary index points at no line. The title then has no line value and the
  // choice list is empty, instead of an error.
  const line = lines[primaryLine]
  return {
    _id: id,
    searchTerms: searchTerms(athlete),
    isPromo: !!promotion?.isActive,
    statPopup: null,
    pickSelectionTitle: text('pickSelection.questionTitles.overUnderLine', {
      line: line?.value,
      statText: statKey(league, statistic),
      periodText: periodKey(period),
    }),
    choices: (line?.choices ?? []).map(({id: choiceId, type}) => ({
      _id: choiceId,
      type,
      pickSelectionTitle: text(`pickSelection.choiceTitles.${type}`),
      questionTitle: playerName(athlete),
    })),
  }
}

/**
 * Returns an empty array for an empty group, which the caller's `flatMap` removes.
 */
function playerSection(questions: LineQuestion[]) {
  const [first] = questions
  if (!first) return []
  // The first question speaks for the whole section. Player, game and period agree within a group,
  // but the promotion flag and lock time are also read from it alone, so the order of questions
  // can decide whether the section is marked as a promotion.
  const {athlete, game, period, promotion} = first
  const lockTime = first.lockTime.toISOString()
  return {
    __typename: 'PlayerGroupingSectionType',
    type: 'playerGrouping',
    playerImage: playerImage(athlete),
    title: playerName(athlete),
    gameInfo: gameInfo(athlete, game),
    timeInfo: timeInfo(game),
    promoData: {isPromo: !!promotion?.isActive, lockTime},
    playerId: athlete.id,
    teamId: athlete.team?.id ?? athlete.id,
    gameId: game.id,
    periodClassifier: period,
    lockTime,
    fullQuestions: questions.map(questionRecord),
  }
}

/** The same players and lines, in the form of the older contest screens. */
export function evergreenRecord(
  contest: Contest,
  isWanted: (question: LineQuestion) => boolean,
) {
  const {_id, title, renderType, minEntryFee, minLegs, maxLegs, tabs} = contest
  // Filtering before anything is built keeps the flat list, the sections and the counts in the
  // game filters consistent with each other.
  const questions = lineQuestionsOf(contest).filter(isWanted)
  return {
    _id,
    title,
    renderType,
    minEntryFee,
    minLegs: minLegs.default,
    maxLegs: maxLegs.default,
    minLegsPerPrizeType: minLegs,
    maxLegsPerPrizeType: maxLegs,
    payoutPerLegPerPrizeType: null,
    entryFeePerLegPerPrizeType: null,
    promotionalMaxEntryFee: null,
    productIds: ['pelto'],
    restrictions: [],
    returnToLobbyOnSubmit: false,
    questions: questions.map(longRunningRecord),
    sections: [
      {
        type: 'overUnder',
        leagues: tabs.map(tab => {
          // League and period must both match, which separates NBA full game from NBA first half.
          // A tab without questions stays in the answer with empty filters and sections.
          const own = questions.filter(
            ({league, period}) =>
              league === tab.league && period === tab.period,
          )
          return {
            league: tab.league,
            periodClassifier: tab.period,
            status: tab.status,
            type: 'playerGrouping',
            tabTitle: tabTitle(tab),
            icon: leagueIcon(tab.league),
            gameFilters: gameFilters(own),
            sections: groupsOf(own, ({athlete}) => athlete.id).flatMap(
              playerSection,
            ),
          }
        }),
      },
    ],
    wheelsData: renderType === 'wheels' ? wheelsData() : null,
  }
}
