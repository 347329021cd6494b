import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {ContestUtils} from '@app/domain/contests'
import {
  type GolfRootState,
  type GolfThunk,
  useGolfDispatch,
  useRedux,
} from '@app/store'
import {
  selectContests,
  selectCurrentContest,
  selectCurrentContestId,
} from '@app/store/selectors'
import {setCurrentContestId} from '@app/store/slices/ui'
import {fetchContest} from '@app/store/thunks/contests'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'
import {heldQuestions} from './heldQuestions'
import {royales} from './leagueDetails'
import {load} from './load'
import {fetchOpenContests} from './reloadContests'

/** One stays the current contest until it closes; then comes the next. */
function selectNextContestId(state: GolfRootState): string | undefined {
  const current = selectCurrentContest(state)
  if (current && current.status !== res.Status.Closed) return current._id
  const wagering = Object.values(selectContests(state)).filter(
    ({type}) => type === res.Contests.type.wagering,
  )
  return ContestUtils.sortContestsByPriority(wagering)[0]?._id
}

const loadContests =
  (graphQlUrl: string | undefined): GolfThunk =>
  async (dispatch, getState) => {
    const open = await dispatch(fetchOpenContests(graphQlUrl))
    const current = selectCurrentContestId(getState())
    // It has closed since it was read.
    if (open && current && !open.some(({_id}) => _id === current)) {
      await dispatch(fetchContest(current))
    }
  }

/** Loads the contests, and makes the first of them the current one. */
export function useCurrentContest(): void {
  const dispatch = useGolfDispatch()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const currentContestId = useRedux(selectCurrentContestId)
  const nextContestId = useRedux(selectNextContestId)
  const isOver = !!currentContestId && !nextContestId

  useRead({
    ...load('contests', [graphQlUrl], () => loadContests(graphQlUrl)),
    // The end of one may open another.
    refresh: isOver,
  })

  useEffect(() => {
    if (!nextContestId || nextContestId === currentContestId) return
    // Nobody tells any more what becomes of those of the last one.
    if (currentContestId) {
      start(readNow(heldQuestions(currentContestId)))
      start(readNow(royales(currentContestId)))
    }
    // What is stored of it may be old; it is read again once its events are followed.
    dispatch(setCurrentContestId({currentContestId: nextContestId}))
  }, [dispatch, currentContestId, nextContestId])
}
