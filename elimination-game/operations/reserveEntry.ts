import type {EliminationEntry} from '../store/records'
import {setEntry} from '../store/slices/entries'
import {store} from '../store/store'
import {ReserveContestEntry} from './documents'
import {gameConfig, sendGraphQL} from './fetchGraphQL'

/** The server gives a player one entry, however often it is asked. */
export async function reserveEntry(contestId: string): Promise<void> {
  const result = await sendGraphQL<{
    reserveContestEntry?: Partial<EliminationEntry> | null
  }>({
    query: ReserveContestEntry,
    operationName: 'reserveContestEntry',
    variables: {contestId, groupId: gameConfig().groupId},
  })
  const entry = result?.data?.reserveContestEntry
  if (!entry?._id) return
  store.dispatch(setEntry({contestId, entry: {...entry, _id: entry._id}}))
}
