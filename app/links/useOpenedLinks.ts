import {linking} from '@app/root/linking'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {start} from '@platform/async/start'
import {deviceEvents} from '@platform/deviceEvents'
import {kochava} from '@platform/kochava'
import {links} from '@platform/links'
import {getActionFromState, useNavigation} from '@react-navigation/native'
import {withoutSecrets} from '@services/branch/withoutSecrets'
import {useEffect, useEffectEvent, useLayoutEffect, useState} from 'react'
import {pathOf} from './DeeplinkUtil'
import {evaluateDeeplink} from './fantasyLinks'
import {takeLaunchLink, takeWaitingLink} from './visitorLinks'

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
  const [golfLink, setGolfLink] = useState<string>()
  const [mayLeaveHome, setMayLeaveHome] = useState(false)

  // Ahead of the home screen's effects, the first of which may tell it.
  useLayoutEffect(
    () => deviceEvents.on('onboardingComplete', () => setMayLeaveHome(true)),
    [],
  )

  useEffect(() => {
    let isHere = true
    const follow = async (link: string) => {
      const {destination} = await kochava.processDeeplink(withoutSecrets(link))
      // A link that no advertisement made may name the place itself.
      return isHere && evaluateDeeplink(destination ?? link)
    }
    start(async () => {
      const waited = takeWaitingLink()
      const link = waited ?? (await takeLaunchLink())
      if (!link || (await follow(link))) return
      // The navigator has followed a player's by itself.
      setGolfLink(waited)
    })
    const stop = links.onURL(({url}) =>
      start(async () => {
        const isFantasy = await follow(url)
        // The navigator has followed a golf link by itself, perhaps under the fantasy section.
        if (isHere && !isFantasy && golfActionOf(url)) returnToGolf()
      }),
    )
    return () => {
      isHere = false
      stop()
    }
  }, [])

  const openGolfScreen = useEffectEvent((link: string) => {
    setGolfLink(undefined)
    const action = golfActionOf(link)
    if (action) navigation.dispatch(action)
  })
  useEffect(() => {
    if (mayLeaveHome && golfLink) openGolfScreen(golfLink)
  }, [mayLeaveHome, golfLink])
}
