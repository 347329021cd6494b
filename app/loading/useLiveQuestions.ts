import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {fetchQuestionsByLabels} from '@app/store/thunks/questions'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'

const labels = [res.Wagering.live]

/** Loads the current contest's live questions; events tell only of later ones. */
export function useLiveQuestions(): void {
  const dispatch = useGolfDispatch()
  const graphQLUrl = useConfig()?.defaults?.urls?.graphql
  const contestId = useRedux(selectCurrentContestId)

  useEffect(() => {
    if (!contestId) return
    const contestIds = [contestId]
    return keepAsking(() =>
      dispatch(fetchQuestionsByLabels({graphQLUrl, contestIds, labels})),
    )
  }, [dispatch, graphQLUrl, contestId])
}
