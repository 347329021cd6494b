import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'

/** The golf app, which hosts the fantasy library. */
export const GOLF_ROOT = 'PeltoFTPRoot'

/** Starts the golf app anew in place of everything on display. */
export function showGolf(): void {
  start(
    Navigation.setRoot({
      stack: {
        id: 'PeltoDfsRootNavigator',
        children: [{name: GOLF_ROOT, options: {topBar: {visible: false}}}],
      },
    }),
  )
}
