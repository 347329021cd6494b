/*
 * Holds the state of a heads-or-tails elimination game and the rules by which it changes. The
 * functions alter the game object in place and throw a Refusal with status 400 when a step does
 * not fit the state. Players get an entry from reserve, openRound starts a round and fills in the
 * rivals' picks, pick stores a player's side, and resolveRound gives the points and puts out those
 * who were wrong. Rounds are numbered from 1 and stand in order, so round n is found at index n -
 * 1, and the next one opens only after the last is resolved.
 */
import {Refusal} from '../http/Refusal'

export const SIDES = ['heads', 'tails'] as const
export type Side = (typeof SIDES)[number]

export type Round = {
  number: number
  status: 'available' | 'locked' | 'resolved'
  createdAt: Date
  /**
   * This time is only reported to the players: pick goes by the status and does not look at the
   * clock.
   */
  locksAt: Date
  answerSeconds: number
  /** How the coin has fallen. */
  result?: Side
}

export type Entry = {
  userId: string
  username: string
  isAlive: boolean
  /** Rounds guessed right. */
  score: number
  /** By round number. */
  picks: Map<number, Side>
}

export type EliminationGame = {
  contestId: string
  /** The games before this one; their players may still look at them. */
  earlier: readonly EliminationGame[]
  status: 'upcoming' | 'active' | 'closed'
  startsAt: Date
  hostStartsAt?: Date
  isWaitingRoomOpen: boolean
  isEndShown: boolean
  prizeCents: number
  rounds: Round[]
  /** By user id. */
  entries: Map<string, Entry>
  /** The best score before the last round was decided. */
  previousTopScore?: number
}

const RIVALS = [
  'CoinQueen',
  'flipmaster_77',
  'LuckyLou',
  'HeadsUpHarry',
  'tailspin',
  'NickelNora',
  'TossBoss',
  'penny_lane',
  'FiftyFifty',
  'GoldenGus',
  'edge_lander',
  'MissFortune',
]

/**
 * The first game has the plain id; with one earlier game the number is 1 + 1, which gives
 * contest-mirell-2. Each game needs the full list of those before it, since a contest is looked up
 * in the current game's list and not in the lists nested inside that.
 */
export const makeGame = (
  now: Date,
  earlier: readonly EliminationGame[] = [],
): EliminationGame => ({
  contestId: `contest-mirell${earlier.length ? `-${earlier.length + 1}` : ''}`,
  earlier,
  status: 'upcoming',
  startsAt: new Date(now.getTime() + 2 * 60 * 60 * 1000),
  isWaitingRoomOpen: false,
  isEndShown: false,
  prizeCents: 250_000,
  rounds: [],
  entries: new Map(),
})

const enter = (userId: string, username: string): Entry => ({
  userId,
  username,
  isAlive: true,
  score: 0,
  picks: new Map(),
})

/** However often a player asks, there is one entry. Who comes late only watches. */
export function reserve(
  game: EliminationGame,
  {userId, username}: {userId: string; username: string},
): Entry {
  const present = game.entries.get(userId)
  // The present entry comes back untouched, so asking again during a game loses no picks or
  // points.
  if (present) return present
  const entry = enter(userId, username)
  // Once a round has been opened a new entry starts out of the game, yet it still counts among the
  // entries.
  entry.isAlive = game.rounds.length === 0
  game.entries.set(userId, entry)
  return entry
}

export function addRivals(game: EliminationGame, count: number): void {
  for (let i = 0; i < count; i++) {
    // The names repeat after twelve, with the lap as a suffix from the second time on: rival 0 is
    // CoinQueen, rival 12 is CoinQueen1 and rival 24 is CoinQueen2. Ids start at rival-0 on each
    // call, so a second call replaces those rivals with fresh entries.
    const lap = Math.floor(i / RIVALS.length)
    const username = `${RIVALS[i % RIVALS.length]}${lap || ''}`
    game.entries.set(`rival-${i}`, enter(`rival-${i}`, username))
  }
}

export function openWaitingRoom(game: EliminationGame, hostStartsAt: Date) {
  game.isWaitingRoomOpen = true
  game.startsAt = hostStartsAt
  game.hostStartsAt = hostStartsAt
}

export function startGame(game: EliminationGame): void {
  if (game.status === 'closed') throw refused('This game is over')
  game.status = 'active'
}

/**
 * The prefix has to match the ids that addRivals gives out.
 */
export const isRival = ({userId}: Entry) => userId.startsWith('rival-')

/** Every second rival who is still in takes heads, the others tails. */
export function openRound(
  game: EliminationGame,
  now: Date,
  answerSeconds: number,
): Round {
  const last = game.rounds.at(-1)
  if (last && last.status !== 'resolved') {
    throw refused('The last round is not decided yet')
  }
  const round: Round = {
    number: game.rounds.length + 1,
    status: 'available',
    createdAt: now,
    locksAt: new Date(now.getTime() + answerSeconds * 1000),
    answerSeconds,
  }
  game.rounds.push(round)
  const rivals = [...game.entries.values()].filter(isRival)
  // The index runs over the living rivals only, so they are split anew each round. Of four, the
  // first and third take heads; if heads falls, those two take heads and tails in the next round.
  for (const [i, {picks}] of rivals.filter(it => it.isAlive).entries()) {
    picks.set(round.number, i % 2 === 0 ? 'heads' : 'tails')
  }
  return round
}

/** The first pick stands. */
export function pick(
  game: EliminationGame,
  entry: Entry,
  roundNumber: number,
  side: Side,
): void {
  // A round number of 0, which roundOfQuestion gives for an unknown question, reads index -1. That
  // is undefined, and the pick is refused like one for a locked round.
  const round = game.rounds[roundNumber - 1]
  if (game.status === 'closed' || round?.status !== 'available') {
    throw refused('This round is locked')
  }
  if (!entry.isAlive) throw refused('This entry is out')
  if (!entry.picks.has(roundNumber)) entry.picks.set(roundNumber, side)
}

export function lastRound(
  game: EliminationGame,
  ...statuses: Round['status'][]
): Round {
  const round = game.rounds.at(-1)
  if (!round || !statuses.includes(round.status)) {
    throw refused(`No round is ${statuses.join(' or ')}`)
  }
  return round
}

export const topScore = (game: EliminationGame) =>
  Math.max(0, ...[...game.entries.values()].map(({score}) => score))

/** Who was wrong or silent is out, unless that would leave nobody. */
export function resolveRound(game: EliminationGame, result: Side): Round {
  const round = lastRound(game, 'available', 'locked')
  // This has to come before the points are added, or both top scores would be the same.
  game.previousTopScore = topScore(game)
  round.status = 'resolved'
  round.result = result
  const playing = [...game.entries.values()].filter(({isAlive}) => isAlive)
  const right = playing.filter(({picks}) => picks.get(round.number) === result)
  for (const entry of right) entry.score += 1
  // If nobody was right, nobody gains a point and all who were playing stay in for the next round.
  if (right.length === 0) return round
  for (const entry of playing) entry.isAlive = right.includes(entry)
  return round
}

export function picksOf(game: EliminationGame, round: number) {
  // An entry without a pick for this round gives undefined and counts for neither side.
  const picks = [...game.entries.values()].map(entry => entry.picks.get(round))
  const count = (side: Side) => picks.filter(it => it === side).length
  return {heads: count('heads'), tails: count('tails')}
}

const refused = (message: string) => new Refusal(400, 'elimination.1', message)
