/*
 * Picks questions, choices and players from the store and works out which questions still take
 * picks. The status is filtered in a memoized selector, while lock times are compared with the
 * clock outside that cache. The same state can therefore give a different answer later, and
 * nothing in the store announces it.
 */
import {res} from '@app/constants/res'
import {clock} from '@platform/clock'
import {createSelector} from '@reduxjs/toolkit'
import type {GolfQuestion} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import uniqBy from 'lodash/uniqBy'
import type {GolfRootState} from '../rootReducer'
import {selectAnsweredQuestionIds} from './entries'
import {type Selector, storedOf} from './state'

export const selectQuestions = (state: GolfRootState) => state.questions
export const selectChoices = (state: GolfRootState) => state.choices
/** Skip the flag `initialized` on a walk. */
export const selectPlayers = (state: GolfRootState) => state.players

/**
 * Ids without a stored question are left out, so positions in the result needn't match those in
 * ids.
 */
export const selectQuestionsByIds = (ids: readonly string[] | undefined) =>
  createSelector([selectQuestions], questions => storedOf(questions, ids))

export const selectChoicesByIds = (ids: readonly string[] | undefined) =>
  createSelector([selectChoices], choices => storedOf(choices, ids))

export const selectPlayersByIds = (ids: readonly string[] | undefined) =>
  createSelector([selectPlayers], players => storedOf(players, ids))

export const selectAvailableQuestions = createSelector(
  [selectQuestions],
  questions =>
    Object.values(questions).filter(
      ({status}) => status === res.Questions.Status.Available,
    ),
)

/** In milliseconds; not a number for a question that never locks by itself. */
const timeToLock = ({lockBehavior}: GolfQuestion): number =>
  Date.parse(lockBehavior?.details?.lockTime ?? '') - clock.now()

/** The questions of a view that still take picks. */
export function selectAnswerableQuestions({
  label,
  roundIndex,
}: {
  label: string
  roundIndex?: number
}): Selector<GolfQuestion[]> {
  // This cache belongs to one call of selectAnswerableQuestions. The filter on time below still
  // makes a new array at each run. It is written as a negation because NaN < 0 is false: a
  // question without a lock time stays in.
  const selectOfView = createSelector([selectAvailableQuestions], questions =>
    uniqBy(
      questions.filter(question => {
        // A question without a round passes in each round's view; one of round 2 passes only if
        // roundIndex is 2.
        const round = question.extendedFields?.roundIndex
        return (
          !isEmpty(question) &&
          question.labels?.includes(label) &&
          (!round || round === roundIndex)
        )
      }),
      '_id',
    ),
  )
  // Locks close with time, not with a change of the store.
  return state =>
    selectOfView(state).filter(question => !(timeToLock(question) < 0))
}

/** The live question to offer next. */
export const selectLiveQuestion: Selector<GolfQuestion | undefined> = state => {
  const answered = selectAnsweredQuestionIds(state)
  // Here NaN > 0 is false too, but without a negation: a question that never locks by itself isn't
  // offered as a live one.
  return selectAvailableQuestions(state).find(
    question =>
      question.labels?.[0] === res.Wagering.live &&
      timeToLock(question) > 0 &&
      !answered.has(question._id),
  )
}
