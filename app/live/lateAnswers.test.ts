import {questionUpdated} from '@app/loading/questionUpdated'
import {store} from '@app/store'
import {resetAllStateAction} from '@app/store/rootReducer'
import {setContests} from '@app/store/slices/contests'
import {addQuestions} from '@app/store/slices/questions'
import {setCurrentContestId} from '@app/store/slices/ui'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {
  contestStatusUpdated,
  contestUpdated,
  scoreboardUpdated,
} from './contestEvents'

const {dispatch, getState} = store
const ofC = {contestId: 'c'}
const graphQL = jest.fn()
managers.fill({
  configManager: {getCurrentConfig: () => ({})},
  networkingManager: {graphQL},
} as unknown as ManagerRegistry)

/** The server works on its answer while the events go on. */
const answerLate = (data: object) =>
  graphQL.mockImplementationOnce(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000))
    return {data}
  })

beforeEach(() => {
  jest.useFakeTimers()
  dispatch(resetAllStateAction())
  dispatch(setCurrentContestId({currentContestId: 'c'}))
})
afterEach(() => jest.useRealTimers())

test('a resolved question stays resolved', async () => {
  const question = {_id: 'q', status: 'available'} as const
  dispatch(addQuestions({questions: [question]}))
  const news = {contestId: 'c', questionId: 'q'}
  answerLate({contests: [{questions: [{...question, title: 'Putt'}]}]})
  const early = dispatch(questionUpdated(news))
  await jest.advanceTimersByTimeAsync(600)
  await dispatch(questionUpdated({...news, newStatus: 'resolved'}))
  await jest.advanceTimersByTimeAsync(1000)
  await early
  expect(getState().questions.q).toEqual({
    _id: 'q',
    status: 'resolved',
    title: 'Putt',
  })
})

const nothing = () => async () => {}

test.each([
  ['last pass', scoreboardUpdated({...ofC, pass: 2}), {lastScoreboardPass: 2}],
  [
    'status',
    contestStatusUpdated({...ofC, newStatus: 'upcoming'}, nothing),
    {status: 'upcoming'},
  ],
])('a contest’s %s doesn’t go back', async (_, news, expected) => {
  const contest = {_id: 'c', status: 'shell', lastScoreboardPass: 1} as const
  dispatch(setContests({contests: [contest]}))
  answerLate({contests: [contest]})
  const early = dispatch(contestUpdated(ofC))
  await jest.advanceTimersByTimeAsync(600)
  await dispatch(news)
  await jest.advanceTimersByTimeAsync(1000)
  await early
  expect(getState().contests.c).toMatchObject(expected)
})
