/*
 * Brings questions that the store already holds up to date. The thunk gathers the ids of those
 * that aren't over, asks for them in one request and writes the answer back by id. Request and
 * write are handed to `questionNews.read` as two separate steps.
 */
import {res} from '@app/constants/res'
import type {GolfThunk} from '@app/store'
import {questionNews} from '@app/store/news'
import {selectQuestions} from '@app/store/selectors'
import {updateQuestions} from '@app/store/slices/questions'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {required} from '@services/shared/required'
import keyBy from 'lodash/keyBy'
import {load} from './load'

const {Resolved, Canceled} = res.Questions.Status
/**
 * The type admits undefined so that `includes` takes a question without a status; such a question
 * counts as not over and is asked for.
 */
const OVER: (string | undefined)[] = [Resolved, Canceled]

const fetchHeldQuestions =
  (contestId: string): GolfThunk =>
  async (dispatch, getState) => {
    // Read when the work runs, so questions stored since the subject was made are included.
    const questionIds = Object.values(selectQuestions(getState()))
      .filter(({status}) => !OVER.includes(status))
      .map(({_id}) => _id)
    // With nothing left to follow, no request is sent.
    if (questionIds.length === 0) return
    await questionNews.read(
      async () => {
        const {questions} = await answered(
          managers.get('contestManager').getQuestions({contestId, questionIds}),
        )
        return required(questions)
      },
      questions =>
        dispatch(updateQuestions({questions: keyBy(questions, '_id')})),
    )
  }

/**
 * The questions that the store holds of a contest, also of one that is over: what was locked
 * or answered unheard would still take picks.
 */
export const heldQuestions = (contestId: string) =>
  load('held questions', [contestId], () => fetchHeldQuestions(contestId))
