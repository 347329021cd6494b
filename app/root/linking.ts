import {DeeplinkUtil} from '@app/links/DeeplinkUtil'
import {isBrowser} from '@platform/device/os'
import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native'

const {prefixes, config} = DeeplinkUtil

/** In a browser "?link=" carries the link that opened the app. */
function linkedPath(path: string): string {
  const link = new URLSearchParams(path.split('?')[1]).get('link')
  const prefix = prefixes.find(known => link?.startsWith(known))
  return link && prefix ? link.slice(prefix.length) : path
}

/** How the screens answer links, and what a browser shows as their addresses. */
export const linking = {
  prefixes: [...prefixes],
  config,
  getStateFromPath(path, options) {
    const asked = isBrowser ? linkedPath(path) : path
    // The plain address asks for no screen of its own, and that is the usual start.
    return asked === '/' ? undefined : getStateFromPath(asked, options)
  },
  // What a screen was opened with may be a secret, such as a reset code.
  getPathFromState: (state, options) =>
    getPathFromState(state, options).split('?')[0] ?? '/',
} as LinkingOptions<ReactNavigation.RootParamList>
