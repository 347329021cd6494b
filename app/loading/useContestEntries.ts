import {type GolfThunk, useGolfDispatch, useRedux} from '@app/store'
import {newestEntries} from '@app/store/newest'
import {
  selectCurrentContest,
  selectLastCompletedPass,
} from '@app/store/selectors'
import {setEntries} from '@app/store/slices/entries'
import {keepAsking} from '@platform/async/untilAnswered'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import keyBy from 'lodash/keyBy'
import {useEffect} from 'react'

const fetchEntries =
  (wanted: {
    contestId: string
    userId: string
    pass?: string | number
  }): GolfThunk =>
  async dispatch => {
    const entries = await newestEntries.read(async () => {
      const answer = await answered(
        managers.get('entriesManager').getContestUserEntries(wanted),
      )
      return answer.entries
    })
    if (entries.length > 0)
      dispatch(setEntries({entries: keyBy(entries, '_id')}))
  }

/** Loads the player's entries in the current contest after each scoring. */
export function useContestEntries(userId: string | null | undefined): void {
  const dispatch = useGolfDispatch()
  const contestId = useRedux(state => selectCurrentContest(state)?._id)
  const pass = useRedux(selectLastCompletedPass)

  useEffect(() => {
    if (contestId && userId) {
      return keepAsking(() => dispatch(fetchEntries({contestId, userId, pass})))
    }
  }, [dispatch, contestId, userId, pass])
}
