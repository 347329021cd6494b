/*
 * Reads a contest's scoreboards from the server into the store, and gives back the state of that
 * read together with what the store holds for the game. The answer goes through `take` into the
 * store, where the selector finds it by `gameId`.
 */
import {useGolfDispatch, useReduxWith} from '@app/store'
import {selectPGALeaderboardForGameId} from '@app/store/selectors'
import {addLeaderboards} from '@app/store/slices/pgaLeaderboards'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'

/** The tournament's scoreboard from the store, fetched for each new scoring. */
export function usePGAScoreboard({
  contestId,
  pass,
  gameId,
}: {
  contestId: string
  pass: string | number | undefined
  gameId: string
}) {
  const dispatch = useGolfDispatch()
  const scoreboardData = useReduxWith(selectPGALeaderboardForGameId, gameId)
  const read = useRead({
    // Without a scoring there is nothing to wait for.
    key: contestId && pass ? ['golf', 'scoreboards', contestId] : undefined,
    ask: () =>
      answered(
        managers.get('contestManager').getContestScoreboards({
          contestId,
          pass: pass ?? '',
          apiVersion: 'v1',
        }),
      ),
    take: ({scoreboards}) =>
      dispatch(addLeaderboards({leaderboards: scoreboards})),
    refresh: pass,
  })
  return {...read, scoreboardData}
}
