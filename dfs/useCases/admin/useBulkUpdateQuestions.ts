/*
 * Asks an administrator to confirm, then sends the new lock behaviour for the whole group. A
 * confirmed change ends in onSuccess or onError; declining the popup also leads to onError. The
 * promise of bulkUpdateQuestions doesn't stand for the change itself, so callers learn the outcome
 * from these callbacks.
 */
import {changeAndTell} from '@dfs/admin/changeAndTell'
import {confirmChange} from '@dfs/admin/confirmChange'
import {useCallback} from 'react'
import {useIsAdmin} from '../account/roles'
import {useContestService} from '../useService'

/** Moves the time at which a group of questions locks. */
export function useBulkUpdateQuestions() {
  const contestService = useContestService()
  const isAdmin = useIsAdmin()

  const bulkUpdateQuestions = useCallback(
    async ({
      contestId,
      lockBehavior,
      groupIdentifier,
      onSuccess,
      onError,
    }: {
      contestId: string
      lockBehavior?: {type: string; details: {lockTime: string}}
      groupIdentifier: string
      onSuccess?: () => unknown
      /** Also when the administrator changes their mind. */
      onError?: () => unknown
    }): Promise<void> => {
      // Ends without a popup and without calling either callback.
      if (!isAdmin || !lockBehavior) return
      const send = async () => {
        try {
          await contestService.bulkUpdateQuestions({
            contestId,
            groupIdentifier,
            lockBehavior,
          })
        } catch (failure) {
          // The screen hears of the failure first; throwing it again lets changeAndTell see it
          // too, so that onSuccess isn't called.
          onError?.()
          throw failure
        }
      }
      confirmChange({
        title: 'Edit Lock Time?',
        content:
          'This will impact all questions with the group icon and all other statuses',
        onConfirm: async () => {
          const key = 'pickSelection.adminButton.updatedLock'
          if (await changeAndTell(send, key)) await onSuccess?.()
        },
        onSkip: onError,
      })
    },
    [contestService, isAdmin],
  )
  return {bulkUpdateQuestions}
}
