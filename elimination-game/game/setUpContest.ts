import {appState} from '@platform/appState'
import {network} from '@platform/network'
import {useEffect} from 'react'
import {catchUp, leaveGame, loseTouch} from '../operations/catchUp'
import {resetAnswers} from '../store/slices/answer'
import {entriesSlice} from '../store/slices/entries'
import {setActiveContestId} from '../store/slices/game'
import {setProfile, setUserId} from '../store/slices/user'
import {batch, store} from '../store/store'

/** Makes it the open contest of this player, and keeps complete what is known of it. */
export function useContestSetup(contestId: string, userId: string): void {
  useEffect(() => {
    batch(() => {
      // Nobody plays on with the entry and picks of whoever had the phone before.
      if (store.getState().user.userId !== userId) {
        store.dispatch(entriesSlice.actions.reset())
      }
      store.dispatch(resetAnswers())
      store.dispatch(setUserId({userId}))
      store.dispatch(setActiveContestId({contestId}))
    })
    catchUp()
    return leaveGame
  }, [contestId, userId])

  // The streams rest in the background, and may not notice for long that a connection has gone.
  useEffect(() => {
    const ends = [
      appState.onReturn(loseTouch),
      network.onChange(({isConnected}) => isConnected === false && loseTouch()),
    ]
    return () => {
      for (const end of ends) end()
    }
  }, [])
}

export function useProfile(profile: unknown): void {
  useEffect(() => {
    store.dispatch(setProfile({profile}))
  }, [profile])
}
