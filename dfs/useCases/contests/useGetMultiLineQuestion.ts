/*
 * Starts with the question the caller already has and reads it from the backend only once there is
 * a reason: a call of fetchQuestion, a live event for the contest or a catch-up. The first reason
 * sets hasChanged, which gives the read its key.
 */
import {QuestionStatus} from '@dfs/enums/questions'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import {useRead} from '@platform/reads/useRead'
import {useState} from 'react'
import {useCatchUp} from '../signals/useCatchUp'
import {useSSEListener} from '../signals/useSSEListener'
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
  const [hasChanged, setHasChanged] = useState(false)
  const {answer, hasAnswer, isLoading, error, readSoon} = useRead({
    key: hasChanged
      ? ['fantasy', 'question', contestId, questionId, questionStatus]
      : undefined,
    ask: async signal => {
      const asked = {contestId, questionId, questionStatus, signal}
      const found = await clientBackendService.getMultiLineQuestion(asked)
      return found.question
    },
  })
  // Before the first change there is no key to read with, so setting the flag starts the read;
  // after that, readSoon repeats it.
  const fetchQuestion = hasChanged ? readSoon : () => setHasChanged(true)

  useSSEListener('cbeContestUpdated', body => {
    if (body.contestId === contestId) return fetchQuestion()
  })
  useCatchUp(() => setHasChanged(true))

  // Tests hasAnswer, not the answer, so that an answer without a question also replaces the stored
  // one.
  const question = hasAnswer ? answer : storedQuestion
  return {question, isLoading, error, fetchQuestion}
}
