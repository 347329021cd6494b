/*
 * Loads who plays in the groups of a contest, either as full entries or as mere counts. With the
 * entries goes a note that their groups have been answered, which tells a group without entries
 * from one that nobody has asked about. Counts pass through a news that tellEntryCounts feeds as
 * well, so a read and a live event end up in the same numbers.
 */
import {GroupUtil} from '@app/domain/groups'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {required} from '@services/shared/required'
import {countNews, entryNews} from '../news'
import {updateEntryCounts} from '../slices/counts'
import {addEntries} from '../slices/entries'
import {noteAnswered} from '../slices/ui'
import type {GolfThunk} from '../store'
import {subjects} from '../subjects'
import {endWaitIfRefused} from './leagues'

/** Everybody's entries of one contest in these groups. */
export const fetchContestEntriesForGroups =
  ({
    contestId,
    groupIds,
  }: {
    contestId: string | undefined
    groupIds: readonly string[]
  }): GolfThunk =>
  async dispatch => {
    const ids = GroupUtil.removeInitializedFromIdArray(groupIds)
    // With no group left or no contest, nothing is asked and nothing is noted as answered.
    if (ids.length === 0 || !TypingUtil.isStringWithLength(contestId)) return
    const ask = async () => {
      const answer = await answered(
        managers
          .get('entriesManager')
          .getContestEntriesByGroups({contestId, groupIds: ids}),
      )
      return required(answer.entries)
    }
    // One note for each group: contest golf-6 with groups a and b gives `entries golf-6 a` and
    // `entries golf-6 b`.
    const endWait = noteAnswered(
      ids.map(groupId => subjects.entries(contestId, groupId)),
    )
    // The note follows the entries, as groups whose entries are still on their way would otherwise
    // count as empty. On failure the catch sends it only if the refusal is final, and it throws in
    // any case, so the dispatch below runs after success alone.
    await entryNews
      .read(ask, entries => dispatch(addEntries({entries})))
      .catch(endWaitIfRefused(dispatch, endWait))
    dispatch(endWait)
  }

/** How many play in each of these groups; nobody in one that the answer leaves out. */
export const fetchEntryCounts =
  (wanted: {contestId: string; groupIds: readonly string[]}): GolfThunk =>
  async dispatch => {
    const royaleIds = wanted.groupIds
    const told = await readEntryCounts(wanted)
    // The zeros come first and the known counts over them: ids a and b with {a: 3} give {a: 3, b:
    // 0}. The other way round, each wanted group would end at 0.
    const entriesCountByGroup = {...noneIn(royaleIds), ...told}
    dispatch(updateEntryCounts({royaleIds, data: {entriesCountByGroup}}))
  }

export const noneIn = (ids: readonly string[]): Record<string, number> =>
  Object.fromEntries(ids.map(id => [id, 0]))

/** By group, with what live events have told meanwhile. */
export async function readEntryCounts({
  contestId,
  groupIds,
}: {
  contestId: string
  groupIds: readonly string[]
}): Promise<Record<string, number>> {
  // The news deals in records with an `_id`, so {a: 3} turns into [{_id: 'a', count: 3}] for the
  // read and back into a map after it.
  const counts = await countNews.read(async () => {
    const {entriesCountByGroup} = await answered(
      managers
        .get('contestManager')
        .getEntriesCountsForGroups({contestId, groupIds: [...groupIds]}),
    )
    return Object.entries(required(entriesCountByGroup)).map(
      ([_id, count]) => ({
        _id,
        count,
      }),
    )
  })
  return Object.fromEntries(counts.map(({_id, count}) => [_id, count]))
}

export function tellEntryCounts(counts: Record<string, number> = {}): void {
  for (const [id, count] of Object.entries(counts)) countNews.tell(id, {count})
}
