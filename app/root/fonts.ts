import {start} from '@platform/async/start'
import {isBrowser} from '@platform/device/os'
import {loadFonts} from '@platform/fonts'

const loading = loadFonts()
start(loading)

/** A phone never draws a text anew for a font that comes later. Without it, it draws on. */
export const fontsReady: Promise<unknown> = isBrowser
  ? Promise.resolve()
  : loading.catch(() => {})
