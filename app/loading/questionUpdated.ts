import type {GolfThunk} from '@app/store'
import {newestQuestions} from '@app/store/newest'
import {selectCurrentContestId} from '@app/store/selectors'
import {addQuestion, updateQuestionStatus} from '@app/store/slices/questions'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import type {GolfQuestion} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import {spread} from './gathered'
import {readQuestionsOf} from './readQuestionsOf'
import {untilRead} from './untilRead'

export type QuestionNews = Pick<
  RealtimeEventPayload,
  'contestId' | 'questionId' | 'newStatus' | 'noClientRefreshNeeded'
>

/** What a changed question asks for, if anything. */
export function questionChange(
  {contestId, newStatus, noClientRefreshNeeded}: QuestionNews,
  {isStored, currentContestId}: {isStored: boolean; currentContestId: string},
): 'setStatus' | 'load' | undefined {
  if (newStatus && isStored) return 'setStatus'
  const isWanted = noClientRefreshNeeded !== true || !isStored
  const isInSight = !!contestId && contestId === currentContestId
  return isWanted && isInSight ? 'load' : undefined
}

export const questionUpdated =
  (news: QuestionNews): GolfThunk =>
  async (dispatch, getState) => {
    const {contestId = '', questionId = '', newStatus} = news
    const state = getState()
    const change = questionChange(news, {
      isStored: !isEmpty(state.questions[questionId]),
      currentContestId: selectCurrentContestId(state),
    })
    if (change === 'setStatus') {
      const status = newStatus as GolfQuestion['status']
      newestQuestions.tell(questionId, {status})
      dispatch(updateQuestionStatus({questionId, status}))
    }
    if (change === 'load') {
      await spread()
      const questions = await untilRead(() =>
        readQuestionsOf(contestId, [questionId]),
      )
      const question = questions?.[0]
      if (!isEmpty(question)) dispatch(addQuestion({question}))
    }
  }
