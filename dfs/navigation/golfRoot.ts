import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'

/** The golf app, which hosts the fantasy library. */
export const GOLF_ROOT = 'PeltoFTPRoot'

declare module '@platform/navigation/types' {
  interface Screens {
    [GOLF_ROOT]: undefined
  }
}

const STACK = 'PeltoDfsRootNavigator'

/** Starts the golf app anew in place of everything on display. */
export function showGolf(): void {
  start(
    Navigation.setRoot({
      stack: {
        id: STACK,
        children: [{name: GOLF_ROOT, options: {topBar: {visible: false}}}],
      },
    }),
  )
}

/** Nothing stays over the golf app, and nothing in its place. */
export function returnToGolf(): void {
  start(Navigation.dismissAllOverlays())
  if (Navigation.isOpen(STACK)) start(Navigation.dismissAllModals())
  else showGolf()
}
