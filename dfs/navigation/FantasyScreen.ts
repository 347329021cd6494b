import type {RegisteredComponent} from '@platform/navigation'

/** A component that carries the id under which it is registered. */
export type FantasyScreen = RegisteredComponent & {
  screenName: string
  /** Draws the screen inside the elimination game's surroundings. */
  useProgElimWrapper?: boolean
}
