import {fetchEntryCounts} from '@app/store/thunks/entries'
import {load} from './load'

/** How many play in each of these groups. */
export function entryCounts(
  contestId: string | undefined,
  groupIds: readonly string[],
) {
  const known = groupIds.filter(Boolean)
  return load('entry counts', [contestId, known.join()], () =>
    fetchEntryCounts({contestId: contestId ?? '', groupIds: known}),
  )
}
