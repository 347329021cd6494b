import {isBrowser} from '@platform/device/os'
import type {registerRootComponent} from 'expo'
import type {ComponentType, ReactNode} from 'react'
import {emit} from './events'
import {Root} from './view/Root'

/** Stands around all roots, which replace each other, for as long as the app runs. */
type Page = ComponentType<{children: ReactNode}>

/**
 * Tells the launch listeners that `prepare` adds, then draws what they have put on display,
 * within the page that it returns.
 */
export function startNavigation(prepare: () => Page): void {
  // The browser styles begin with a rule that most browsers refuse. While the bundle
  // still runs, a browser under inspection parses all of it again to say where.
  if (isBrowser) queueMicrotask(() => launch(prepare))
  else launch(prepare)
}

function launch(prepare: () => Page): void {
  const Page = prepare()
  emit('appLaunched', undefined)
  // By its own path, as in Expo's entry: the package's door loads much more.
  const {default: register} =
    require('expo/src/launch/registerRootComponent') as {
      default: typeof registerRootComponent
    }
  register(() => (
    <Page>
      <Root />
    </Page>
  ))
}
