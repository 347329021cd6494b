/*
 * Checks how free entries are submitted and changed when answers get lost, when the entry moves on
 * meanwhile, or when another player signs in. The hooks run against the local backend, whose
 * faults either drop a request, or let it do its work and drop only the answer. Results are
 * compared in three places: what the call returns, what the store holds and what the backend has
 * booked.
 */
import {answered} from '@dfs/errors/answered'
import {tellError} from '@dfs/errors/tellError'
import * as messages from '@dfs/navigation/messages'
import {services} from '@dfs/services'
import {store} from '@dfs/store'
import {selectContestEntry} from '@dfs/store/selectors'
import {setEntry} from '@dfs/store/slices/entries'
import {act} from '@testing-library/react-native'
import {useGetPickEmContest} from '../contests/useGetPickEmContest'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useSubmitFTPEntry} from './useSubmitFTPEntry'

const server = withLocalBackend()
const contestId = 'contest-score-six'

test('a free entry whose answer got lost is found, and its scores can change', async () => {
  await server.signIn()
  const {result} = renderUseCase(() => ({
    ...useGetPickEmContest({contestId}),
    ...useSubmitFTPEntry(),
  }))
  const {contest} = answered(
    await act(() => result.current.fetchGameScoreContest()),
  )
  // Gives every question the same score, so answers(3) has {home: 3, away: 0} for each.
  const answers = (score: number) =>
    Object.fromEntries(
      contest!.questions.map(({_id}) => [_id, {home: score, away: 0}]),
    )
  const path = '/api/v5/*/entries'
  // The connection breaks first and the entry is booked 200 ms later, so it isn't there yet when
  // the request fails.
  server.backend.faults.add({path, workLater: 200, times: 1})
  const selections = answers(0)
  expect(
    await act(() => result.current.submitEntry({contestId, selections})),
  ).toEqual({error: null})
  // One request means that the entry was found by looking for it, not by sending it again.
  expect(server.asked(path)).toHaveLength(1)

  // Reads the store on each call, as the entry is replaced when its scores change.
  const own = () => selectContestEntry({contestId})(store.getState())!
  const change = {entry: own(), selections: answers(3)}
  // The change is saved and only its answer is lost, so the call has to end without an error.
  const lost = {afterWork: true, drop: true, times: 1}
  const edits = '/api/v4/*/entries/*'
  server.backend.faults.add({path: edits, ...lost})
  expect(await act(() => result.current.editGameScoreEntry(change))).toEqual({
    error: null,
  })
  expect(own().gameScoreSelections![0]!.selection).toEqual({home: 3, away: 0})
  const booked = server.backend.world.fantasy.entries.get(own()._id)!
  expect(booked.answers).toEqual(answers(3))

  // Without afterWork the change is never saved, so here the same silence has to end as an error.
  server.backend.faults.add({path: edits, drop: true, times: 1})
  const unsaved = {entry: own(), selections: answers(4)}
  const ended = await act(() => result.current.editGameScoreEntry(unsaved))
  expect(ended.error).toBeTruthy()

  // What is there holds other scores, whether the server says so or nobody does.
  const again = () =>
    act(() => result.current.submitEntry({contestId, selections}))
  // This sends the scores of 0 again while 3 is booked. The first time the server refuses it. The
  // second time the request is dropped, and the entry that is there can't pass for this one.
  expect(await again()).toMatchObject({error: {errorCode: 'contest.15'}})
  server.backend.faults.add({path, drop: true, times: 1})
  expect((await again()).error).toBeTruthy()
})

test('an entry that has started since it was changed stays so', async () => {
  await server.signIn()
  const entry = {
    ...{_id: 'own', contestId, status: 'upcoming' as const},
    gameScoreSelections: [{questionId: 'game', selection: {home: 1}}],
  }
  const {contestService} = services
  jest
    .spyOn(contestService, 'editPickEmContestEntry')
    .mockImplementationOnce(async () => {
      // The entry starts while its change is under way. The edit was given an entry that is still
      // 'upcoming', so writing that one back whole would undo the start.
      store.dispatch(setEntry({entry: {...entry, status: 'active'}}))
      return {} as never
    })
  const {result} = renderUseCase(() => useSubmitFTPEntry())
  const selections = {game: {home: 2}}
  await act(() => result.current.editGameScoreEntry({entry, selections}))
  expect(store.getState().entries.own).toMatchObject({
    status: 'active',
    gameScoreSelections: [{selection: {home: 2}}],
  })
})

test('how the entry of a player who has left ended is nothing for the next one', async () => {
  const showNagAlert = jest.spyOn(messages, 'showNagAlert').mockReturnValue()
  await server.signIn()
  const {result} = renderUseCase(() => useSubmitFTPEntry())
  const {submitEntry} = result.current
  // The delay of 500 ms leaves time for the other player to sign in before the answer.
  server.backend.faults.add({path: '/api/v5/*/entries', delay: 500, times: 1})
  let entering: ReturnType<typeof submitEntry> | undefined
  // The promise is kept and not awaited, so that the sign-in below falls into the wait.
  act(() => {
    entering = submitEntry({contestId, selections: {}})
  })
  await server.signIn('rookie')
  const ended = await act(async () => entering)
  // Whatever the call returned, telling it must show no alert to the player who is there now.
  tellError(ended?.error)
  expect(server.asked('*/ftp-history')).toEqual([])
  expect(showNagAlert).not.toHaveBeenCalled()
})
