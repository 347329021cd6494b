/*
 * Plays the local golf season up to now and returns the world that results. Contests are made
 * first, then the running leagues that refer to them, and then players bet round by round through
 * the regular entry and wager functions. Finished tournaments are closed, while the current one
 * stops after its first round with bets open on what follows. The golf world and the contests are
 * changed in place at each step, so the order of the calls matters.
 */
import type {AccountsWorld} from '../../accounts/accountsWorld'
import {closeContest, openNext} from '../contests/closeContest'
import type {Contest} from '../contests/contest'
import {resultsOf} from '../contests/decide'
import {type Question, statusOf, type WagerResult} from '../contests/question'
import {finishRound, openLiveQuestion, startRound} from '../contests/rounds'
import type {GolfWorld} from '../golfWorld'
import {makeTrifectas} from '../home/trifecta'
import {isRunning} from '../leagues/group'
import {enterLeagues, enterRoyale, entryFor} from '../wagers/entries'
import {type Entry, scoringOf} from '../wagers/entry'
import {placeWagers, type Selection} from '../wagers/placeWagers'
import {dice, oneOf} from './dice'
import {makeGolfers} from './golfers'
import {addGatheringLeague, addRunningLeagues} from './leagues'
import {CURRENT, HOUR, ROUNDS, roundStarts, TOURNAMENTS} from './tournaments'

const PLAYER = 'player-1'
/**
 * In cents. The lower stake stands twice, so an even draw takes it two times out of three.
 */
const STAKES = [10_000, 10_000, 20_000]

const MOMENTS = [
  'Does the leader hit the fairway at the 12th?',
  'Does anybody reach the green of the 15th in two?',
  'Is there a birdie in the next group?',
  'Does the last putt at the 18th drop?',
]

type Roll = () => number

/**
 * What can be bet on depends on the moment, so callers pass the simulated time of the bet and not
 * the real one.
 */
function openQuestions(contest: Contest, now: Date): Question[] {
  return [...contest.questions.values()].filter(
    question => statusOf(question, contest, now) === 'available',
  )
}

function pick(question: Question, roll: Roll): Selection {
  // Most back one of the favourites.
  const choice = oneOf(question.choices.slice(0, 6), roll)
  return {
    questionId: question.id,
    choiceId: choice.id,
    amountRisked: oneOf(STAKES, roll),
  }
}

/** Whoever has no money left watches. */
function bet(
  golf: GolfWorld,
  contest: Contest,
  entry: Entry,
  selections: Selection[],
  now: Date,
): void {
  // Wagers are placed one at a time because each lowers the balance that the next is checked
  // against. The first that is too dear ends the betting: with 15,000 left, stakes of 20,000 and
  // then 10,000 place nothing. A stake equal to the balance still goes through.
  for (const selection of selections) {
    const {balance} = scoringOf(contest, entry)
    if (balance < selection.amountRisked) return
    placeWagers(golf, contest, entry, [selection], now)
  }
}

function enter(
  golf: GolfWorld,
  contest: Contest,
  userId: string,
  now: Date,
): Entry {
  // enterLeagues refuses a second entry, so one from an earlier round is used again. It also
  // refuses a player without a league, which is why whoever bets here must belong to a running
  // one.
  const known = entryFor(golf, contest.id, userId)
  if (known) return known
  const leagues = [...golf.groups.values()].filter(
    group =>
      isRunning(group) && group.members.some(one => one.userId === userId),
  )
  const groupIds = leagues.map(({id}) => id)
  return enterLeagues(golf, contest, userId, groupIds, [], now)
}

function betOnRound(
  golf: GolfWorld,
  contest: Contest,
  players: string[],
  now: Date,
  roll: Roll,
): void {
  const questions = openQuestions(contest, now)
  const some = (count: number) =>
    Array.from({length: count}, () => pick(oneOf(questions, roll), roll))
  // Everybody places two league bets. Two players out of three also bet once in the first royale
  // of the contest; index 2, 5, 8 and so on are left out, so 18 of 27 take part.
  players.forEach((userId, index) => {
    bet(golf, contest, enter(golf, contest, userId, now), some(2), now)
    if (index % 3 === 2) return
    // The royale must be among the groups by now, or enterRoyale throws.
    const royaleId = `royale-${contest.number}-1`
    const entry =
      entryFor(golf, contest.id, userId, royaleId) ??
      enterRoyale(golf, contest, userId, royaleId)
    bet(golf, contest, entry, some(1), now)
  })
}

