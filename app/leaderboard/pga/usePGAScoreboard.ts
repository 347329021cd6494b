import {useGolfDispatch, useReduxWith} from '@app/store'
import {selectPGALeaderboardForGameId} from '@app/store/selectors'
import {addLeaderboards} from '@app/store/slices/pgaLeaderboards'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useCallback, useEffect, useState} from 'react'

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
  const latest = useLatest()
  const scoreboardData = useReduxWith(selectPGALeaderboardForGameId, gameId)
  const [ended, setEnded] = useState<{key?: string; hasFailed: boolean}>({
    hasFailed: false,
  })
  const [isRetrying, setIsRetrying] = useState(false)
  const key = contestId && pass ? `${contestId}/${pass}` : undefined

  const load = useCallback(async () => {
    if (!key || !pass) return
    try {
      const answer = await latest(() =>
        managers
          .get('contestManager')
          .getContestScoreboards({contestId, pass, apiVersion: 'v1'}),
      )
      if (!answer) return
      if (answer.scoreboards?.length) {
        dispatch(addLeaderboards({leaderboards: answer.scoreboards}))
      }
      setEnded({key, hasFailed: !!answer.error})
    } catch {
      setEnded({key, hasFailed: true})
    }
  }, [dispatch, latest, contestId, pass, key])
  useEffect(() => start(load), [load])

  return {
    scoreboardData,
    // Without a scoring there is nothing to wait for.
    isLoading: !!key && ended.key !== key,
    hasFailed: !!key && ended.hasFailed,
    isRetrying,
    retry: () => {
      setIsRetrying(true)
      start(load().finally(() => setIsRetrying(false)))
    },
  }
}
