/*
 * Puts two hooks, for the standings and for the players of one score, through the same run of live
 * events with a faked backend. The newest scoring's first answer fails and an older one's is slow,
 * yet both hooks must end with the newest.
 */
import {useScoreGroup} from '@dfs/entries/scoreGroup/useScoreGroup'
import {services} from '@dfs/services'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {sleep} from '@platform/async/timing'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {waitFor} from '@testing-library/react-native'
import {useStandings} from './useStandings'

const contestId = 'c'
const {clientBackendService} = services

test.each([
  [
    'standings',
    'getContestLeaderboard',
    () => useStandings({contestId, entryPass: 1}).leaderboard,
  ],
  [
    'players of a score',
    'getContestLeaderboardScoreGroup',
    () => useScoreGroup({contestId, pass: 1, score: 7}).group,
  ],
] as const)(
  'of two scorings within a moment, the newer one’s %s stay, though its first answer gets lost',
  async (_, method, useShown) => {
    jest.spyOn(Math, 'random').mockReturnValue(0)
    // Rejects once and then returns undefined, so a second request for pass 3 is answered.
    const lost = jest.fn().mockRejectedValueOnce(new Error('lost'))
    // One fake serves both methods, since its answer has the field that either hook reads.
    const answer = async ({pass}: {pass: number}) => {
      if (pass === 2) await sleep(300)
      if (pass === 3) await lost()
      return {leaderboard: {pass}, leaderboardScoreGroup: {pass}}
    }
    jest.spyOn(clientBackendService, method).mockImplementation(answer as never)
    const {result} = renderUseCase<unknown>(useShown)
    await waitFor(() => expect(result.current).toEqual({pass: 1}))
    // After 3, neither "2" nor "none" counts as newer: 2 is smaller, and "none" parses to NaN.
    for (const pass of ['3', '2', 'none']) {
      sseEventEmitter.emit('leaderboardCreatedEvent', {contestId, pass})
      await sleep(100)
    }
    // The first request for 3 was rejected, so this pass can only come from a repeated one.
    await waitFor(() => expect(result.current).toEqual({pass: 3}))
  },
)
