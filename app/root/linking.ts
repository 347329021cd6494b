import {DeeplinkUtil, pathOf} from '@app/links/DeeplinkUtil'
import {atTab, TAB} from '@app/navigation/place'
import {isBrowser} from '@platform/device/os'
import {recall} from '@platform/visit'
import {getStateFromPath, type LinkingOptions} from '@react-navigation/native'

const {prefixes, config} = DeeplinkUtil

/** How the screens answer links. A browser never sends any: its page is opened with one. */
export const linking = {
  enabled: !isBrowser,
  prefixes: [...prefixes],
  config,
  getStateFromPath(path, options) {
    // A query would become what the screen is opened with, and that may name one inside it.
    const [place = ''] = path.split(/[?#]/)
    // The plain address asks for no screen of its own, and that is the usual start.
    return place === '/' ? undefined : getStateFromPath(place, options)
  },
} as LinkingOptions<ReactNavigation.RootParamList>

/** In a browser "?link=" carries the link that opened the app. */
function linkedPath(path: string): string {
  const link = new URLSearchParams(path.split('?')[1]).get('link')
  return pathOf(link ?? '') ?? path
}

/** What a browser shows first: the tab before a reload, or what the address asks for. */
export function openedPlace() {
  if (!isBrowser) return undefined
  const tab = recall(TAB)
  if (typeof tab === 'string') return atTab(tab)
  const path = linkedPath(location.pathname + location.search)
  return linking.getStateFromPath?.(path, linking.config)
}
