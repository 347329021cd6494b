import {keyboard} from '@platform/keyboard'
import {useWayBack} from '@platform/navigation'
import {useIsFocused} from '@react-navigation/native'
import {useCallback} from 'react'
import {backTarget, menusBack, type PlayView} from './playViews'

/**
 * The menus are no screens of their own, but the header's button and the system go back
 * through them. Nothing at the first one.
 */
export function useBackThroughMenus(
  playView: PlayView,
  leagueType: string | undefined,
  setPlayView: (view: PlayView) => void,
): (() => void) | undefined {
  const target = backTarget(playView, leagueType)
  const leave = useCallback(() => {
    // The screen stays, and with it the keyboard of the search.
    keyboard.dismiss()
    if (target) setPlayView(target)
  }, [target, setPlayView])
  const goBack = target ? leave : undefined
  const isFocused = useIsFocused()
  useWayBack(isFocused ? goBack : undefined, menusBack(playView, leagueType))
  return goBack
}
