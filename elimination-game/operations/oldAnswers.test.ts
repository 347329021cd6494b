/*
 * Checks that what arrives late, or was read too early, doesn't undo what the store has learned
 * since. `fetchGraphQL` is mocked: `answerNext` queues an answer that is ready at once, `holdNext`
 * one that the test releases itself. Three of the tests ask an old question, let something newer
 * reach the store, then release the old answer and see what stands. The store is shared, and only
 * the active contest is set anew before each test.
 */
import {handlers} from '../liveEvents/handlers'
import {selectCurrentAnswer} from '../store/selectors'
import {setActiveContestId, setLockTime} from '../store/slices/game'
import {store} from '../store/store'
import {fetchGraphQL} from './fetchGraphQL'
import {getAnswers} from './getAnswers'
import {getContest} from './getContest'
import {getQuestions} from './getQuestions'
import {land} from './land'
import {submitEntryAnswer} from './submitEntryAnswer'

jest.mock('./fetchGraphQL', () => ({
  fetchGraphQL: jest.fn(),
  // The mock replaces the whole module, so this is needed too: `getContest` takes its `groupId`
  // from it.
  gameConfig: () => ({groupId: 'everyone'}),
}))

const contestId = 'c'
const pick = (round: number) => ({
  _id: `a${round}`,
  questionId: `q${round}`,
  selection: {choiceId: 'heads'},
})
const round = (status: string) => ({
  contestQuestions: {
    questions: [
      {
        _id: 'q',
        status,
        questionGrouping: {identifier: '1'},
        lockBehavior: {details: {lockTime: 'then'}},
      },
    ],
    choices: [],
  },
})

/** The next question's answer comes when the test says so. */
function holdNext(): (data: object) => void {
  // Only a placeholder: a promise runs its executor at once, so the real `resolve` is in place
  // before the return.
  let answer = (_: object) => {}
  const held = new Promise(resolve => {
    answer = resolve
  })
  jest.mocked(fetchGraphQL).mockReturnValueOnce(held)
  return answer
}
const answerNext = (data: object) =>
  jest.mocked(fetchGraphQL).mockResolvedValueOnce(data)

beforeEach(() => store.dispatch(setActiveContestId({contestId})))

test('the waiting room stays behind', async () => {
  const answer = holdNext()
  // The question is asked at once and takes the held answer, which leaves the one queued next to
  // the newer question.
  const old = land(getContest(contestId))
  answerNext({contest: {_id: contestId, status: 'active'}})
  await land(getContest(contestId))
  answer({contest: {_id: contestId, waitingRoom: {enabled: true}}})
  await old
  expect(store.getState().game.isInWaitingRoom).toBe(false)
})

test('the first round’s clock runs to its lock, though the contest was read just before', async () => {
  answerNext({contest: {_id: 'c2', waitingRoom: {enabled: true}}})
  answerNext(round('available'))
  store.dispatch(setActiveContestId({contestId: 'c2'}))
  // Asked first, so it takes the first queued answer, yet it is passed to `land` second: by the
  // time it lands the round is available, and the waiting room stays shut.
  const contest = getContest('c2')
  await land(getQuestions({contestId: 'c2'}), contest)
  expect(store.getState().game.lockTime).toBe('then')
})

test('a locked round stays locked', async () => {
  answerNext(round('available'))
  await land(getQuestions({contestId}))
  const answer = holdNext()
  const old = land(getQuestions({contestId}))
  handlers.onBulkQuestionStatusUpdated({
    contestId,
    questionGroupIdentifier: '1',
    newStatus: 'locked',
  })
  // Differs from the round's own `then`, which would be back if the old answer still set the
  // clock.
  store.dispatch(setLockTime({lockTime: 'now'}))
  answer(round('available'))
  await old
  const {game, question} = store.getState()
  expect(question[contestId]?.questions.q?.status).toBe('locked')
  expect(game.lockTime).toBe('now')
})

test('a pick stays', async () => {
  const answer = holdNext()
  const old = land(getAnswers(contestId, 'e'))
  answerNext({submitAnswer: {newAnswers: [pick(2)]}})
  await land(submitEntryAnswer(contestId, 'e', 'q2', 'heads'))
  // This older answer knows only the first pick; `a2` has to survive it.
  answer({getAnswers: [pick(1)]})
  await old
  const current = selectCurrentAnswer({questionId: 'q2'})(store.getState())
  expect(current._id).toBe('a2')
})
