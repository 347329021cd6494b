import {useGolfDispatch, useRedux} from '@app/store'
import {setRedirect} from '@app/store/slices/settings'
// biome-ignore lint/style/noRestrictedImports: the screen is named by data
import {CommonActions, useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'

const DELAY_MS = 100

/** Goes on to the screen that the app was started for. */
export function useRedirect(): void {
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const target = useRedux(state => state.settings.redirect?.redirect)
  const follow = useEffectEvent((route: NonNullable<typeof target>) => {
    dispatch(setRedirect(null))
    // Forgotten at once, so it must be followed even if the screen has changed.
    setTimeout(() => {
      navigation.dispatch(CommonActions.navigate(route))
    }, DELAY_MS)
  })
  useEffect(() => {
    if (target) follow(target)
  }, [target])
}
