/*
 * Drives the squad hooks together against a local back-end and the app's store, as a screen would.
 * The hook tests start from squadScreen, which signs in, renders the hooks, waits for the contest
 * and returns a way to press players. Changes are made in the back-end's world first and then
 * announced by a live event, so a test passes only if the hooks read again. The last test needs
 * none of this and checks markMoves alone.
 */
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {useMilestones} from '@dfs/squad/review/useMilestones'
import {markMoves} from '@dfs/squad/thresholds'
import {store} from '@dfs/store'
import type {FantasyQuestion} from '@dfs/store/records'

import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {act, waitFor} from '@testing-library/react-native'
import uniqBy from 'lodash/uniqBy'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useGetSquadEntryThresholds} from './useGetSquadEntryThresholds'
import {useGetSquadMaxEntryFee} from './useGetSquadMaxEntryFee'
import {useGetSquadPickSelection} from './useGetSquadPickSelection'
import {useMakeSquadSelection} from './useMakeSquadSelection'

const server = withLocalBackend()
const contestId = 'contest-corvana'
const THRESHOLDS = '*/entries/thresholds'

// With a fixed random number, whatever draws on it behaves the same in each run. Restoring
// afterwards also removes the spies on LibrarySetup, so each test counts its own calls.
beforeEach(() => jest.spyOn(Math, 'random').mockReturnValue(0))
afterEach(() => jest.restoreAllMocks())

async function squadScreen() {
  await server.signIn()
  // The render callback reads this variable anew on each render, so changing it has no effect
  // until rerender runs.
  let pressed: FantasyQuestion = {_id: ''}
  const {result, rerender} = renderUseCase(() => ({
    contest: useGetSquadPickSelection({contestId}),
    quote: useGetSquadEntryThresholds({contestId}),
    fee: useGetSquadMaxEntryFee({contestId}),
    ...useMakeSquadSelection({contestId, question: pressed}),
  }))
  await waitFor(() => expect(result.current.contest.contest).toBeTruthy())
  const [league] = result.current.contest.contest!.sections!
  // One player of each team comes first, then the others, with repeats dropped by _id: A1, A2, B1
  // of teams A and B become A1, B1, A2. The first picks of a test are thus from different teams as
  // far as there are teams.
  const {questions: all} = league!.statistics![0] as unknown as {
    questions: FantasyQuestion[]
  }
  // Players of one team alone make no squad.
  const questions = uniqBy([...uniqBy(all, 'teamId'), ...all], '_id')
  const press = (question: FantasyQuestion) => {
    // The order matters: selectChoice closes over the question of its render, so without the
    // rerender it would act on the player pressed before.
    pressed = question
    rerender({})
    act(() => result.current.selectChoice())
  }
  return {result, questions, press}
}
const picked = () =>
  Object.keys(store.getState().squad[contestId]?.selections ?? {})

/** More is expected of a player from now on. */
function move({_id: questionId}: FantasyQuestion): void {
  // The event carries ids only. The raised projection reaches a hook only when it asks the
  // back-end again.
  const {questions} = server.backend.world.fantasy.contests.get(contestId)!
  const changed = questions.get(questionId)!
  if (changed.kind === 'squad') changed.projection += 10
  sseEventEmitter.emit('questionUpdated', {contestId, questionId})
}

test('a squad is quoted once it is complete, and a fourth player is refused', async () => {
  const nag = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  const {result, questions, press} = await squadScreen()
  const [first, second, third, fourth] = questions
  press(first!)
  press(second!)
  // Two picks are not yet a valid entry, so the read has no key and nothing is asked.
  expect(server.asked(THRESHOLDS)).toEqual([])
  press(third!)
  await waitFor(() => expect(result.current.quote.thresholds).toHaveLength(4))
  await waitFor(() => expect(result.current.fee.maxEntryFee).toBe(5000))
  // The limit is three here: the third press found two picks and went in, this one finds three and
  // leaves the squad as it was.
  press(fourth!)
  expect(picked()).toHaveLength(3)
  expect(nag.mock.calls[0]![0].i18nKey).toBe('pickSelection.errors.maxLegs')
  // Pressing a picked player takes them out. The quote goes in the same render, without waiting
  // for the back-end.
  press(third!)
  expect(result.current.quote.thresholds).toBeNull()
})

