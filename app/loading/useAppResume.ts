import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {useNavigation} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import {useCallback, useEffect, useState} from 'react'
import {useFetchLeagues, useFetchRoyale, useFetchTrifecta} from './cardActions'
import {pauseLiveUpdates, resumeLiveUpdates} from './liveUpdates'
import {phaseChange} from './phaseChange'

const {BottomTabNavigator, LobbyHome, Home} = res.Navigation

/** The cover takes every touch, and a dead connection may not fail for minutes. */
const LONGEST_COVER_MS = 15_000

/** Rests in the background, and brings everything up to date on return. */
export function useAppResume(): {isRefreshing: boolean} {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const loggingManager = managers.get('loggingManager')
  const fetchTrifecta = useFetchTrifecta()
  const fetchRoyale = useFetchRoyale()
  const fetchLeagues = useFetchLeagues()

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
      navigation.navigate(
        BottomTabNavigator,
        {screen: LobbyHome, params: {screen: Home, pop: true}},
        {pop: true},
      )
    }
    fetchTrifecta()
    fetchRoyale()
    fetchLeagues()
    clearTimeout(cover)
    setIsRefreshing(false)
  }, [
    dispatch,
    navigation,
    loggingManager,
    fetchTrifecta,
    fetchRoyale,
    fetchLeagues,
  ])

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
