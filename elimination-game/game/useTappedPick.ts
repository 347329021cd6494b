import {useRead} from '@platform/reads/useRead'
import {getAnswers} from '../operations/getAnswers'
import {land} from '../operations/land'
import {LONGEST_PAUSE} from '../operations/readGame'
import {res} from '../store/res'
import {
  answerSelector,
  entriesSelector,
  questionsForContestSelector,
} from '../store/selectors'
import {setTapped} from '../store/slices/answer'
import {store, useSelected, useStoreSelector} from '../store/store'

/** Once the round is locked, the server's list of picks decides whether the tap counts. */
export function useTappedPick(contestId: string): void {
  const {tapped} = useStoreSelector(answerSelector)
  const {questions} = useSelected(questionsForContestSelector, contestId)
  const {entry} = useSelected(entriesSelector, contestId)
  const entryId = entry?._id ?? ''
  const questionId = tapped?.questionId ?? ''
  // One of another contest is none of this one's.
  const round = questions[questionId]
  const isOver = !!round && round.status !== res.QuestionStatus.Available

  useRead({
    key:
      entryId && isOver
        ? ['live game', 'picks', entryId, questionId]
        : undefined,
    ask: () => land(getAnswers(contestId, entryId)),
    take: () => store.dispatch(setTapped({})),
    longestPause: LONGEST_PAUSE,
  })
}
