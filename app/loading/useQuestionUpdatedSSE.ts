/*
 * Gives a stable handler that passes news of a question on to the store, with an empty object in
 * place of missing news.
 */
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import {type QuestionNews, questionUpdated} from './questionUpdated'

export function useQuestionUpdatedSSE() {
  const dispatch = useGolfDispatch()
  const onQuestionUpdated = useCallback(
    (news?: QuestionNews | null) =>
      start(dispatch(questionUpdated(news ?? {}))),
    [dispatch],
  )
  return {onQuestionUpdated}
}
