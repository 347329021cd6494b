import {formatSelections} from '@dfs/contests/submission'
import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import type {ContestService, CreatedEntry} from '@dfs/services/ContestService'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {followMoney} from '@dfs/wallet/followMoney'
import {inTime} from '@platform/async/inTime'
import {lookUp} from '@platform/async/lookUp'
import {start} from '@platform/async/start'
import {wasRefused} from '@platform/http/refusals'
import type Decimal from 'decimal.js'
import map from 'lodash/map'
import {claimEntries, keepEntry, readBooked} from './lookForEntry'
import {
  type EntryUnderWay,
  type FantasySelections,
  sentEntries,
} from './sentEntries'
import {type SubmitEntryResult, settleEntry} from './settleEntry'

/** In milliseconds: the entry that is about to be placed doesn't wait for longer. */
const LONGEST_READ = 2000

export type NewEntry = Omit<
  Parameters<ContestService['createContestEntry']>[0],
  'selections' | 'groupIds' | 'entryFee'
> & {
  contestType: ContestTypes
  contestRenderType?: ContestRenderTypes
  selections: FantasySelections
  /** In cents. */
  entryFee: Decimal
}

/** Right before an entry is placed: none of them will be it. */
async function readOthers(): Promise<readonly string[]> {
  const reading = lookUp({look: () => readBooked(), pauses: [0, 200, 400]})
  const read = await inTime(reading, LONGEST_READ, 'unknown')
  const stored = Object.keys(store.getState().entries)
  return typeof read === 'string'
    ? stored
    : [...stored, ...map(read.found, '_id')]
}

/** Resolves to the server's answer, and to the pauses before each look, in milliseconds. */
async function request(
  record: EntryUnderWay,
  entry: NewEntry,
): Promise<{
  answer?: CreatedEntry
  refusal?: Error
  pauses: readonly number[]
}> {
  const groupId = services.configService.getValue('defaults.groupId', '')
  const pauses = pollingPauses(services.configService, 'entries')
  const last = pauses.at(-1) ?? 1000
  // A slow server may book long after its answer got lost.
  const longPauses = [...pauses, 2 * last, 4 * last]
  try {
    const {createdEntry: answer} =
      await services.contestService.createContestEntry({
        ...entry,
        selections: formatSelections(entry.selections),
        groupIds: [groupId],
      })
    if (!answer._id) return {pauses: longPauses}
    keepEntry(answer)
    await claimEntries(record, [answer._id], answer)
    return {answer, pauses}
  } catch (failure) {
    const {error} = handleNetworkError(failure)
    if (!wasRefused(failure)) return {pauses: longPauses}
    await sentEntries.note(record, {isRefused: true})
    return {refusal: error, pauses: [0, ...longPauses]}
  }
}

/**
 * Places an entry, once, and follows it for as long as a player waits. Resolves to nothing when
 * there is nobody to be told: they have left, or another window has told them.
 */
export async function sendEntry(
  entry: NewEntry,
  /** Nobody else tells of the entry before this has ended. */
  tell: (result: SubmitEntryResult) => unknown = () => {},
): Promise<SubmitEntryResult | undefined> {
  const isSamePlayer = rememberPlayer()
  let told: SubmitEntryResult | undefined

  const isOpen = await sentEntries.alone(entry.contestId, async () => {
    // Somebody else may be there by now, who would pay.
    if (!isSamePlayer()) return false
    const {contestId, contestType, contestRenderType} = entry
    const {selections, prizeType, entryFee} = entry
    const record = await sentEntries.open({
      ...{contestId, contestType, contestRenderType, selections, prizeType},
      entryFee: entryFee.toNumber(),
      others: await readOthers(),
    })
    if (!record) {
      const errorCode = 'localErrors.userNotSignedIn'
      told = {is: 'undone', error: new NetworkingError({errorCode})}
      await tell(told)
      return false
    }
    if (!isSamePlayer()) {
      await sentEntries.close(record)
      return false
    }
    const found = await settleEntry(record, {
      ...(await request(record, entry)),
      tell(result) {
        told = result
        return tell(result)
      },
    })
    return !found?.isOver
  })
  if (isOpen) start(followMoney({isFirstLookOver: true}))
  return told
}
