import {useGolfDispatch} from '@app/store'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import {useLoad} from '../useLoad'

/** The points of a season; the store keeps them. */
export function useSeasonLongLeaderboard({groupId}: {groupId: string}) {
  const dispatch = useGolfDispatch()
  return useLoad(() => dispatch(fetchSeasonLongLeaderboard({groupId})))
}
