// No screen uses it.

import {tellFailure} from '@dfs/admin/changeAndTell'
import {PromotionalLineTypes} from '@dfs/enums/schema/questions'
import {showPopup} from '@dfs/navigation/messages'
import {useAppDispatch} from '@dfs/store'
import {updateQuestion} from '@dfs/store/slices/questions'
import once from 'lodash/once'
import {useCallback} from 'react'
import {useIsAdmin} from '../account/roles'
import {useAsyncCallback} from '../useAsyncCallback'
import {useContestService} from '../useService'

const TEXTS = 'admin.questions.promotionalLines'

type PromotionalLine = {
  type: string
  isActive: boolean
  promoData?: object
}

/**
 * Sent whole when the question has no active promotion; both limits travel inside promoData.
 */
const FREE_PICK: PromotionalLine = {
  type: PromotionalLineTypes.FREE_SQUARE,
  isActive: true,
  promoData: {limit: 500, limitByPrizeType: {flex: 500, wheels: 100}},
}

type QuestionLine = {
  contestId: string
  questionId: string
  promotionalLines?: PromotionalLine | null
}

/** Makes a question a free pick, or ends the promotion that it has. */
export function useUpdateQuestionPromotionalLine() {
  const contestService = useContestService()
  const dispatch = useAppDispatch()
  const isAdmin = useIsAdmin()

  // Sends the promotion to the server first and copies it to the store only after that succeeded,
  // so a failure leaves the store as it was. The failure is told here and not thrown on.
  const updateExpiresAt = useCallback(
    async ({contestId, questionId, promotionalLines}: QuestionLine) => {
      const change = {promotionalLines}
      try {
        await contestService.updateQuestion({
          contestId,
          questionId,
          questionUpdate: change,
        })
        dispatch(updateQuestion({questionId, updates: change}))
      } catch (failure) {
        tellFailure(failure)
      }
    },
    [contestService, dispatch],
  )

  // Resolves as soon as the popup is shown, so isLoading and the returned object say nothing about
  // the update, which starts with a press on the primary button.
  const [updateQuestionPromotionalLine, isLoading] = useAsyncCallback(
    async ({promotionalLines: current, ...question}: QuestionLine) => {
      if (!isAdmin) return {error: null}
      const isActive = !!current?.isActive
      // An active promotion is switched off under its own type and without its promoData: {type:
      // 'X', isActive: true} becomes {type: 'X', isActive: false}. One that is missing, null or
      // inactive gives way to FREE_PICK.
      const promotionalLines = isActive
        ? {type: current.type, isActive: false}
        : FREE_PICK
      // Through once, a quick second press on the primary button sends no second request; each
      // popup gets a once of its own.
      showPopup({
        title: {i18nKey: `${TEXTS}.title`},
        content: {i18nKey: `${TEXTS}.content`},
        buttonAlignment: 'vertical',
        buttons: [
          {
            type: 'primary',
            text: isActive
              ? {
                  i18nKey: `${TEXTS}.deactivate`,
                  additionalOptions: {type: current.type},
                }
              : {i18nKey: `${TEXTS}.freeSquare`},
            onPress: once(() =>
              updateExpiresAt({...question, promotionalLines}),
            ),
          },
          {type: 'secondary', text: {i18nKey: `${TEXTS}.cancel`}},
        ],
      })
      return {error: null}
    },
    [isAdmin, updateExpiresAt],
  )
  return {isLoading, updateExpiresAt, updateQuestionPromotionalLine}
}
