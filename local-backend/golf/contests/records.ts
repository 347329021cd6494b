/*
 * Turns contests, questions and their choices into the plain records that are sent out.
 * contestRecord takes in the game record, the prizes of the royales tied to the contest and the
 * state of each betting list; questionRecord nests its choices in the same way. Nothing is stored
 * here: statuses are worked out for the `now` that is passed in, so a record holds for that moment
 * only.
 */
import type {GolfWorld} from '../golfWorld'
import type {Prize} from '../leagues/group'
import {type Golfer, golferRecord} from '../season/golfers'
import {ROUNDS} from '../season/tournaments'
import {
  bettingState,
  type Contest,
  currentRound,
  LEAGUE_BALANCE,
  ROYALE_BALANCE,
} from './contest'
import {type Choice, type Question, statusOf} from './question'

/**
 * Live questions carry the label "live", which is not listed, so an open one never makes a section
 * active.
 */
const LABELS = [
  'fullTournamentWinner',
  'singleRoundWinner',
  'fullTournamentMatchups',
  'singleRoundMatchups',
  'fullTournamentProps',
  'singleRoundProps',
]

/**
 * The day is taken in UTC, so a start late in the evening local time can fall on the next date. No
 * date gives undefined.
 */
const dayOf = (date?: Date) => date?.toISOString().slice(0, 10)

export function gameRecord(contest: Contest) {
  const {id, tournament, starts, roundsDone, status} = contest
  // The field currentRound is left out altogether before the contest is active, not sent as null.
  const isRunning = status === 'active' || status === 'closed'
  return {
    _id: `${id}-game`,
    name: tournament.name,
    extendedFields: {
      start_date: dayOf(starts[0]),
      end_date: dayOf(starts.at(-1)),
      isIncluded: true,
      isCompleted: roundsDone === ROUNDS,
      isFeatured: !!tournament.isFeatured,
      isPlayoff: !!tournament.isPlayoff,
      isMajor: !!tournament.isMajor,
      ...(isRunning && {currentRound: currentRound(contest)}),
    },
  }
}

/** Which lists take bets, and until when. */
function sectionInfo(contest: Contest, now: Date) {
  const questions = [...contest.questions.values()]
  const sections = LABELS.map(label => {
    // Takes the first open question in the order they were added, and its lock time stands for the
    // whole list. Questions of earlier rounds stay in the map but are no longer available, so the
    // search passes over them.
    const open = questions.find(
      question =>
        question.label === label &&
        statusOf(question, contest, now) === 'available',
    )
    return [
      label,
      open
        ? {status: 'active', scheduled: open.lockTime.toISOString()}
        : // A date that is only left out would stay: the app merges what it gets.
          {status: 'inactive', scheduled: null},
    ]
  })
  return Object.fromEntries(sections)
}

const prizeRecord = (groupId: string, {label, picture}: Prize) => ({
  groupId,
  giveaway: {
    description: label,
    options: {rewards: [{path: picture, description: label}]},
  },
})

const royalesOf = ({groups}: GolfWorld, contestId: string) =>
  [...groups.values()].filter(({royale}) => royale?.contestId === contestId)

export function contestRecord(golf: GolfWorld, contest: Contest, now: Date) {
  const {id, number, status, tournament, starts, passes} = contest
  // The check for a royale repeats what royalesOf has filtered, because the filter does not narrow
  // the type for TypeScript.
  const prizes = royalesOf(golf, id).flatMap(group =>
    group.royale ? prizeRecord(group.id, group.royale.prize) : [],
  )
  // Before the first pass the count is 0, which becomes undefined so that JSON drops both pass
  // fields. The version starts at 1 and rises with each pass.
  const lastPass = passes.length || undefined
  const game = gameRecord(contest)
  return {
    _id: id,
    status,
    title: tournament.name,
    priority: number,
    version: passes.length + 1,
    description: `Bet on the ${tournament.name} with virtual money.`,
    type: 'wagering',
    labels: ['golf'],
    scheduled: starts[0]?.toISOString(),
    league: 'pga',
    restrictions: null,
    questionIds: [...contest.questions.keys()],
    games: [game],
    gameIds: [game._id],
    prizes,
    leaderboardTypes: ['entryList'],
    extendedFields: {
      bettingState: bettingState(contest),
      lobbyInfo:
        bettingState(contest) === 'preLiveBetting'
          ? `**${tournament.name}**\nPick a golfer, a matchup or a prop.`
          : '',
      sectionInfo: sectionInfo(contest, now),
      roundIndex: currentRound(contest),
      totalRounds: ROUNDS,
    },
    contestData: {
      defaultBalance: LEAGUE_BALANCE,
      tarnelLiveDefaultBalance: ROYALE_BALANCE,
    },
    lastCompletedPass: lastPass,
    lastScoreboardPass: lastPass,
  }
}

function choiceRecord(
  golfers: Map<string, Golfer>,
  question: Question,
  {id, title, odds, golferId, range, result}: Choice,
) {
  // Choices by range or by moment have no golfer, so their list of players is empty. The answer
  // details appear only once the choice has a result.
  const golfer = golfers.get(golferId ?? '')
  return {
    _id: id,
    questionId: question.id,
    title,
    type: golferId ? 'player' : 'range',
    extendedFields: {},
    choiceData: {
      odds,
      playerId: golferId,
      players: golfer ? [golferRecord(golfer)] : [],
      range,
    },
    answerDetails: result && {value: result, scoring: null},
  }
}

export function questionRecord(
  golfers: Map<string, Golfer>,
  contest: Contest,
  question: Question,
  now: Date,
) {
  // A question on the whole tournament has no round, so its roundIndex is missing from the JSON.
  // The test relies on that to pick out the questions of one round.
  const {id, title, shortTitle, type, label, round, choices} = question
  return {
    _id: id,
    contestId: contest.id,
    title,
    status: statusOf(question, contest, now),
    type,
    labels: [label],
    lockBehavior: {
      type: 'time',
      details: {
        lockTime: question.lockTime.toISOString(),
        answerSeconds: question.answerSeconds,
      },
    },
    choiceIds: choices.map(choice => choice.id),
    choices: choices.map(choice => choiceRecord(golfers, question, choice)),
    extendedFields: {
      shortQuestionTitle: shortTitle,
      roundIndex: round,
      image: {path: '/questions/greyGolf.png'},
    },
  }
}
