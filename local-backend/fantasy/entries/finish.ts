import type {Backend} from '../../Backend'
import {walletOf} from '../player'
import {book} from '../wallet/wallet'
import {type Entry, highestPayout} from './entry'

const isRunning = ({status}: Entry) => status === 'open' || status === 'active'

/** Ends every running entry at once, pays the winners and tells who listens. */
export function finishEntries(backend: Backend, result: 'win' | 'lose'): void {
  const {fantasy} = backend.world
  const running = [...fantasy.entries.values()].filter(isRunning)
  for (const entry of running) {
    entry.status = 'closed'
    entry.result = result
    for (const {question} of entry.picks) entry.results[question.id] = result
    if (result === 'win') {
      entry.winnings = highestPayout(entry)
      const wallet = walletOf(backend, entry.userId)
      wallet.cash += entry.winnings
      book(wallet, {
        id: `transaction-${entry.id}-winnings`,
        amount: entry.winnings,
        date: backend.now(),
        description: 'Entry Winnings',
      })
    }
    const contestId = entry.contest._id
    for (const {question} of entry.picks) {
      backend.streams.publish({
        kind: 'contest',
        event: 'entriesStatusesUpdated',
        data: {
          contestId,
          questionId: question.id,
          potentialNewEntryStatuses: ['closed'],
        },
        interest: contestId,
      })
    }
  }
}