test('a change of a picked player moves the table, however many others follow', async () => {
  const {result, questions, press} = await squadScreen()
  for (const question of questions.slice(0, 3)) press(question)
  await waitFor(() => expect(result.current.quote.thresholds).toHaveLength(4))
  move(questions[0]!)
  // This event names a player outside the squad. It is ignored, and must not swallow the reading
  // that the event before it called for.
  sseEventEmitter.emit('questionUpdated', {contestId, questionId: 'another'})
  const marks = () =>
    result.current.quote.thresholds?.map(({directionMoved}) => directionMoved)
  // The projection went up by 10, so each of the four steps starts higher than the one in its
  // place before. The marks fade once MARKS_SHOW_FOR_MS is over.
  await waitFor(() => expect(marks()).toEqual(['up', 'up', 'up', 'up']))
  await waitFor(() => expect(marks()?.[0]).toBe('neutral'))
})

test('milestones that have moved count once the player has accepted them', async () => {
  const ask = jest.spyOn(LibrarySetup.getInstance(), 'showPopup')
  const {result: squad, questions, press} = await squadScreen()
  for (const question of questions.slice(0, 3)) press(question)
  const {result} = renderUseCase(() =>
    useMilestones({contestId, quoted: null, entryFee: 500}),
  )
  const accepted = () => result.current.accepted?.[0]?.start
  // With nothing quoted beforehand, the first table counts as accepted without a question.
  await waitFor(() => expect(accepted()).toBeTruthy())
  const before = accepted()

  move(questions[0]!)
  const newest = () => squad.current.quote.thresholds?.[0]?.start
  await waitFor(() => expect(newest()).not.toBe(before))
  // The table has moved, so the old acceptance no longer holds. Asking alone doesn't renew it
  // either; only the popup's first button does.
  expect(accepted()).toBeUndefined()
  act(() => result.current.ask())
  expect(accepted()).toBeUndefined()
  act(() => void ask.mock.calls[0]?.[0].buttons?.[0]?.onPress?.())
  expect(accepted()).toBe(newest())
})

test('who may stake nothing more is not offered the contest’s maximum', async () => {
  const {result, questions, press} = await squadScreen()
  const path = '*/max-entry-fee'
  const answer = {body: '{"maxEntryFee":0}', contentType: 'application/json'}
  // Only the first request gets this answer, so the squad picked next is told the usual maximum.
  server.backend.faults.add({path, ...answer, times: 1})
  for (const question of questions.slice(0, 3)) press(question)
  await waitFor(() => expect(result.current.fee.hasNothingLeft).toBe(true))

  // The delay leaves time to look at the fee between two squads: the third player goes out, the
  // fourth comes in, and until the new answer arrives the 0 must stay instead of the contest's own
  // maximum.
  server.backend.faults.add({path, delay: 200, times: 1})
  press(questions[2]!)
  press(questions[3]!)
  expect(result.current.fee.maxEntryFee).toBe(0)
  await waitFor(() => expect(result.current.fee.maxEntryFee).toBe(5000))
  expect(result.current.fee.hasNothingLeft).toBe(false)
})

test('players who can’t be picked any more leave the squad', async () => {
  const nag = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  const {questions, press} = await squadScreen()
  press(questions[0]!)
  press(questions[1]!)
  const {questions: known} =
    server.backend.world.fantasy.contests.get(contestId)!
  // Only the back-end knows of the lock at first. The event makes the contest be read again, and
  // that reading has the picks checked.
  known.get(questions[0]!._id)!.status = 'locked'
  sseEventEmitter.emit('cbeContestUpdated', {contestId})
  await waitFor(() => expect(picked()).toEqual([questions[1]!._id]))
  expect(nag).toHaveBeenCalledTimes(1)
})

test('steps are compared with what stood in their place', () => {
  const step = (start: number) => ({tier: 1, multiplier: 2, start})
  // Steps are paired by position: 12 against 10 is up, 20 against 20 neutral, 28 against 30 down,
  // and 40 has no predecessor, so it stays neutral.
  const marks = markMoves(
    [step(12), step(20), step(28), step(40)],
    [step(10), step(20), step(30)],
  ).map(({directionMoved}) => directionMoved)
  expect(marks).toEqual(['up', 'neutral', 'down', 'neutral'])
})
