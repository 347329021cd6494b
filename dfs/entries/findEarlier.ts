import {services} from '@dfs/services'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {find} from '@platform/ledger/settle'
import isEqual from 'fast-deep-equal'
import {lookForEntry, NEVER_BOOKED} from './lookForEntry'
import {type SentEntry, sentEntries} from './sentEntries'
import {type SubmitEntryResult, settleEntry} from './settleEntry'

type Picks = Pick<SentEntry, 'contestId' | 'contestRenderType' | 'selections'>

const areSame = (one: Picks, other: Picks) =>
  one.contestId === other.contestId &&
  one.contestRenderType === other.contestRenderType &&
  isEqual(one.selections, other.selections)

/**
 * Looks for what earlier presses have made of the same picks, as far as the player hasn't read
 * it, and tells it. "unknown": there was such a press, and nobody can say whether it was placed.
 */
export async function findEarlier(
  picks: Picks,
  tell: (result: SubmitEntryResult) => unknown,
): Promise<'none' | 'told' | 'unknown'> {
  const isWanted = rememberPlayer()
  const ends = await sentEntries.eachInTurn(
    async record => {
      const look = () => lookForEntry(record)
      const first = await find({look, pauses: [0], isWanted})
      if (first?.is === 'unknown') return 'unknown'
      // The server decides on one that is there only now a moment later.
      const pauses = [0, ...pollingPauses(services.configService, 'entries')]
      const found = await settleEntry(record, {
        pauses,
        answer: first && 'thing' in first ? first.thing : undefined,
        // It costs nothing, and the player is placing it again.
        tell: result => result.error !== NEVER_BOOKED && tell(result),
      })
      const isGone = found?.is === 'undone' && found.error === NEVER_BOOKED
      return isGone ? 'none' : 'told'
    },
    sent => (!sent.told || sent.told === 'unknown') && areSame(sent, picks),
  )
  if (ends.includes('told')) return 'told'
  return ends.includes('unknown') ? 'unknown' : 'none'
}
