import {store} from '@dfs/store'
import {selectContestEntry} from '@dfs/store/selectors'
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
  const {contest} = await act(() => result.current.fetchGameScoreContest())
  const answers = (score: number) =>
    Object.fromEntries(
      contest!.questions.map(({_id}) => [_id, {home: score, away: 0}]),
    )
  const path = '/api/v5/*/entries'
  server.backend.faults.add({path, workLater: 200, times: 1})
  const selections = answers(0)
  expect(
    await act(() => result.current.submitEntry({contestId, selections})),
  ).toEqual({error: null})
  expect(server.asked(path)).toHaveLength(1)

  const own = () => selectContestEntry({contestId})(store.getState())!
  const change = {entry: own(), selections: answers(3)}
  await act(() => result.current.editGameScoreEntry(change))
  expect(own().gameScoreSelections![0]!.selection).toEqual({home: 3, away: 0})
  const booked = server.backend.world.fantasy.entries.get(own()._id)!
  expect(booked.answers).toEqual(answers(3))

  const again = await act(() =>
    result.current.submitEntry({contestId, selections}),
  )
  expect(again).toMatchObject({error: {errorCode: 'contest.15'}})
})
