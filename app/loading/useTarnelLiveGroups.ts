import {selectRoyaleCardGroupIds} from '@app/live/groupInterests'
import {type GolfRootState, useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {fetchGroupsForContest} from '@app/store/thunks/leagues'
import {start} from '@platform/async/start'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'

/** At a launch cards and groups come side by side, and either may be first. */
const CARDS_LEAD_MS = 1000

const selectHasNewRoyale = (state: GolfRootState): boolean =>
  selectRoyaleCardGroupIds(state).some(id => !(id in state.leagues))

/** Loads the royale groups of the current contest, and once more when another one opens. */
export function useTarnelLiveGroups(): void {
  const dispatch = useGolfDispatch()
  const contestId = useRedux(selectCurrentContestId)
  const hasNewRoyale = useRedux(selectHasNewRoyale)

  useEffect(() => {
    if (contestId) {
      return keepAsking(() => dispatch(fetchGroupsForContest({contestId})))
    }
  }, [dispatch, contestId])

  useEffect(() => {
    if (!contestId || !hasNewRoyale) return
    const load = () => start(dispatch(fetchGroupsForContest({contestId})))
    const timer = setTimeout(load, CARDS_LEAD_MS)
    return () => clearTimeout(timer)
  }, [dispatch, contestId, hasNewRoyale])
}
