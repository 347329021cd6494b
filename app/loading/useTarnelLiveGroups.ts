import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {fetchGroupsForContest} from '@app/store/thunks/leagues'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'

/** Loads the royale groups of the current contest. */
export function useTarnelLiveGroups(): void {
  const dispatch = useGolfDispatch()
  const contestId = useRedux(selectCurrentContestId)

  useEffect(() => {
    if (contestId) {
      return keepAsking(() => dispatch(fetchGroupsForContest({contestId})))
    }
  }, [dispatch, contestId])
}
