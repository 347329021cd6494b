import {evaluateDeeplink} from '@app/links/fantasyLinks'
import {start} from '@platform/async/start'
import {kochava} from '@platform/kochava'
import {links} from '@platform/links'
import {withoutSecrets} from '@services/branch/withoutSecrets'
import {useEffect} from 'react'

/** Follows the links of advertisements, the one that opened the app included. */
export function useAttributionLinks(): void {
  useEffect(() => {
    let isHere = true
    const follow = async (link: string) => {
      const {destination} = await kochava.processDeeplink(withoutSecrets(link))
      // A link that no advertisement made may name the place itself.
      if (isHere) evaluateDeeplink(destination ?? link)
    }
    start(async () => {
      const link = await links.getInitialURL()
      if (link) await follow(link)
    })
    const stop = links.onURL(({url}) => start(follow(url)))
    return () => {
      isHere = false
      stop()
    }
  }, [])
}
