import {res} from '@app/constants/res'
import {type GolfThunk, useGolfDispatch} from '@app/store'
import {selectCurrentContestId, selectQuestions} from '@app/store/selectors'
import {updateQuestions} from '@app/store/slices/questions'
import {keepAsking} from '@platform/async/untilAnswered'
import keyBy from 'lodash/keyBy'
import {useEffect} from 'react'
import {readQuestionsOf} from './readQuestionsOf'

const {Resolved, Canceled} = res.Questions.Status
const OVER: (string | undefined)[] = [Resolved, Canceled]

const readHeldQuestions = (): GolfThunk => async (dispatch, getState) => {
  const contestId = selectCurrentContestId(getState())
  const questionIds = Object.values(selectQuestions(getState()))
    .filter(({status}) => !OVER.includes(status))
    .map(({_id}) => _id)
  if (!contestId || questionIds.length === 0) return
  const questions = await readQuestionsOf(contestId, questionIds)
  dispatch(updateQuestions({questions: keyBy(questions, '_id')}))
}

/** One that was locked or answered unheard would still take picks. */
export function useHeldQuestions(): void {
  const dispatch = useGolfDispatch()
  useEffect(() => keepAsking(() => dispatch(readHeldQuestions())), [dispatch])
}
