import {useGolfDispatch} from '@app/store'
import {goHome} from '@app/tabs/goHome'
import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {useNavigation} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import {useCallback, useEffect, useState} from 'react'
import {useFetchAllCards} from './cardActions'
import {pauseLiveUpdates, resumeLiveUpdates} from './liveUpdates'
import {phaseChange} from './phaseChange'

/** The cover takes every touch, and a dead connection may not fail for minutes. */
const LONGEST_COVER_MS = 15_000

/** Rests in the background, and brings everything up to date on return. */
export function useAppResume(): {isRefreshing: boolean} {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const loggingManager = managers.get('loggingManager')
  const fetchCards = useFetchAllCards()

  const resume = useCallback(async () => {
    setIsRefreshing(true)
    const cover = setTimeout(() => setIsRefreshing(false), LONGEST_COVER_MS)
    try {
      await dispatch(resumeLiveUpdates())
    } catch (error) {
      loggingManager.logError({
        error,
        context: {method: 'useAppResume.onResume()'},
      })
      goHome(navigation)
    }
    fetchCards()
    clearTimeout(cover)
    setIsRefreshing(false)
  }, [dispatch, navigation, loggingManager, fetchCards])

  useEffect(() => {
    let phase = appState.current()
    return appState.onChange(next => {
      const change = phaseChange(phase, next)
      phase = next
      if (change === 'pause') pauseLiveUpdates()
      if (change === 'resume') start(resume)
    })
  }, [resume])

  return {isRefreshing}
}
