import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {BackHandler} from 'react-native'
import {backTarget, type PlayView} from './playViews'

/** Android's own back button does what the header's does, before it leaves the tab. */
export function useBackThroughMenus(
  playView: PlayView,
  leagueType: string | undefined,
  setPlayView: (view: PlayView) => void,
): void {
  const target = backTarget(playView, leagueType)
  useFocusEffect(
    useCallback(() => {
      if (!target) return
      const subscription = BackHandler.addEventListener(
        'hardwareBackPress',
        () => {
          setPlayView(target)
          return true
        },
      )
      return () => subscription.remove()
    }, [target, setPlayView]),
  )
}
