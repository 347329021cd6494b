/*
 * Reads the questions by one of two requests, chosen by isMultiLine, and gives both answers the
 * same shape. Nothing here checks the role of the caller.
 */
import {QuestionStatus} from '@dfs/enums/schema/questions'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

/** The questions that wait for an administrator to verify their result. */
export function useGetLongRunningQuestions() {
  const clientBackendService = useClientBackendService()
  const [fetchQuestions, isLoading] = useAsyncCallback(
    async ({
      contestId,
      isMultiLine,
      questionStatuses = [QuestionStatus.RESOLVED],
    }: {
      contestId: string
      isMultiLine?: boolean
      questionStatuses?: QuestionStatus[]
    }) => {
      // The statuses go only with the second request; a multi-line read ignores those the caller
      // passes.
      const {questions} = isMultiLine
        ? await clientBackendService.getMultiLineVerification({
            _id: contestId,
          })
        : await clientBackendService.getLongRunningQuestions({
            contestId,
            questionStatuses,
          })
      // A missing list becomes an empty one, so callers can loop over it without a check.
      return {questions: questions ?? [], error: null}
    },
    [clientBackendService],
  )
  return {isLoading, fetchQuestions}
}
