import {start} from '@platform/async/start'
import {useEffect, useState} from 'react'
import {getAnswers} from '../operations/getAnswers'
import {getContest} from '../operations/getContest'
import {getEntry} from '../operations/getEntry'
import {getQuestions} from '../operations/getQuestions'
import {useGetLeaderboard} from '../operations/useGetLeaderboard'
import {resetAnswers} from '../store/slices/answer'
import {entriesSlice} from '../store/slices/entries'
import {setActiveContestId} from '../store/slices/game'
import {setProfile, setUserId} from '../store/slices/user'
import {batch, store} from '../store/store'

/** Makes it the open contest and asks for all that belongs to it. */
export function useContestSetup(
  contestId: string,
  userId: string,
  entryId: string,
): {isLoading: boolean} {
  const [isLoading, setIsLoading] = useState(!!contestId)

  useEffect(() => {
    if (!contestId) return
    let isOver = false
    store.dispatch(setActiveContestId({contestId}))
    setIsLoading(true)
    start(async () => {
      await getContest(contestId)
      if (!isOver) setIsLoading(false)
    })
    start(getQuestions({contestId}))
    start(getEntry(contestId, userId))
    return () => {
      isOver = true
    }
  }, [contestId, userId])

  useEffect(() => {
    if (contestId && entryId) start(getAnswers(contestId, entryId))
  }, [contestId, entryId])

  useGetLeaderboard(contestId)
  return {isLoading}
}

/**
 * The live events ask for the player's entry by this id. Another player on the same
 * phone must not play on with the former one's entry and picks.
 */
export function useSetUser(profile: unknown, userId: string): void {
  useEffect(() => {
    batch(() => {
      const {userId: former} = store.getState().user
      if (former && former !== userId) {
        store.dispatch(resetAnswers())
        store.dispatch(entriesSlice.actions.reset())
      }
      store.dispatch(setProfile({profile}))
      store.dispatch(setUserId({userId}))
    })
  }, [profile, userId])
}

/** After the app was away, without what the player picked. */
export function reconnectContest(contestId: string, userId: string): void {
  if (!contestId) return
  start(getContest(contestId))
  start(getEntry(contestId, userId))
  start(getQuestions({contestId}))
}
