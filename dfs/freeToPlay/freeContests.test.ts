/*
 * Runs the hooks of both free contests against a local backend and checks which answers end up in
 * the booked entry. An adapter gives the two hooks one shape, so a test can open a contest, type
 * numbers and submit without knowing its kind. The tests then interfere between those steps: they
 * change the entry on the server, delay a save or drop its answer.
 */
import {services} from '@dfs/services'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {act, waitFor} from '@testing-library/react-native'
import mapValues from 'lodash/mapValues'
import set from 'lodash/set'
import {useGameScoreContest} from './gameScore/useGameScoreContest'
import {useMultiSportContest} from './multiSport/useMultiSportContest'

const SCORE_SIX = 'contest-score-six'
const SUNDAY_FIVE = 'contest-sunday-five'
type Id = typeof SCORE_SIX | typeof SUNDAY_FIVE

const server = withLocalBackend()
const entries = () => server.backend.world.fantasy.entries.values()
/**
 * Finds the first entry whose id has a digit after "entry-". The `!` only quiets the type check:
 * before anything is booked this is undefined.
 */
const booked = () => [...entries()].find(({id}) => /^entry-\d/.test(id))!

type Contest = Pick<
  ReturnType<typeof useGameScoreContest>,
  'isEditing' | 'isSaving' | 'submit'
> & {
  contest?: object
  answers: Record<string, number | undefined>
  answer: (questionId: string, value: number) => void
}

/** Both contests as one: each question is answered with a number. */
const contests: Record<Id, () => Contest> = {
  [SCORE_SIX]: () => {
    const {scores, setScore, ...contest} = useGameScoreContest({
      contestId: SCORE_SIX,
    })
    return {
      ...contest,
      answers: mapValues(scores, ({home}) => home),
      // Only the home score is typed and read back, so that one number stands for a whole answer.
      answer: (id: string, home: number) => setScore(id, 'home', home),
    }
  },
  [SUNDAY_FIVE]: () => {
    const {answers, setAnswer, ...contest} = useMultiSportContest({
      contestId: SUNDAY_FIVE,
    })
    return {
      ...contest,
      answers: mapValues(answers, ({choiceValue}) => Number(choiceValue)),
      answer: (id: string, value: number) =>
        setAnswer(id, {choiceValue: String(value)}, 0),
    }
  },
}
/**
 * The same number in the form in which the server keeps an answer, for comparing with or
 * overwriting a booked entry.
 */
const answerOf = {
  [SCORE_SIX]: (home: number) => ({home}),
  [SUNDAY_FIVE]: (value: number) => ({choiceValue: String(value)}),
}

async function open(contestId: Id) {
  const {result, unmount} = renderUseCase(contests[contestId])
  await waitFor(() => expect(result.current.contest).toBeDefined())
  const answers = () => Object.values(result.current.answers)
  const submit = async () => {
    act(() => result.current.submit())
    // Returning only once saving has begun keeps a later wait for its end from passing before it
    // has started.
    await waitFor(() => expect(result.current.isSaving).toBe(true))
  }
  return {result, unmount, answers, submit}
}

beforeEach(async () => {
  const config = services.configService.getCurrentConfig()!
  // `set` changes the current config in place, so this has to come before a contest is rendered.
  set(config, 'defaults.settings.polling.entries', [10])
  await server.signIn()
})

test.each<Id>([SCORE_SIX, SUNDAY_FIVE])(
  'an entry to %s is shown as it was changed elsewhere, under what is typed',
  async contestId => {
    const questions = [
      ...server.backend.world.fantasy.contests.get(contestId)!.questions.keys(),
    ]
    const all = (value: number) =>
      Object.fromEntries(questions.map(id => [id, answerOf[contestId](value)]))
    // Books the entry through the service, so the page finds one that it did not make itself.
    await services.contestService.createPickEmContestEntry({
      contestId,
      groupIds: [],
      selections: all(1),
    })
    const first = await open(contestId)
    expect(new Set(first.answers())).toEqual(new Set([1]))
    first.unmount()

    // Changed while no page is open; the next page may show the earlier answers first, hence the
    // wait for the 2s.
    booked().answers = all(2)
    const {result, answers, submit} = await open(contestId)
    await waitFor(() => expect(new Set(answers())).toEqual(new Set([2])))
    const [changed = ''] = questions
    act(() => result.current.answer(changed, 7))
    // The contest is still open here.
    booked().answers = all(3)
    await submit()
    // The typed 7 wins for its own question alone. The others must keep the 3s set just before the
    // submit and not fall back to the 2s shown earlier.
    await waitFor(() =>
      expect(booked().answers).toMatchObject({
        ...all(3),
        [changed]: answerOf[contestId](7),
      }),
    )
  },
)

test('a score that is corrected while the first one is still being saved counts', async () => {
  const path = '/api/v5/*/entries'
  // Holds up only the first save. `submit` returns while that one is still under way, so the page
  // closes and reopens before its answer arrives.
  server.backend.faults.add({path, delay: 1000, times: 1})
  const first = await open(SCORE_SIX)
  await first.submit()
  first.unmount()

  const {result, submit} = await open(SCORE_SIX)
  const [id = ''] = Object.keys(result.current.answers)
  act(() => result.current.answer(id, 2))
  await submit()
  // The entry may not exist yet on the first tries, hence the `?.`.
  await waitFor(() => expect(booked()?.answers[id]).toMatchObject({home: 2}))
})

test('a score that is corrected after a lost answer replaces the first one', async () => {
  const {result, submit} = await open(SCORE_SIX)
  const [id = ''] = Object.keys(result.current.answers)
  const enter = async (score: number) => {
    act(() => result.current.answer(id, score))
    await submit()
    await waitFor(() => expect(result.current.isSaving).toBe(false))
  }
  // The server books the entry but its answer is lost. With the history failing as well, the page
  // can't learn from there that the entry exists.
  const faults = server.backend.faults
  faults.add({path: '/api/v5/*/entries', afterWork: true, drop: true, times: 1})
  faults.add({path: '*/ftp-history', status: 500, times: 0})
  await enter(1)
  faults.clear()

  await enter(2)
  // By now the page knows of the entry, and the typed 2 has survived instead of being replaced by
  // the booked 1.
  expect(result.current).toMatchObject({isEditing: true, answers: {[id]: 2}})
  await submit()
  await waitFor(() => expect(booked().answers[id]).toMatchObject({home: 2}))
})
