/*
 * Asks the server for the player's entry in a contest and puts it in the store. An answer without
 * an entry id is thrown as an error, so nothing is stored then.
 */
import type {EliminationEntry} from '../store/records'
import {setEntry} from '../store/slices/entries'
import {store} from '../store/store'
import {beginRead} from './beginRead'
import {ReserveContestEntry} from './documents'
import {fetchGraphQL, gameConfig} from './fetchGraphQL'

/** The server gives a player one entry, however often it is asked. */
export async function reserveEntry(contestId: string): Promise<void> {
  const read = beginRead()
  const {reserveContestEntry} = await fetchGraphQL<{
    reserveContestEntry?: EliminationEntry
  }>({
    query: ReserveContestEntry,
    operationName: 'reserveContestEntry',
    variables: {contestId, groupId: gameConfig().groupId},
  })
  if (!reserveContestEntry?._id) throw new Error('No entry was reserved')
  // This read may hand nothing back, and the stored entry stays.
  const [entry] = read.newest([reserveContestEntry])
  if (entry) store.dispatch(setEntry({contestId, entry}))
}
