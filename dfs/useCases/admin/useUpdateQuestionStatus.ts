/*
 * Asks an admin to confirm a new status for one question or for a group, sends it through the
 * contest service and runs the caller's onSuccess once that has succeeded. Both callbacks follow
 * the same path: they pick the status, build the texts from it and call confirmChange, whose
 * onConfirm leads to change. Their promises don't wait for the request that a confirmation starts.
 */
import {changeAndTell} from '@dfs/admin/changeAndTell'
import {confirmChange} from '@dfs/admin/confirmChange'
import type {QuestionStatus, TrackingStatus} from '@dfs/enums/schema/questions'
import {useCallback} from 'react'
import {useIsAdmin} from '../account/roles'
import {useContestService} from '../useService'

/**
 * The status becomes part of the text keys, so a new status needs entries under title, content,
 * bulkUpdates and bulkContent.
 */
const TEXTS = 'pickSelection.adminButton'

/** Of the two only the first that is given counts. */
type StatusChange = {
  newStatus?: QuestionStatus
  newTrackingStatus?: TrackingStatus
  onSuccess?: () => unknown
}

/**
 * onSuccess runs only when changeAndTell reports success, and is awaited.
 */
async function change(
  send: () => Promise<unknown>,
  onSuccess?: () => unknown,
): Promise<void> {
  if (await changeAndTell(send, `${TEXTS}.success`)) await onSuccess?.()
}

/** Shows, hides, locks, cancels or verifies one question or a whole group. */
export function useUpdateQuestionStatus() {
  const contestService = useContestService()
  const isAdmin = useIsAdmin()

  const updateQuestionStatus = useCallback(
    async ({
      onSuccess,
      ...given
    }: StatusChange & {
      contestId: string
      questionId: string
    }): Promise<void> => {
      const status = given.newStatus ?? given.newTrackingStatus
      if (!isAdmin || !status) return
      confirmChange({
        title: {
          i18nKey: `${TEXTS}.title.${status}`,
          additionalOptions: {status},
        },
        content: {i18nKey: `${TEXTS}.content.${status}`},
        onConfirm: () =>
          change(() => contestService.setQuestionStatus(given), onSuccess),
      })
    },
    [contestService, isAdmin],
  )

  // numQuestions serves only the title of the confirmation; the service gets the rest without it.
  const bulkUpdateStatus = useCallback(
    async ({
      onSuccess,
      numQuestions,
      ...given
    }: StatusChange & {
      contestId: string
      groupIdentifier: string
      numQuestions: number
    }): Promise<void> => {
      const status = given.newStatus ?? given.newTrackingStatus
      if (!isAdmin || !status) return
      confirmChange({
        title: {
          i18nKey: `${TEXTS}.bulkUpdates.${status}`,
          additionalOptions: {numQuestions, status},
        },
        content: {i18nKey: `${TEXTS}.bulkContent.${status}`},
        onConfirm: () =>
          change(() => contestService.bulkSetQuestionStatus(given), onSuccess),
      })
    },
    [contestService, isAdmin],
  )
  return {updateQuestionStatus, bulkUpdateStatus}
}
