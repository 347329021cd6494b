/*
 * Runs the same three scenarios against a pick'em and a squad contest, with the real store and
 * hooks on a local backend. Each one signs in, puts a pick in the store, then renders the
 * contest's hook and changes something on the server or in the app's phase. What counts is how
 * often the server is asked, which picks survive and what is still offered.
 */
import {ContestRenderTypes} from '@dfs/enums/contests'
import {useSquadContest} from '@dfs/squad/contest/useSquadContest'
import {store} from '@dfs/store'
import type {FantasyQuestion} from '@dfs/store/records'
import {addSelection} from '@dfs/store/slices/pickEm'
import {
  addSelection as addPlayer,
  setActiveLeague,
} from '@dfs/store/slices/squad'
import {useGetMultiLineContest} from '@dfs/useCases/contests/useGetMultiLineContest'
import {useValidatePickEmSelections} from '@dfs/useCases/contests/useValidatePickEmSelections'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {useMissedReads} from '@dfs/useCases/signals/useMissedReads'
import {useValidateSquadSelections} from '@dfs/useCases/squad/useValidateSquadSelections'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {type AppPhase, appState} from '@platform/appState'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {act} from '@testing-library/react-native'

const server = withLocalBackend()
/**
 * Waits in real time, inside `act`, so that the delays of the backend and of the hooks really
 * elapse.
 */
const pass = (ms: number) =>
  act(() => new Promise(resolve => setTimeout(resolve, ms)))

const multiLine = {
  contestId: 'contest-pick-em',
  contestRenderType: ContestRenderTypes.multiLine,
}
const squad = {contestId: 'contest-corvana'}

/**
 * What differs between the two kinds: the path they are read from, how a pick is stored and found,
 * and the hooks that read and check. A third kind would need just another entry.
 */
const contests = [
  {
    name: 'pick’em',
    ...multiLine,
    list: '*/contests/multiLine/*',
    pick: (questionId: string) =>
      addSelection({
        ...multiLine,
        questionId,
        choiceId: 'c',
        sportdataKeys: [],
      }),
    // Pick'em picks are kept under the id and the render type together, squad picks under the id
    // alone.
    picks: () => store.getState().pickEm['contest-pick-em:multiLine'],
    useContest: () => useGetMultiLineContest(multiLine),
    useCheck: () => useValidatePickEmSelections(multiLine),
  },
  {
    name: 'squad',
    ...squad,
    list: '*/graphql',
    // The question is a stub with nothing but its id.
    pick: (_id: string) =>
      addPlayer({...squad, question: {_id} as FantasyQuestion}),
    picks: () => store.getState().squad[squad.contestId],
    useContest: () => useSquadContest({...squad, link: {}}),
    useCheck: () => useValidateSquadSelections(squad),
  },
]

/** Resolves to the question of a pick that is there. */
async function pickIn({contestId, pick}: (typeof contests)[number]) {
  await server.signIn()
  const {questions} = server.backend.world.fantasy.contests.get(contestId)!
  const [question] = questions.values()
  // As whoever has been there before.
  store.dispatch(setActiveLeague({contestId, leagueIndex: 0}))
  // The pick is stored before any hook is rendered, so it is already there when the contest is
  // first read.
  store.dispatch(pick(question!.id))
  return question!
}

test.each(contests)(
  'a $name contest that changes faster than it is read is shown, and its lost picks go',
  async contest => {
    const question = await pickIn(contest)
    question.status = 'suspended'
    // An answer takes 2500 ms but a change comes every 1500 ms. Reads begun at 0, 1500 and 3000 ms
    // would end at 2500, 4000 and 5500, so if each change threw away the read under way, nothing
    // would have arrived when the loop ends at 4500.
    server.backend.faults.add({path: contest.list, delay: 2500, times: 0})
    const {result} = renderUseCase<{contest?: unknown}>(contest.useContest)
    for (let change = 0; change < 3; change++) {
      await pass(1500)
      sseEventEmitter.emit('cbeContestUpdated', contest)
    }
    expect(result.current.contest).toBeDefined()
    // The question was suspended before the first read, so its pick must have been dropped by now.
    expect(contest.picks()?.selections).toEqual({})
  },
)

test.each(contests)(
  'after a return, a $name contest is read once and its picks are checked once',
  async contest => {
    const listeners: ((phase: AppPhase) => void)[] = []
    // Collects the listeners instead of following the real app, so that the test can play the
    // phases itself. It has to be in place before the hooks are rendered and subscribe.
    jest.spyOn(appState, 'onChange').mockImplementation(listener => {
      listeners.push(listener)
      return () => {}
    })
    // Pins whatever is drawn at random, so that the waits below mean the same on each run.
    jest.spyOn(Math, 'random').mockReturnValue(0)
    await pickIn(contest)
    renderUseCase<unknown>(() => {
      useMissedReads()
      return contest.useContest()
    })
    await pass(1000)
    // Two counts: reads of the contest, then requests to check its picks.
    const asked = () =>
      [contest.list, '*/questions'].map(path => server.asked(path).length)
    expect(asked()).toEqual([1, 1])

    for (const phase of ['background', 'active'] as const) {
      for (const follow of listeners) follow(phase)
    }
    await pass(300)
    // A return gives two reasons to catch up, the active phase and, 300 ms later, the reopened
    // stream. Together they may add one read and one check, from [1, 1] to [2, 2].
    sseEventEmitter.emit('reopened')
    await pass(2500)
    expect(asked()).toEqual([2, 2])
    // Gives the next contest in the table the real functions back.
    jest.restoreAllMocks()
  },
)

test.each(contests)(
  'a $name contest no longer offers what the server refuses',
  async contest => {
    const question = await pickIn(contest)
    const {result} = renderUseCase(() => {
      // Nothing is offered before the contest has loaded, and `JSON.stringify` then returns
      // undefined, hence the empty string. The id is sought with its quotes so that a longer id
      // containing it doesn't match.
      const offered = JSON.stringify(contest.useContest().contest) ?? ''
      const {validateSelections} = contest.useCheck()
      return {offers: offered.includes(`"${question.id}"`), validateSelections}
    })
    await pass(1000)
    expect(result.current.offers).toBe(true)
    // Locked after the read and without an event, so the app still offers the question until the
    // check is refused.
    question.status = 'locked'
    await act(() => result.current.validateSelections())
    await pass(2000)
    expect(result.current.offers).toBe(false)
  },
)
