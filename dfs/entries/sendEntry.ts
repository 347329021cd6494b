import {formatSelections} from '@dfs/contests/submission'
import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import type {ContestService} from '@dfs/services/ContestService'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {inTime} from '@platform/async/inTime'
import {lookUp} from '@platform/async/lookUp'
import {start} from '@platform/async/start'
import {wasRefused} from '@platform/http/refusals'
import type Decimal from 'decimal.js'
import map from 'lodash/map'
import {followEntries} from './followEntries'
import {
  claim,
  followEntry,
  readBooked,
  type SubmitEntryResult,
} from './followEntry'
import {
  type EntryUnderWay,
  type FantasySelections,
  sentEntries,
  whileBooking,
  whilePlacing,
} from './sentEntries'
import {takeNote} from './takeNote'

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

/** Resolves to the server's answer, or to its refusal; to neither when that got lost. */
async function request(record: EntryUnderWay, entry: NewEntry) {
  const groupId = services.configService.getValue('defaults.groupId', '')
  try {
    const {createdEntry: answer} =
      await services.contestService.createContestEntry({
        ...entry,
        selections: formatSelections(entry.selections),
        groupIds: [groupId],
      })
    if (!answer._id) return {}
    await claim(record, [answer._id], answer)
    return {answer}
  } catch (failure) {
    const {error} = handleNetworkError(failure)
    if (!wasRefused(failure)) return {}
    await sentEntries.note(record, {isRefused: true})
    return {refusal: error}
  }
}

/** One whose answer got lost is looked for: a slow server may book long after that. */
function pausesAfter({answer, refusal}: Awaited<ReturnType<typeof request>>) {
  const pauses = pollingPauses(services.configService, 'entries')
  if (answer) return pauses
  const last = pauses.at(-1) ?? 1000
  return [...(refusal ? [0] : []), ...pauses, 2 * last, 4 * last]
}

async function place(entry: NewEntry): Promise<SubmitEntryResult | undefined> {
  const {contestId, contestType, contestRenderType} = entry
  const {selections, prizeType, entryFee} = entry
  const isSamePlayer = rememberPlayer()
  const others = await readOthers()
  const record = await sentEntries.open({
    ...{contestId, contestType, contestRenderType, selections, prizeType},
    entryFee: entryFee.toNumber(),
    others,
  })
  if (!record) {
    const errorCode = 'localErrors.userNotSignedIn'
    return {outcome: 'refused', error: new NetworkingError({errorCode})}
  }

  // Its turn may come when somebody else is there, who would pay.
  const sent = await whileBooking(entry, async () =>
    isSamePlayer() ? request(record, entry) : undefined,
  )
  if (!sent) {
    await sentEntries.close(record)
    return
  }
  const {answer, refusal} = sent
  const news = await followEntry(record, {answer, pauses: pausesAfter(sent)})
  if (news?.outcome === 'pending') start(followEntries())
  if (!news || !(await takeNote(record, news))) return
  // A browser may send it again by itself, and only the second one be refused.
  const isRefused = !news.entry && news.outcome !== 'refused'
  if (refusal && isRefused) return {outcome: 'refused', error: refusal}
  return news.outcome === 'gone' ? {...news, outcome: 'refused'} : news
}

/**
 * Places an entry, once, and follows it for as long as a player waits. Resolves to nothing
 * when there is nobody to be told: they have left, or another window has told them.
 */
export const sendEntry = (entry: NewEntry) =>
  whilePlacing(entry, () => place(entry))
