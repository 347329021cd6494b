import type {EliminationEntry} from '../store/records'
import {setEntry} from '../store/slices/entries'
import {store} from '../store/store'
import {GetEntry} from './documents'
import {fetchGraphQL, gameConfig} from './fetchGraphQL'

export async function getEntry(
  contestId: string,
  userId: string,
): Promise<void> {
  const result = await fetchGraphQL<{
    getContestEntry?: EliminationEntry | null
  }>({
    query: GetEntry,
    operationName: 'getEntry',
    variables: {contestId, userId, groupId: gameConfig().groupId},
  })
  const entry = result?.data?.getContestEntry
  if (entry) store.dispatch(setEntry({contestId, entry}))
}
