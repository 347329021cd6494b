import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {ContestUtils} from '@app/domain/contests'
import {type GolfRootState, useGolfDispatch, useRedux} from '@app/store'
import {selectContests, selectCurrentContestId} from '@app/store/selectors'
import {setCurrentContestId} from '@app/store/slices/ui'
import {start} from '@platform/async/start'
import {useCallback, useEffect, useRef} from 'react'
import {refreshExpiredSession} from './refreshExpiredSession'
import {fetchOpenContests} from './reloadContests'

const SECOND_TRY_MS = 1000

/** The contest to begin with. */
export function selectTopContestId(state: GolfRootState): string | undefined {
  const wagering = Object.values(selectContests(state)).filter(
    ({type}) => type === res.Contests.type.wagering,
  )
  return ContestUtils.sortContestsByPriority(wagering)[0]?._id
}

const hasNoContest = (state: GolfRootState) =>
  Object.keys(selectContests(state)).length === 0

/** Loads the contests, and makes the first of them the current one. */
export function useCurrentContest(): void {
  const dispatch = useGolfDispatch()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const isEmpty = useRedux(hasNoContest)
  const currentContestId = useRedux(selectCurrentContestId)
  const topContestId = useRedux(selectTopContestId)

  const load = useCallback(() => {
    start(refreshExpiredSession)
    start(dispatch(fetchOpenContests(graphQlUrl)))
  }, [dispatch, graphQlUrl])

  useEffect(load, [load])

  // Asked twice at launch, whether or not the first answer is in by then.
  const secondTry = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(secondTry.current), [])
  useEffect(() => {
    if (!isEmpty) return
    clearTimeout(secondTry.current)
    secondTry.current = setTimeout(load, SECOND_TRY_MS)
  }, [isEmpty, load])

  useEffect(() => {
    if (!currentContestId && topContestId) {
      dispatch(setCurrentContestId({currentContestId: topContestId}))
    }
  }, [dispatch, currentContestId, topContestId])
}
