/*
 * Turns news of a changed question into the smallest update that the store needs. A pure function
 * weighs the news against what is stored and which contest is current, and the thunk carries out
 * its verdict: it sets the status in place, reads that one question again, or does nothing.
 */
import {configNow} from '@app/config/configNow'
import type {GolfThunk} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {updateQuestionStatus} from '@app/store/slices/questions'
import {fetchQuestions} from '@app/store/thunks/questions'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import {readSoon} from '@platform/reads'
import type {GolfQuestion} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import {load} from './load'

export type QuestionNews = Pick<
  RealtimeEventPayload,
  'contestId' | 'questionId' | 'newStatus' | 'noClientRefreshNeeded'
>

/** What a changed question asks for, if anything. */
export function questionChange(
  {contestId, newStatus, noClientRefreshNeeded}: QuestionNews,
  {isStored, currentContestId}: {isStored: boolean; currentContestId: string},
): 'setStatus' | 'load' | undefined {
  // Comes first, as it costs no request. The contest isn't compared here, so a stored question of
  // another contest gets its new status too.
  if (newStatus && isStored) return 'setStatus'
  // With noClientRefreshNeeded true, a stored question is left alone, but one that isn't stored is
  // still wanted.
  const isWanted = noClientRefreshNeeded !== true || !isStored
  // The truth test keeps an empty contest id from matching an empty current one.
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
      // The verdict 'setStatus' requires a truthy newStatus, so the cast can't hide an undefined.
      const status = newStatus as GolfQuestion['status']
      dispatch(updateQuestionStatus({questionId, status}))
    }
    if (change === 'load') await readSoon(questionOf(contestId, questionId))
  }

/** Whatever its status. */
const questionOf = (contestId: string, questionId: string) =>
  load('question', [contestId, questionId], () =>
    fetchQuestions(configNow()?.defaults?.urls?.graphql ?? '', {
      ids: [contestId],
      questionIds: [questionId],
    }),
  )
