import {linking} from '@app/root/linking'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {start} from '@platform/async/start'
import {deviceEvents} from '@platform/deviceEvents'
import {kochava} from '@platform/kochava'
import {getActionFromState, useNavigation} from '@react-navigation/native'
import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react'
import {pathOf} from './DeeplinkUtil'
import {evaluateDeeplink} from './fantasyLinks'
import {type OpenedLink, openedLink} from './openedLink'

function golfActionOf(link: string) {
  const path = pathOf(link)
  if (path === undefined) return
  const state = linking.getStateFromPath?.(path, linking.config)
  return state && getActionFromState(state, linking.config)
}

/**
 * Follows the links that open the app, those of advertisements and the one that brought
 * the player here as a visitor included.
 */
export function useOpenedLinks(): void {
  const navigation = useNavigation()
  const link = useSyncExternalStore(openedLink.onChange, openedLink.now)
  const [golfLink, setGolfLink] = useState<OpenedLink>()
  const [mayLeaveHome, setMayLeaveHome] = useState(false)

  // Ahead of the home screen's effects, the first of which may tell it.
  useLayoutEffect(
    () => deviceEvents.on('onboardingComplete', () => setMayLeaveHome(true)),
    [],
  )

  useEffect(() => {
    if (!link) return
    let isNewest = true
    start(async () => {
      const {destination} = await kochava.processDeeplink(link.url)
      if (!isNewest) return
      // A link that no advertisement made may name the place itself.
      const entering = evaluateDeeplink(destination ?? link.url)
      if (!entering && !link.isForNavigator) {
        setGolfLink(link)
        return
      }
      // The screen may stand under the fantasy section.
      if (!entering && golfActionOf(link.url)) returnToGolf()
      await entering
      openedLink.hasLed(link)
    })
    return () => {
      isNewest = false
    }
  }, [link])

  const openGolfScreen = useEffectEvent((waited: OpenedLink) => {
    const action = golfActionOf(waited.url)
    if (action) navigation.dispatch(action)
    openedLink.hasLed(waited)
  })
  useEffect(() => {
    if (mayLeaveHome && golfLink) openGolfScreen(golfLink)
  }, [mayLeaveHome, golfLink])
}