/** The development player gets to see every way in which a bet can end. */
function betOnEachResult(golf: GolfWorld, contest: Contest, now: Date): void {
  const wanted: WagerResult[] = ['won', 'lost', 'push', 'canceled']
  // Only the first round will be finished in the current tournament, so bets on later rounds would
  // stay open.
  const questions = openQuestions(contest, now).filter(({round}) => round === 1)
  const selections = wanted.flatMap(result => {
    for (const question of questions) {
      // The results line up with the choices by index. When a question lacks the wanted result,
      // indexOf gives -1, the choice is undefined and the next question is tried. A result that no
      // question offers is left out.
      const choice =
        question.choices[resultsOf(contest, question).indexOf(result)]
      if (choice) {
        return {
          questionId: question.id,
          choiceId: choice.id,
          amountRisked: 10_000,
        }
      }
    }
    return []
  })
  bet(golf, contest, enter(golf, contest, PLAYER, now), selections, now)
}

/**
 * Plays the round that roundsDone points to. Bets are placed two hours before its start and a live
 * question is opened two hours after it, so both times derive from the schedule and not from the
 * clock.
 */
function playRound(
  golf: GolfWorld,
  contest: Contest,
  players: string[],
  roll: Roll,
): void {
  const start = contest.starts[contest.roundsDone]?.getTime() ?? 0
  betOnRound(golf, contest, players, new Date(start - 2 * HOUR), roll)
  startRound(contest)
  const during = new Date(start + 2 * HOUR)
  const moment = openLiveQuestion(contest, during, {
    title: MOMENTS[contest.roundsDone] ?? '',
    answers: ['Yes', 'No'],
    seconds: 60,
  })
  // These ten already have an entry from betOnRound, so enter merely looks it up.
  for (const userId of players.slice(0, 10)) {
    const entry = enter(golf, contest, userId, during)
    bet(golf, contest, entry, [pick(moment, roll)], during)
  }
  finishRound(contest, golf.golfers)
}

/**
 * The season so far, played with the same rules that hold for everybody: five
 * tournaments are scored, one is between its first two rounds, one is next.
 */
export function playSeason(now: Date, accounts: AccountsWorld): GolfWorld {
  // The order counts: the development player is at index 0, which puts them among those who enter
  // the royale and answer the live questions.
  const players = [
    PLAYER,
    ...[...accounts.accounts.keys()].filter(id => id.startsWith('ace-')),
  ]
  const golf: GolfWorld = {
    golfers: makeGolfers(),
    contests: new Map(),
    trifectas: makeTrifectas(now, [...players.slice(0, 13), 'ace-29']),
    groups: new Map(),
    entries: new Map(),
    impressions: {},
    asksForRating: false,
    made: 0,
  }
  // Leagues find tournaments by the order of this map, and ids count from 1: index 5 becomes
  // golf-6.
  TOURNAMENTS.forEach((tournament, index) => {
    const id = `golf-${index + 1}`
    golf.contests.set(id, {
      id,
      number: index + 1,
      status: 'shell',
      tournament,
      starts: roundStarts(now, index),
      roundsDone: 0,
      isPlaying: false,
      passes: [],
      cards: new Map(),
      questions: new Map(),
    })
  })
  addRunningLeagues(golf, accounts, now)

  const roll = dice(18)
  // The development player and 26 others, as many as the largest league holds.
  const inLeagues = players.slice(0, 27)
  openNext(golf)
  openNext(golf)
  const played = [...golf.contests.values()].slice(0, CURRENT)
  for (const contest of played) {
    for (let round = 1; round <= ROUNDS; round++) {
      playRound(golf, contest, inLeagues, roll)
    }
    closeContest(golf, contest)
  }
  // The tournament at index CURRENT gets the bets for each result three hours before its start,
  // ahead of the usual bets, so that they meet an untouched balance.
  const current = [...golf.contests.values()][CURRENT]
  if (current) {
    const start = current.starts[0]?.getTime() ?? 0
    betOnEachResult(golf, current, new Date(start - 3 * HOUR))
    playRound(golf, current, inLeagues, roll)
    // The first round began eight hours before the current full hour and the second follows 24
    // hours after the first, so an hour ago lies between them. These bets stay open.
    betOnRound(golf, current, inLeagues, new Date(now.getTime() - HOUR), roll)
  }
  // Added after all the betting, so that no entry made above carries its id.
  addGatheringLeague(golf, accounts, now)
  return golf
}
