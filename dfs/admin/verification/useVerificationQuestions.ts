import {TrackingStatus} from '@dfs/enums/questions'
import type {VerificationQuestion} from '@dfs/services/clientBackend/verification'
import {useGetLongRunningQuestions} from '@dfs/useCases/admin/useGetLongRunningQuestions'
import {useUpdateQuestionStatus} from '@dfs/useCases/admin/useUpdateQuestionStatus'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {useCallback, useEffect, useState} from 'react'
import {sortQuestions} from './sortQuestions'

const DOUBLE_PRESS_MS = 500

/** The questions whose result an administrator still has to judge. */
export function useVerificationQuestions({
  contestId,
  isMultiLine,
}: {
  contestId: string
  isMultiLine: boolean
}) {
  const {fetchQuestions, isLoading} = useGetLongRunningQuestions()
  const {updateQuestionStatus} = useUpdateQuestionStatus()
  const [questions, setQuestions] = useState<VerificationQuestion[]>([])
  const guard = usePressGuard(DOUBLE_PRESS_MS)

  const load = useCallback(async () => {
    const result = await fetchQuestions({contestId, isMultiLine})
    if ('questions' in result) setQuestions(sortQuestions(result.questions))
  }, [fetchQuestions, contestId, isMultiLine])
  useEffect(() => start(load()), [load])

  const judge = (questionId: string, newTrackingStatus: TrackingStatus) =>
    guard(() =>
      updateQuestionStatus({
        contestId,
        questionId,
        newTrackingStatus,
        onSuccess: () =>
          setQuestions(known => known.filter(({_id}) => _id !== questionId)),
      }),
    )

  return {
    questions: questions.filter(({trackingStatus}) => !trackingStatus),
    isLoading,
    reload: () => {
      if (!isLoading) start(load())
    },
    verify: (questionId: string) =>
      judge(questionId, TrackingStatus.readyToVerify),
    cancel: (questionId: string) =>
      judge(questionId, TrackingStatus.readyToCancel),
  }
}
