/*
 * Puts a confirmation between an administrator's request and the deletion. The request is sent
 * from onConfirm, and changeAndTell reports how it went; its answer decides whether onSuccess
 * runs.
 */
import {changeAndTell} from '@dfs/admin/changeAndTell'
import {confirmChange} from '@dfs/admin/confirmChange'
import {useCallback} from 'react'
import {useIsAdmin} from '../account/roles'
import {useContestService} from '../useService'

export function useDeleteQuestion() {
  const contestService = useContestService()
  const isAdmin = useIsAdmin()

  const deleteQuestion = useCallback(
    async ({
      contestId,
      questionId,
      onSuccess,
    }: {
      contestId: string
      questionId: string
      onSuccess?: () => unknown
    }): Promise<void> => {
      // Anyone else gets no popup and sends no request.
      if (!isAdmin) return
      confirmChange({
        title: 'Delete Question?',
        content: 'This is not reversible and you will need to recreate',
        confirm: 'CONFIRM',
        onConfirm: async () => {
          const isDeleted = await changeAndTell(
            () => contestService.deleteQuestion({contestId, questionId}),
            'pickSelection.adminButton.deleted',
          )
          // Only after a deletion that succeeded, so the caller can drop the question from its
          // screen here.
          if (isDeleted) await onSuccess?.()
        },
      })
    },
    [contestService, isAdmin],
  )
  return {deleteQuestion}
}
