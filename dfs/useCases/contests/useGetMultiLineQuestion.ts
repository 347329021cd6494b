import {QuestionStatus} from '@dfs/enums/questions'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import {useCallback, useState} from 'react'
import {useAppState} from '../signals/useAppState'
import {useCatchUp} from '../signals/useCatchUp'
import {useSSEListener} from '../signals/useSSEListener'
import {useNewestRead} from '../useNewestRead'
import {useClientBackendService} from '../useService'

/** One question with all its lines, kept fresh while its screen is there. */
export function useGetMultiLineQuestion({
  questionStatus = QuestionStatus.available,
  contestId,
  questionId,
  storedQuestion,
}: {
  questionStatus?: QuestionStatus
  contestId: string
  questionId: string
  /** What the contest already showed of it. */
  storedQuestion?: MinimalQuestion
}) {
  const clientBackendService = useClientBackendService()
  const [question, setQuestion] = useState(storedQuestion)
  const {read, drop, isLoading, error} = useNewestRead()

  const fetchQuestion = useCallback(
    () =>
      read(
        controller =>
          clientBackendService.getMultiLineQuestion({
            contestId,
            questionId,
            questionStatus,
            controller,
          }),
        answer => setQuestion(answer.question),
      ),
    [clientBackendService, read, contestId, questionId, questionStatus],
  )

  useSSEListener('cbeContestUpdated', body => {
    if (body.contestId === contestId) return fetchQuestion()
  })
  useAppState({onBackground: drop})
  useCatchUp(fetchQuestion)

  return {question, isLoading, error, fetchQuestion}
}
