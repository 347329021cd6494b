import type {createManagers} from './createManagers'

/** Everything through which the golf app reaches its back-end and the device. */
export type ManagerRegistry = ReturnType<typeof createManagers>

let registry: ManagerRegistry | undefined

/**
 * For code outside of screens. The store's own loads take their managers from
 * here when they run: the token manager needs the store, so the store can't
 * import the managers.
 */
export const managers = {
  fill(made: ManagerRegistry): void {
    registry = made
  },

  get<Name extends keyof ManagerRegistry>(name: Name): ManagerRegistry[Name] {
    if (!registry) throw new Error(`The ${name} is asked for before the start`)
    return registry[name]
  },
}
