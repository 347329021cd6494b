/*
 * Reads the player's entry in a contest, or reserves one, and prepares it for `land`. Both ways
 * end in `landEntry`, which stores the entry under its contest once `put` is called.
 */
import type {EliminationEntry} from '../store/records'
import {setEntry} from '../store/slices/entries'
import {store} from '../store/store'
import {GetEntry, ReserveContestEntry} from './documents'
import {fetchGraphQL, gameConfig} from './fetchGraphQL'
import type {Landing} from './land'

export async function getEntry(
  contestId: string,
  userId: string,
): Promise<Landing> {
  const {getContestEntry} = await fetchGraphQL<{
    getContestEntry?: EliminationEntry
  }>({
    query: GetEntry,
    operationName: 'getEntry',
    variables: {contestId, userId, groupId: gameConfig().groupId},
  })
  // A player without an entry is no failure here: the landing then stores nothing.
  return landEntry(contestId, getContestEntry)
}

/** The server gives a player one entry, however often it is asked. */
export async function reserveEntry(contestId: string): Promise<Landing> {
  const {reserveContestEntry} = await fetchGraphQL<{
    reserveContestEntry?: EliminationEntry
  }>({
    query: ReserveContestEntry,
    operationName: 'reserveContestEntry',
    variables: {contestId, groupId: gameConfig().groupId},
  })
  // Here a missing entry is a failure, or the caller would go on as if one had been reserved.
  if (!reserveContestEntry?._id) throw new Error('No entry was reserved')
  return landEntry(contestId, reserveContestEntry)
}

const landEntry = (contestId: string, given?: EliminationEntry): Landing => ({
  records: [given],
  put(newest) {
    const [entry] = newest([given])
    if (entry) store.dispatch(setEntry({contestId, entry}))
  },
})
