import {pathOf} from '@app/links/DeeplinkUtil'
import {evaluateDeeplink} from '@app/links/fantasyLinks'
import {takeLaunchLink, takeWaitingLink} from '@app/links/visitorLinks'
import {linking} from '@app/root/linking'
import {start} from '@platform/async/start'
import {kochava} from '@platform/kochava'
import {links} from '@platform/links'
import {getActionFromState, useNavigation} from '@react-navigation/native'
import {withoutSecrets} from '@services/branch/withoutSecrets'
import {useEffect, useEffectEvent, useState} from 'react'

/**
 * Follows the links that open the app, those of advertisements and the one that brought
 * the player here as a visitor included.
 */
export function useOpenedLinks(mayLeaveHome: boolean): void {
  const navigation = useNavigation()
  const [golfLink, setGolfLink] = useState<string>()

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
    const stop = links.onURL(({url}) => start(follow(url)))
    return () => {
      isHere = false
      stop()
    }
  }, [])

  const openGolfScreen = useEffectEvent((link: string) => {
    setGolfLink(undefined)
    const path = pathOf(link)
    if (path === undefined) return
    const state = linking.getStateFromPath?.(path, linking.config)
    const action = state && getActionFromState(state, linking.config)
    if (action) navigation.dispatch(action)
  })
  useEffect(() => {
    if (mayLeaveHome && golfLink) openGolfScreen(golfLink)
  }, [mayLeaveHome, golfLink])
}
