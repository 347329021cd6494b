/*
 * Fetches the members of a league when the screen is first shown. Another league id alone starts
 * nothing; that takes a remount or a refetch.
 */
import {useConfig} from '@app/config/useConfig'
import {useGolfDispatch} from '@app/store'
import {fetchStandingGroupMemberships} from '@app/store/thunks/memberships'
import {useLoad} from '../useLoad'

/** Names and pictures for the standings. */
export function useStandingsMemberships({leagueId}: {leagueId: string}) {
  const dispatch = useGolfDispatch()
  // Taken from the render, so a refetch uses the address known by then.
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  return useLoad(() =>
    dispatch(fetchStandingGroupMemberships({graphQlUrl, groupId: leagueId})),
  )
}
