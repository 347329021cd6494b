/*
 * Reads a contest's long-running questions in sorted order and leaves out those that carry a
 * tracking status or were judged here. Verify and cancel share one press guard. A successful
 * update notes the question's id in local state, so it leaves the list without a new read.
 */
import {TrackingStatus} from '@dfs/enums/questions'
import {answered} from '@dfs/errors/answered'
import {useGetLongRunningQuestions} from '@dfs/useCases/admin/useGetLongRunningQuestions'
import {useUpdateQuestionStatus} from '@dfs/useCases/admin/useUpdateQuestionStatus'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {useRead} from '@platform/reads/useRead'
import {useState} from 'react'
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
  const {fetchQuestions} = useGetLongRunningQuestions()
  const {updateQuestionStatus} = useUpdateQuestionStatus()
  const [judged, setJudged] = useState<readonly string[]>([])
  const guard = usePressGuard(DOUBLE_PRESS_MS)

  // The key names both arguments of the request, so answers for different contests or line kinds
  // aren't mixed up.
  const {answer, isReading, readNow} = useRead({
    key: ['fantasy', 'verification', contestId, isMultiLine],
    ask: async () =>
      sortQuestions(
        answered(await fetchQuestions({contestId, isMultiLine})).questions,
      ),
  })

  const judge = (questionId: string, newTrackingStatus: TrackingStatus) =>
    guard(() =>
      updateQuestionStatus({
        contestId,
        questionId,
        newTrackingStatus,
        // Appends to the latest list, so two updates that end close together both keep their id.
        onSuccess: () => setJudged(before => [...before, questionId]),
      }),
    )

  return {
    questions: (answer ?? []).filter(
      ({_id, trackingStatus}) => !trackingStatus && !judged.includes(_id),
    ),
    isLoading: isReading,
    reload: () => start(readNow()),
    verify: (questionId: string) =>
      judge(questionId, TrackingStatus.readyToVerify),
    cancel: (questionId: string) =>
      judge(questionId, TrackingStatus.readyToCancel),
  }
}
