import {useConfig} from '@app/config/useConfig'
import {useGolfDispatch, useRedux} from '@app/store'
import {fetchRewards} from '@app/store/thunks/sponsors'
import {start} from '@platform/async/start'
import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useRef, useState} from 'react'

const PAUSE_MS = 2 * 60_000

/** The sponsors' offers, fetched anew whenever the player comes to them. */
export function useRewards() {
  const dispatch = useGolfDispatch()
  const url = useConfig()?.defaults?.urls?.clientBackend
  const {header, list} = useRedux(state => state.reward)
  const [state, setState] = useState<'waiting' | 'answered' | 'failed'>(
    'waiting',
  )
  const [isRefreshing, setIsRefreshing] = useState(false)
  const lastPull = useRef<number>(undefined)

  const load = useCallback(async (): Promise<void> => {
    if (!url) return setState('failed')
    try {
      await dispatch(fetchRewards(url))
      setState('answered')
    } catch (failure) {
      setState('failed')
      throw failure
    }
  }, [dispatch, url])

  useFocusEffect(useCallback(() => start(load().catch(() => {})), [load]))

  async function refreshAds(): Promise<void> {
    const now = Date.now()
    if (lastPull.current && now - lastPull.current < PAUSE_MS) return
    lastPull.current = now
    setIsRefreshing(true)
    try {
      await load()
    } catch {
      // The next pull may try again at once.
      lastPull.current = undefined
    } finally {
      setIsRefreshing(false)
    }
  }

  const retry = () => {
    setState('waiting')
    start(load().catch(() => {}))
  }

  return {header, list, state, isRefreshing, refreshAds, retry}
}
