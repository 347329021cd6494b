import {registerRootComponent} from 'expo'
import {Root} from './view/Root'

/** Draws the app; the launch listeners run once that has begun. */
export function startNavigation(): void {
  registerRootComponent(Root)
}
