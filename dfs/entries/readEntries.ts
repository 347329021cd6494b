import type {EntryStatus} from '@dfs/enums/entries'
import {services} from '@dfs/services'
import {getUserId} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectEntries} from '@dfs/store/selectors'
import {setEntries, setEntry} from '@dfs/store/slices/entries'
import {triggerRefreshHistory} from '@dfs/store/slices/ui'
import {readBalance} from '@dfs/wallet/readBalance'
import {forEachAtMost} from '@platform/async/forEachAtMost'
import {start} from '@platform/async/start'
import {isFinal} from '@platform/http/refusals'
import {readNow, readSoon} from '@platform/reads'
import {makeStoreNews} from '@platform/reads/storeNews'
import includes from 'lodash/includes'
import keyBy from 'lodash/keyBy'
import omit from 'lodash/omit'
import {
  defaultEntryTypes,
  defaultFinalEntryStatuses,
  liveEntryStatuses,
} from './entryLists'

type Query = {
  userId: string
  statuses: NonNullable<FantasyEntry['status']>[]
}

/** What is newer than a question holds against its answer. */
const news = makeStoreNews<FantasyEntry>(() => store.getState().entries)

export async function readEntry(ids: {entryId: string; contestId: string}) {
  const [entry] = await news.read(
    async () => [(await services.clientBackendService.getEntryRest(ids)).entry],
    ([entry]) => entry && store.dispatch(setEntry({entry})),
  )
  return entry
}

/** The player's own that can still change. */
export const runningEntries = (
  statuses: readonly EntryStatus[] = liveEntryStatuses,
) =>
  selectEntries({statuses: [...statuses], userId: getUserId() ?? ''})(
    store.getState(),
  )

const AT_A_TIME = 4
const changed = new Set<string>()

/** One that has ended belongs to the history, and its prize to the wallet. */
async function readChanged(): Promise<void> {
  const due = runningEntries().filter(({_id}) => changed.has(_id))
  changed.clear()
  let hasEnded = false
  let hasFailed = false
  await forEachAtMost(AT_A_TIME, due, async ({_id, contestId = ''}) => {
    try {
      const entry = await readEntry({entryId: _id, contestId})
      hasEnded ||= includes(defaultFinalEntryStatuses, entry?.status)
    } catch (failure) {
      if (!isFinal(failure)) {
        changed.add(_id)
        hasFailed = true
        return
      }
      // The server has it no more.
      const entriesMap = omit(store.getState().entries, _id)
      store.dispatch(setEntries({entriesMap, overwrite: true}))
      hasEnded = true
    }
  })
  if (hasEnded) {
    store.dispatch(triggerRefreshHistory())
    start(readBalance())
  }
  if (hasFailed) throw new Error('Some entries got no answer')
}

/** However many events tell of an entry, it is read once. */
export async function readAgain(
  entries: readonly FantasyEntry[],
  read: typeof readSoon = readSoon,
): Promise<void> {
  for (const {_id} of entries) changed.add(_id)
  if (entries.length === 0) return
  await read({key: ['fantasy', 'changed entries'], ask: readChanged})
}

/** The entries of a player that are under way, anew. */
export async function readEntries(query: Query): Promise<void> {
  const {clientBackendService} = services
  const before = selectEntries(query)(store.getState())
  const asked = {...query, entryTypes: defaultEntryTypes}
  await news.read(
    async () => (await clientBackendService.getLiveEntries(asked)).entries,
    entries => {
      const stored = store.getState().entries
      const entriesMap = keyBy(entries, '_id')
      store.dispatch(setEntries({entriesMap}))
      // They have ended, perhaps while nobody followed them, or are free, which the answer
      // leaves out. Their page may be open.
      const missing = before.filter(
        entry => !entriesMap[entry._id] && stored[entry._id] === entry,
      )
      start(readAgain(missing, readNow))
    },
  )
}
