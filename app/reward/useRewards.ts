/*
 * Gives the offers screen its two lists from the store and two ways to fetch them: a read while
 * the screen has focus, and a pull that dispatches the same thunk. A pull leaves the read's own
 * state alone and reports through isRefreshing.
 */
import {useConfig} from '@app/config/useConfig'
import {load} from '@app/loading/load'
import {useGolfDispatch, useRedux} from '@app/store'
import {fetchRewards} from '@app/store/thunks/sponsors'
import {useRead} from '@platform/reads/useRead'
import {useIsFocused} from '@react-navigation/native'
import {useRef, useState} from 'react'

const PAUSE_MS = 2 * 60_000

/** The sponsors' offers, read anew whenever the player comes to them. */
export function useRewards() {
  const dispatch = useGolfDispatch()
  const url = useConfig()?.defaults?.urls?.clientBackend ?? ''
  const {header, list} = useRedux(state => state.reward)
  const {key, ask} = load('rewards', [url], () => fetchRewards(url))
  const isSeen = useIsFocused()
  const {hasAnswer, ...read} = useRead({
    key: isSeen ? key : undefined,
    ask,
  })
  // With no address there is nothing to ask, so it counts as failed instead of loading without
  // end.
  const hasFailed = read.hasFailed || !url
  const [isRefreshing, setIsRefreshing] = useState(false)
  // A ref, since a new time needs no render.
  const lastPull = useRef<number>(undefined)

  async function refreshAds(): Promise<void> {
    const now = Date.now()
    // At 119 999 ms after the last pull this still returns, at 120 000 it doesn't. The spinner
    // isn't touched.
    if (lastPull.current && now - lastPull.current < PAUSE_MS) return
    // Set before the fetch, so a second pull during it is turned away too.
    lastPull.current = now
    setIsRefreshing(true)
    try {
      await dispatch(fetchRewards(url))
    } catch {
      // The next pull may try again at once.
      lastPull.current = undefined
    } finally {
      setIsRefreshing(false)
    }
  }

  return {
    header,
    list,
    read: {
      ...read,
      // What isn't seen isn't read.
      isLoading: !hasAnswer && !hasFailed,
      hasFailed,
    },
    isRefreshing,
    refreshAds,
  }
}
