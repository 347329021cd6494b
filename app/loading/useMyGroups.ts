import {type GolfThunk, useGolfDispatch, useRedux} from '@app/store'
import {
  matchupLeaguesByDate,
  selectCurrentLeagueId,
  selectUserId,
} from '@app/store/selectors'
import {setCurrentLeagueId, setHasLoadedAllLeagues} from '@app/store/slices/ui'
import {fetchGroupsForGroupIds} from '@app/store/thunks/leagues'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect, useRef} from 'react'
import {selectJoinedGroupIds} from './playersGroups'

const selectMatchupLeagues = matchupLeaguesByDate()

const fetchUnknownGroups =
  (groupIds: readonly string[]): GolfThunk =>
  async (dispatch, getState) => {
    const {leagues} = getState()
    const unknown = groupIds.filter(id => !(id in leagues))
    await dispatch(fetchGroupsForGroupIds({groupIds: unknown}))
  }

/** Loads the player's groups, and picks the league to begin with. */
export function useMyGroups(): void {
  const dispatch = useGolfDispatch()
  const userId = useRedux(selectUserId)
  const groupIds = useRedux(selectJoinedGroupIds)
  const currentLeagueId = useRedux(selectCurrentLeagueId)
  const oldestLeagueId = useRedux(selectMatchupLeagues)?.[0]

  useEffect(() => {
    if (!currentLeagueId && oldestLeagueId) {
      dispatch(setCurrentLeagueId({currentLeagueId: oldestLeagueId}))
    }
  }, [dispatch, currentLeagueId, oldestLeagueId])

  const hadNoGroups = useRef(groupIds.length === 0)
  useEffect(() => {
    if (hadNoGroups.current) {
      dispatch(setHasLoadedAllLeagues({hasLoadedAllLeagues: true}))
    }
  }, [dispatch])

  useEffect(() => {
    if (userId && groupIds.length > 0) {
      return keepAsking(() => dispatch(fetchUnknownGroups(groupIds)))
    }
  }, [dispatch, userId, groupIds])
}
