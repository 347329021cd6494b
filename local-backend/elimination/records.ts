/*
 * Turns the game's state into the records that the GraphQL answers and the published events carry.
 * The functions only read the game and build new objects. The ids of questions, choices, entries
 * and answers are derived from the contest id, the round number, the side and the user id, and are
 * stored nowhere, so the same state gives the same ids each time. What a client sends back is
 * matched by building the ids again, so their form has to stay the same while a game runs.
 */
import {GROUP_ID} from '../configuration/document'
import {
  type EliminationGame,
  type Entry,
  picksOf,
  type Round,
  SIDES,
  type Side,
  topScore,
} from './game'

/** What the app reads, in the form in which it asks for it. */

export const questionId = ({contestId}: EliminationGame, round: number) =>
  `${contestId}-flip-${round}`
/**
 * For heads in round 1 of contest-mirell this gives contest-mirell-flip-1-heads.
 */
export const choiceId = (game: EliminationGame, round: number, side: Side) =>
  `${questionId(game, round)}-${side}`

export function roundOfQuestion(game: EliminationGame, id: string): number {
  // The id is compared with those of the rounds that exist and not taken apart. Rounds start at 1,
  // so 0 can stand for an unknown question, and pick refuses it.
  return (
    game.rounds.find(round => questionId(game, round.number) === id)?.number ??
    0
  )
}

const scoringOf = (isRight: boolean) => ({
  result: isRight ? 'correct' : 'incorrect',
  score: isRight ? 1 : 0,
  maxPossibleScore: 1,
  maxFutureGain: 0,
  maxFutureLoss: 0,
})

export function contestRecord(game: EliminationGame, origin: string) {
  const {prizeCents, startsAt, hostStartsAt} = game
  // Rounds are resolved one after the other, so the number of resolved ones is also the number of
  // the last. Before the first is decided it is 0, and both the top score and the last pass are
  // given as null.
  const decided = game.rounds.filter(({status}) => status === 'resolved').length
  return {
    _id: game.contestId,
    type: 'progressiveElimination',
    status: game.status,
    title: 'Mirell Live',
    description: 'Heads or tails, until one is left',
    entriesCount: game.entries.size,
    scheduled: startsAt.toISOString(),
    prize: {prizeType: 'jackpot', prizeAmount: prizeCents},
    waitingRoom: {
      enabled: game.isWaitingRoomOpen,
      startTime: startsAt.toISOString(),
    },
    extendedFields: {
      hostStartTime: hostStartsAt?.toISOString() ?? null,
      headerImage: `${origin}/elimination/header.svg`,
      streamName: game.isWaitingRoomOpen ? 'mirell-live' : null,
      accountId: game.isWaitingRoomOpen ? 'studio-1' : null,
      displayEndOfGameMessaging: game.isEndShown,
    },
    currentTopScore: decided ? topScore(game) : null,
    previousTopScore: game.previousTopScore ?? null,
    lastCompletedPass: decided ? String(decided) : null,
  }
}

export function questionRecord(game: EliminationGame, round: Round) {
  return {
    _id: questionId(game, round.number),
    contestId: game.contestId,
    type: 'headsOrTails',
    status: round.status,
    title: `Flip ${round.number}`,
    choiceIds: SIDES.map(side => choiceId(game, round.number, side)),
    lockBehavior: {
      type: 'time',
      details: {
        answerSeconds: round.answerSeconds,
        lockTime: round.locksAt.toISOString(),
      },
    },
    questionGrouping: {identifier: String(round.number)},
    audit: {createdDate: round.createdAt.toISOString()},
  }
}

/**
 * Scoring stays null until the coin has fallen; then one side is correct and the other incorrect.
 */
export const choiceRecords = (game: EliminationGame, round: Round) =>
  SIDES.map(side => ({
    _id: choiceId(game, round.number, side),
    type: 'static',
    title: side === 'heads' ? 'Heads' : 'Tails',
    answerDetails: {
      value: side,
      scoring: round.result
        ? {result: round.result === side ? 'correct' : 'incorrect'}
        : null,
    },
  }))

/**
 * The user id makes it unique within a contest, as the entries are kept by user id and a player
 * has one.
 */
const entryId = ({contestId}: EliminationGame, {userId}: Entry) =>
  `${contestId}-entry-${userId}`

/**
 * The status is not stored but follows from the picks: an entry is reserved until its first pick
 * and open from then on. Whether the player is still in is told apart from that by
 * entryStillAlive.
 */
export const entryRecord = (game: EliminationGame, entry: Entry) => ({
  _id: entryId(game, entry),
  contestId: game.contestId,
  entryStatus: entry.picks.size > 0 ? 'open' : 'reserved',
  type: 'free',
  entryStillAlive: entry.isAlive,
})

export const answerRecords = (game: EliminationGame, entry: Entry) =>
  [...entry.picks].map(([number, side]) => {
    // Picks are kept by round number, from 1, and rounds by index, from 0. The result is undefined
    // while the round is undecided, which leaves the scoring null.
    const result = game.rounds[number - 1]?.result
    const id = `${entryId(game, entry)}-answer-${number}`
    return {
      _id: id,
      userId: entry.userId,
      contestId: game.contestId,
      entryId: entryId(game, entry),
      questionId: questionId(game, number),
      selection: {choiceId: choiceId(game, number, side)},
      scoring: result ? {...scoringOf(result === side), answerId: id} : null,
    }
  })

/** The players at one score, the first of them by name. */
export function leaderboardRecord(
  game: EliminationGame,
  {score, count, origin}: {score: number; count: number; origin: string},
) {
  // Players who are out are in their group as well, since only the score is compared. The group
  // keeps the order in which the entries were added.
  const group = [...game.entries.values()].filter(it => it.score === score)
  return {
    count: group.length,
    winnings: group.length ? Math.floor(game.prizeCents / group.length) : 0,
    users: group.slice(0, count).map(({userId, username}) => ({
      _id: userId,
      username,
      profileImage: `${origin}/elimination/players/${username}.svg`,
    })),
  }
}

export const lobbyTileRecord = (game: EliminationGame) => ({
  scheduled: game.startsAt.toISOString(),
  status: game.status,
  prizeAmount: game.prizeCents,
  waitingRoom: {
    startTime: game.startsAt.toISOString(),
    enabled: game.isWaitingRoomOpen,
  },
})

export const entryCounts = (game: EliminationGame) => ({
  entriesCountByGroup: {[GROUP_ID]: game.entries.size},
})

/**
 * Both sides are listed even at 0. With heads from a player and two rivals and tails from two
 * others, the values for that round are 3 and 2.
 */
export function choiceCounts(game: EliminationGame, round: number) {
  const picks = picksOf(game, round)
  return {
    questionId: questionId(game, round),
    entryChoiceCount: Object.fromEntries(
      SIDES.map(side => [choiceId(game, round, side), picks[side]]),
    ),
  }
}
