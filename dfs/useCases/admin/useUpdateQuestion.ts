/*
 * Sends an admin's change of one contest question to the server and has the outcome told with a
 * text that the caller may choose.
 */
import {changeAndTell} from '@dfs/admin/changeAndTell'
import {useIsAdmin} from '../account/roles'
import {useAsyncCallback} from '../useAsyncCallback'
import {useContestService} from '../useService'

export function useUpdateQuestion() {
  const contestService = useContestService()
  const isAdmin = useIsAdmin()

  // Taking successKey out of the argument leaves only contestId, questionId and questionUpdate in
  // change for the service.
  const [updateQuestion, isLoading] = useAsyncCallback(
    async ({
      successKey = 'pickSelection.adminButton.savedQuestion',
      ...change
    }: {
      contestId: string
      questionId: string
      questionUpdate: Record<string, unknown>
      successKey?: string
    }): Promise<void> => {
      if (!isAdmin) return
      await changeAndTell(
        () => contestService.updateQuestion(change),
        successKey,
      )
    },
    [contestService, isAdmin],
  )
  return {updateQuestion, isLoading}
}
