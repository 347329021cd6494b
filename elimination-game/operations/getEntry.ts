import type {EliminationEntry} from '../store/records'
import {setEntry} from '../store/slices/entries'
import {store} from '../store/store'
import {beginRead} from './beginRead'
import {GetEntry} from './documents'
import {fetchGraphQL, gameConfig} from './fetchGraphQL'
import type {Landing} from './land'

export async function getEntry(
  contestId: string,
  userId: string,
): Promise<Landing> {
  const read = beginRead()
  const answer = await fetchGraphQL<{getContestEntry?: EliminationEntry}>({
    query: GetEntry,
    operationName: 'getEntry',
    variables: {contestId, userId, groupId: gameConfig().groupId},
  })
  return () => {
    const [entry] = read.newest([answer.getContestEntry])
    if (entry) store.dispatch(setEntry({contestId, entry}))
  }
}
