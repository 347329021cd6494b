import {useGolfDispatch, useRedux} from '@app/store'
import {
  selectCurrentContest,
  selectLastCompletedPass,
} from '@app/store/selectors'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'
import {loadOwnEntries} from './readOwnEntries'

/** Loads the player's entries in the current contest after each scoring. */
export function useContestEntries(userId: string | null | undefined): void {
  const dispatch = useGolfDispatch()
  const contestId = useRedux(state => selectCurrentContest(state)?._id)
  const pass = useRedux(selectLastCompletedPass)

  useEffect(() => {
    if (contestId && userId) {
      return keepAsking(() =>
        dispatch(loadOwnEntries({contestId, userId, pass})),
      )
    }
  }, [dispatch, contestId, userId, pass])
}
