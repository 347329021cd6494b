import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {ContestUtils} from '@app/domain/contests'
import {type GolfRootState, useGolfDispatch, useRedux} from '@app/store'
import {selectContests, selectCurrentContestId} from '@app/store/selectors'
import {setCurrentContestId} from '@app/store/slices/ui'
import {start} from '@platform/async/start'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'
import {refreshExpiredSession} from './refreshExpiredSession'
import {fetchOpenContests} from './reloadContests'

/** The contest to begin with. */
function selectTopContestId(state: GolfRootState): string | undefined {
  const wagering = Object.values(selectContests(state)).filter(
    ({type}) => type === res.Contests.type.wagering,
  )
  return ContestUtils.sortContestsByPriority(wagering)[0]?._id
}

/** Loads the contests, and makes the first of them the current one. */
export function useCurrentContest(): void {
  const dispatch = useGolfDispatch()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const currentContestId = useRedux(selectCurrentContestId)
  const topContestId = useRedux(selectTopContestId)

  useEffect(() => {
    start(refreshExpiredSession)
    return keepAsking(() => dispatch(fetchOpenContests(graphQlUrl)))
  }, [dispatch, graphQlUrl])

  useEffect(() => {
    if (!currentContestId && topContestId) {
      dispatch(setCurrentContestId({currentContestId: topContestId}))
    }
  }, [dispatch, currentContestId, topContestId])
}
