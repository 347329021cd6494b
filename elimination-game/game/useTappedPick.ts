import {keepAsking} from '@platform/async/untilAnswered'
import {within} from '@platform/async/within'
import {useEffect} from 'react'
import {getAnswers} from '../operations/getAnswers'
import {land} from '../operations/land'
import {submitEntryAnswer} from '../operations/submitEntryAnswer'
import {res} from '../store/res'
import {
  answerSelector,
  entriesSelector,
  questionsForContestSelector,
} from '../store/selectors'
import {setTapped} from '../store/slices/answer'
import {store, useSelected, useStoreSelector} from '../store/store'

/** A round lasts some seconds. */
const LONGEST_WAIT = 3000
const LONGEST_PAUSE = 1000

/**
 * A pick counts from its tap on: it is sent again until the server has it. Once the round
 * is locked, the server's list of picks decides.
 */
export function useTappedPick(contestId: string): void {
  const {tapped} = useStoreSelector(answerSelector)
  const {questions} = useSelected(questionsForContestSelector, contestId)
  const {entry} = useSelected(entriesSelector, contestId)
  const entryId = entry?._id ?? ''
  const isOpen =
    questions[tapped?.questionId ?? '']?.status === res.QuestionStatus.Available

  useEffect(() => {
    if (!tapped) return
    const {questionId, selection} = tapped
    const send = () =>
      submitEntryAnswer(contestId, entryId, questionId, selection.choiceId)
    if (isOpen) {
      return keepAsking(() => within(LONGEST_WAIT, send()), LONGEST_PAUSE)
    }
    return keepAsking(async () => {
      await land(getAnswers(contestId, entryId))
      const {answer} = store.getState()
      if (answer.tapped === tapped) store.dispatch(setTapped({}))
    })
  }, [contestId, entryId, tapped, isOpen])
}
