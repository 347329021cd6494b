import {GroupUtil} from '@app/domain/groups'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {newestEntries} from '../newest'
import {updateEntryCounts} from '../slices/counts'
import {addEntries} from '../slices/entries'
import type {GolfThunk} from '../store'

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
    if (ids.length === 0 || !TypingUtil.isStringWithLength(contestId)) return
    const entries = await newestEntries.read(async () => {
      const answer = await answered(
        managers
          .get('entriesManager')
          .getContestEntriesByGroups({contestId, groupIds: ids}),
      )
      return answer.entries
    })
    if (entries.length > 0) dispatch(addEntries({entries}))
  }

/** How many play in each of these groups. */
export const fetchEntryCounts =
  (wanted: {contestId: string; groupIds: readonly string[]}): GolfThunk =>
  async dispatch => {
    const groupIds = [...wanted.groupIds]
    const data = await answered(
      managers
        .get('contestManager')
        .getEntriesCountsForGroups({...wanted, groupIds}),
    )
    dispatch(updateEntryCounts({royaleIds: groupIds, data}))
  }
