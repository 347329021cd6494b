/*
 * Brings games to their end on request. finishEntries gives every running entry the same result,
 * whereas finishFreeContests gives the questions their results and lets the standings decide who
 * won. Both change the entries in place, hand winners to payPrize and then publish events with the
 * contest id as interest. Winnings have to be set before payPrize, since it is given nothing but
 * the entry.
 */
import type {Backend} from '../../Backend'
import type {Question} from '../contests/questions'
import {payPrize} from '../player'
import {type Entry, highestPayout} from './entry'
import {pointsFor, standingsOf} from './standings'

const isRunning = ({status}: Entry) => status === 'open' || status === 'active'

/** Ends every running entry at once, pays the winners and tells who listens. */
export function finishEntries(backend: Backend, result: 'win' | 'lose'): void {
  const {fantasy} = backend.world
  const running = [...fantasy.entries.values()].filter(isRunning)
  for (const entry of running) {
    // Read before the status is overwritten, because the event needs it: an entry that was still
    // 'open' jumps over 'active', so both statuses are told.
    const wasOpen = entry.status === 'open'
    entry.status = 'closed'
    entry.result = result
    for (const {question} of entry.picks) entry.results[question.id] = result
    if (result === 'win') {
      // Every pick has just been marked as won, so the entry pays its highest prize.
      entry.winnings = highestPayout(entry)
      payPrize(backend, entry)
    }
    const contestId = entry.contest._id
    // One event per pick, so an entry without picks sends none.
    for (const {question} of entry.picks) {
      backend.streams.publish({
        kind: 'contest',
        event: 'entriesStatusesUpdated',
        data: {
          contestId,
          questionId: question.id,
          potentialNewEntryStatuses: wasOpen
            ? ['active', 'closed']
            : ['closed'],
        },
        interest: contestId,
      })
    }
  }
}

/** The first choice, a small number or a close game. */
function settle(question: Question, turn: number): void {
  // The turn is the question's index: even ones end 2 to 1 and odd ones 3 to 1, so home wins
  // either way.
  if (question.kind === 'gameScore') {
    const {home, away} = question.game
    question.result = {[home?.id ?? '']: 2 + (turn % 2), [away?.id ?? '']: 1}
  }
  if (question.kind === 'prompt') {
    const [first] = question.choices ?? []
    question.result = first ? {choiceId: first.id} : {choiceValue: '7'}
  }
}

/** Settles every question of the free contests, shares their prizes and tells who listens. */
export function finishFreeContests(backend: Backend): void {
  const {world} = backend
  for (const contest of world.fantasy.contests.values()) {
    // Closed contests are passed over, so a second call does not pay the same prize again.
    if (contest.type !== 'pickEm' || contest.status !== 'upcoming') continue
    const questions = [...contest.questions.values()]
    // Has to come before standingsOf, which scores the answers against these results; forEach
    // passes the index as the turn.
    questions.forEach(settle)
    contest.status = 'closed'
    contest.pass += 1
    const prize = contest.prizes.find(({type}) => type === 'tournament')
    // Everybody in the top group wins and shares the prize in whole cents: 1000 among three gives
    // 333 each, and the cent left over is not paid.
    for (const {place, entries} of standingsOf(world, contest)) {
      for (const entry of entries) {
        entry.status = 'closed'
        entry.result = place === 1 ? 'win' : 'lose'
        if (place === 1) {
          entry.winnings = Math.floor((prize?.prize ?? 0) / entries.length)
          payPrize(backend, entry)
        }
        for (const question of questions) {
          // Any points make a question a win, so the right outcome with the wrong score counts.
          const points = pointsFor(question, entry.answers[question.id])
          entry.results[question.id] = points > 0 ? 'win' : 'lose'
        }
      }
    }
    const contestId = contest._id
    const told = {kind: 'contest', interest: contestId} as const
    backend.streams.publish({
      ...told,
      event: 'contestStatusUpdated',
      data: {contestId},
    })
    backend.streams.publish({
      ...told,
      event: 'leaderboardCreatedEvent',
      data: {
        contestId,
        pass: String(contest.pass),
        changedQuestionIds: questions.map(({id}) => id),
      },
    })
  }
}
