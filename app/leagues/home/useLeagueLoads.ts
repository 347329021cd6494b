/*
 * Starts the reads behind the league screens: the matchups of the player's leagues, those of the
 * current league's final, and the contests of its schedule. Each read is keyed by the values it
 * asks with, so another league or a changed schedule makes a new key.
 */
import {useConfig} from '@app/config/useConfig'
import {GroupUtil} from '@app/domain/groups'
import {load} from '@app/loading/load'
import {useRedux} from '@app/store'
import {
  selectCurrentLeagueId,
  selectLeagueSchedule,
  selectNonPeltoRoyaleLeagues,
} from '@app/store/selectors'
import {fetchContests} from '@app/store/thunks/contests'
import {
  fetchMatchupsForGroups,
  fetchMatchupsForLeagueContest,
} from '@app/store/thunks/matchups'
import {useRead} from '@platform/reads/useRead'
import {finalOf, scheduledIds} from './schedule'

/** Of all the player's leagues. Whoever joins only wants to know how it goes. */
export function useMatchupsLoad({joins = false} = {}) {
  // May be undefined while there is no config; as it is part of the key, its arrival changes the
  // key.
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const groupIds = GroupUtil.removeInitializedFromIdArray(
    Object.keys(useRedux(selectNonPeltoRoyaleLeagues)),
  )
  // The ids are joined to one string, so a new array with the same ids keeps the same key: a and b
  // give "a,b".
  return useRead({
    ...load('league matchups', [graphQlUrl, groupIds.join()], () =>
      fetchMatchupsForGroups({graphQlUrl, groupIds}),
    ),
    joins,
  })
}

/** Loads the tournaments and matchups that the screens of a league show. */
export function useLeagueLoads(): void {
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const groupId = useRedux(selectCurrentLeagueId)
  const schedule = useRedux(selectLeagueSchedule)
  const contestId = finalOf(schedule)
  const contestIds = scheduledIds(schedule)

  useMatchupsLoad()
  // Asks by the same group and contest as useFinalists selects by.
  useRead(
    load('final matchups', [graphQlUrl, groupId, contestId], () =>
      fetchMatchupsForLeagueContest({graphQlUrl, groupId, contestId}),
    ),
  )
  useRead(
    load('scheduled contests', [graphQlUrl, contestIds.join()], () =>
      fetchContests({graphQlUrl, contestIds}),
    ),
  )
}
