import {playOn, selectPlaying} from '@app/leagues/currentLeague'
import {type GolfThunk, useGolfDispatch, useRedux} from '@app/store'
import {
  selectCurrentLeagueId,
  selectLeagues,
  selectUserId,
} from '@app/store/selectors'
import {fetchGroupsForGroupIds} from '@app/store/thunks/leagues'
import {start} from '@platform/async/start'
import {useRead} from '@platform/reads/useRead'
import {useEffect, useState} from 'react'
import {load} from './load'
import {selectJoinedGroupIds} from './playersGroups'
import {useKeptLeague} from './useKeptLeague'

/** All of them first, since a league that is known may have begun; then those that come. */
function makeGroupsLoad() {
  let isFirst = true
  return (groupIds: readonly string[]): GolfThunk =>
    async (dispatch, getState) => {
      const {leagues} = getState()
      const wanted = groupIds.filter(id => isFirst || !(id in leagues))
      await dispatch(fetchGroupsForGroupIds({groupIds: wanted}))
      isFirst = false
    }
}

/** Loads the player's groups, and picks the league to play in. */
export function useMyGroups(): void {
  const dispatch = useGolfDispatch()
  const userId = useRedux(selectUserId)
  const groupIds = useRedux(selectJoinedGroupIds)
  const currentLeagueId = useRedux(selectCurrentLeagueId)
  const leagues = useRedux(selectLeagues)
  const playing = useRedux(selectPlaying)
  const [loadGroups] = useState(makeGroupsLoad)
  useKeptLeague()

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the choice hangs on
  useEffect(
    () => start(dispatch(playOn())),
    [dispatch, currentLeagueId, leagues, playing],
  )

  useRead({
    ...load('groups', [userId, groupIds.length > 0 || undefined], () =>
      loadGroups(groupIds),
    ),
    refresh: groupIds,
  })
}
