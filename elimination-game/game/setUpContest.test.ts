/*
 * Runs the set-up hook against the real store, to show that a change of user clears the entry and
 * the answers while a plain rerender doesn't.
 */
import {renderHook} from '@testing-library/react-native'
import {answerSelector, entriesSelector} from '../store/selectors'
import {setAnswers} from '../store/slices/answer'
import {setEntry} from '../store/slices/entries'
import {store} from '../store/store'
import {useContestSetup} from './setUpContest'

test('the next player on the same phone has no entry and no picks yet', () => {
  const contestId = 'c1'
  const {rerender} = renderHook(
    ({userId}: {userId: string}) => useContestSetup(contestId, userId),
    {initialProps: {userId: 'first'}},
  )
  const known = () => [
    entriesSelector(contestId)(store.getState()).entry?._id,
    answerSelector(store.getState()).answers.length,
  ]
  // Filled in after the first render, because that render's effect touches the answers too.
  store.dispatch(setEntry({contestId, entry: {_id: 'e1'}}))
  store.dispatch(setAnswers({answers: [{_id: 'a1', questionId: 'q1'}]}))
  rerender({userId: 'first'})
  expect(known()).toEqual(['e1', 1])

  // The store still holds "first" as its user when the effect runs, and this difference triggers
  // the reset.
  rerender({userId: 'second'})
  expect(known()).toEqual([undefined, 0])
})
