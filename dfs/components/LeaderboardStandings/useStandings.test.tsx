/*
 * Releases the answers of a faked getLeaderboard in reverse order and checks that useStandings
 * keeps the newer one.
 */
import {useGetLeaderboard} from '@dfs/useCases/lobby/useGetLeaderboard'
import {act, renderHook} from '@testing-library/react-native'
import {useStandings} from './useStandings'

jest.mock('@dfs/useCases/lobby/useGetLeaderboard')

test('the standings of an earlier scoring don’t replace newer ones', async () => {
  // Holds a release function for each pass asked for; no request is answered until the test calls
  // it.
  const answers = new Map<number, () => void>()
  const getLeaderboard = (pass: number) =>
    new Promise(resolve => {
      const leaderboard = {contestId: 'c', pass, scoreGroups: []}
      answers.set(pass, () => resolve({leaderboard}))
    })
  jest.mocked(useGetLeaderboard).mockReturnValue({
    isLoading: false,
    getLeaderboard,
  } as ReturnType<typeof useGetLeaderboard>)

  const {result, rerender} = renderHook(useStandings, {
    initialProps: {contestId: 'c', entryPass: 1},
  })
  // The request for pass 1 is still open when pass 2 is asked for.
  rerender({contestId: 'c', entryPass: 2})
  await act(async () => answers.get(2)?.())
  await act(async () => answers.get(1)?.())
  expect(result.current.leaderboard?.pass).toBe(2)
})
