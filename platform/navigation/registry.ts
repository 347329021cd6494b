import {start} from '@platform/async/start'
import type {Options, RegisteredComponent, ScreenProps} from './types'

type Loaded = {
  bare: RegisteredComponent
  shown: RegisteredComponent<ScreenProps>
}

type Registration = {
  load: () => RegisteredComponent | Promise<RegisteredComponent>
  wrap: (component: RegisteredComponent) => RegisteredComponent
  loaded?: Loaded
  /** Kept when it fails: who shows the failure is drawn again and again. */
  loading?: Promise<Loaded>
  hasFailed?: boolean
}

const registrations = new Map<string, Registration>()

/**
 * The component is fetched and wrapped when a screen of that name is first shown.
 * Its static options count as its defaults.
 */
export function registerComponent(
  name: string,
  load: Registration['load'],
  wrap: Registration['wrap'] = component => component,
): void {
  registrations.set(name, {load, wrap})
}

/** A promise only where there is something to wait for. */
export function loadComponent(name: string): Loaded | Promise<Loaded> {
  const registration = registrations.get(name)
  if (!registration) throw new Error(`No screen is registered as "${name}"`)
  if (registration.loaded) return registration.loaded
  if (registration.loading) return registration.loading

  const keep = (bare: RegisteredComponent): Loaded => {
    const shown = registration.wrap(bare) as Loaded['shown']
    registration.loaded = {bare, shown}
    return registration.loaded
  }
  const found = registration.load()
  if (!(found instanceof Promise)) return keep(found)
  const loading = found.then(keep)
  registration.loading = loading
  loading.catch(() => {
    registration.hasFailed = true
  })
  return loading
}

/** The next to ask fetches it anew. */
export function forgetFailure(name: string): void {
  const registration = registrations.get(name)
  if (!registration?.hasFailed) return
  registration.hasFailed = false
  registration.loading = undefined
}

/** Fetches a screen that will probably be opened soon, and again then if it doesn't come. */
export function preloadComponent(name: string): void {
  start(async () => {
    try {
      await loadComponent(name)
    } catch {
      forgetFailure(name)
    }
  })
}

export const isLoaded = (name: string): boolean =>
  !!registrations.get(name)?.loaded

export function staticOptions(
  name: string,
  props: object,
): Options | undefined {
  const options = registrations.get(name)?.loaded?.bare.options
  return typeof options === 'function' ? options(props as never) : options
}
