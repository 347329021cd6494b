import {res} from '@app/constants/res'
import {fetchContests} from '@app/store/thunks/contests'
import {load} from './load'

/** Tournaments that are over: the launch loads only those that are on. */
export function pastContests(
  graphQlUrl: string | undefined,
  ids: readonly string[],
) {
  const contestIds = ids.filter(Boolean)
  const contestStatuses = [res.Status.Closed]
  return load('past contests', [graphQlUrl, contestIds.join()], () =>
    fetchContests({graphQlUrl, contestStatuses, contestIds}),
  )
}
