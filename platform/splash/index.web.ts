import {firstScreenIsThere} from './firstScreen'

/** In a browser the page draws it, before any of the app's code is there. */
export const splash = {
  keep(): void {},
  hide(): void {
    document.getElementById('splash')?.remove()
    firstScreenIsThere()
  },
}
