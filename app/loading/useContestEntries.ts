import {type GolfThunk, useGolfDispatch, useRedux} from '@app/store'
import {
  selectCurrentContest,
  selectLastCompletedPass,
} from '@app/store/selectors'
import {setEntries} from '@app/store/slices/entries'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import keyBy from 'lodash/keyBy'
import {useEffect} from 'react'

const fetchEntries =
  (wanted: {
    contestId: string
    userId: string
    pass?: string | number
  }): GolfThunk =>
  async dispatch => {
    const {entries} = await managers
      .get('entriesManager')
      .getContestUserEntries(wanted)
    if (entries?.length) dispatch(setEntries({entries: keyBy(entries, '_id')}))
  }

/** Loads the player's entries in the current contest after each scoring. */
export function useContestEntries(userId: string | null | undefined): void {
  const dispatch = useGolfDispatch()
  const contestId = useRedux(state => selectCurrentContest(state)?._id)
  const pass = useRedux(selectLastCompletedPass)

  useEffect(() => {
    if (contestId && userId) {
      start(dispatch(fetchEntries({contestId, userId, pass})))
    }
  }, [dispatch, contestId, userId, pass])
}
