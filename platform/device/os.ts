import {settings} from '@platform/settings'
import {Platform} from 'react-native'

export type OperatingSystem = 'ios' | 'android' | 'web'

/** In a browser, "?os=ios" shows what an iPhone shows. Never in store builds. */
function askedFor(): OperatingSystem | undefined {
  if (Platform.OS !== 'web' || settings.isStoreBuild) return undefined
  if (typeof location === 'undefined') return undefined
  const asked = new URLSearchParams(location.search).get('os')
  return asked === 'ios' || asked === 'android' ? asked : undefined
}

/** The system whose branch the app takes. */
export const os: OperatingSystem =
  askedFor() ?? (Platform.OS as OperatingSystem)
export const isIOS = os === 'ios'
export const isAndroid = os === 'android'
/** Whether this really is a browser, whatever system it plays. */
export const isBrowser = Platform.OS === 'web'
