import {useEffect} from 'react'
import {resetAnswers, setAnswers} from '../store/slices/answer'
import {entriesSlice} from '../store/slices/entries'
import {setActiveContestId} from '../store/slices/game'
import {setProfile, setUserId} from '../store/slices/user'
import {batch, store} from '../store/store'

/** Makes it the open contest of this player. */
export function useContestSetup(contestId: string, userId: string): void {
  useEffect(() => {
    batch(() => {
      // Nobody plays on with the entry and picks of whoever had the phone before.
      if (store.getState().user.userId !== userId) {
        store.dispatch(entriesSlice.actions.reset())
        store.dispatch(resetAnswers())
      }
      // What was tapped may still be on its way.
      store.dispatch(setAnswers({answers: []}))
      store.dispatch(setUserId({userId}))
      store.dispatch(setActiveContestId({contestId}))
    })
  }, [contestId, userId])
}

export function useProfile(profile: unknown): void {
  useEffect(() => {
    store.dispatch(setProfile({profile}))
  }, [profile])
}
