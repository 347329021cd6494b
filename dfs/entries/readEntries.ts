import {services} from '@dfs/services'
import {batch, store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectEntries} from '@dfs/store/selectors'
import {setEntries, setEntry} from '@dfs/store/slices/entries'
import {triggerRefreshHistory} from '@dfs/store/slices/ui'
import {makeStoreNews} from '@platform/reads/storeNews'
import includes from 'lodash/includes'
import keyBy from 'lodash/keyBy'
import map from 'lodash/map'
import omit from 'lodash/omit'
import {defaultEntryTypes} from './entryLists'

type Query = {
  userId: string
  statuses: NonNullable<FantasyEntry['status']>[]
}

/** What is newer than a question holds against its answer. */
const news = makeStoreNews<FantasyEntry>(() => store.getState().entries)

/** What the store holds of the entries that such a read answers with. */
const storedEntries = (query: Query) =>
  selectEntries(query)(store.getState()).filter(({type}) =>
    includes(defaultEntryTypes, type),
  )

/** The entries of a player that are under way, anew. */
export async function readEntries(query: Query): Promise<void> {
  const {clientBackendService} = services
  const before = storedEntries(query)
  const asked = {...query, entryTypes: defaultEntryTypes}
  await news.read(
    async () => (await clientBackendService.getLiveEntries(asked)).entries,
    entries => {
      const stored = store.getState().entries
      const newest = keyBy(entries, '_id')
      // Those that the answer lacks have ended, perhaps while nobody followed them.
      const ended = before.filter(
        entry => !newest[entry._id] && stored[entry._id] === entry,
      )
      const entriesMap = {...omit(stored, map(ended, '_id')), ...newest}
      batch(() => {
        store.dispatch(setEntries({entriesMap, overwrite: true}))
        if (ended.length > 0) store.dispatch(triggerRefreshHistory())
      })
    },
  )
}

export async function readEntry(ids: {entryId: string; contestId: string}) {
  const [entry] = await news.read(
    async () => [(await services.clientBackendService.getEntryRest(ids)).entry],
    ([entry]) => entry && store.dispatch(setEntry({entry})),
  )
  return entry
}
