/*
 * Hands managers to React components, from the nearest provider or else from the registry shared
 * by the app.
 */
import {createContext, type ReactNode, useContext} from 'react'
import {type ManagerRegistry, managers} from './managers'

const Managers = createContext<ManagerRegistry | undefined>(undefined)

export function ManagersProvider({
  managers: provided,
  children,
}: {
  managers: ManagerRegistry
  children: ReactNode
}) {
  return <Managers value={provided}>{children}</Managers>
}

/** The one manager of that name, the same on every draw. */
export function useManager<Name extends keyof ManagerRegistry>({
  manager,
}: {
  manager: Name
}): ManagerRegistry[Name] {
  // Without a provider the context is undefined, and the shared registry answers or throws.
  return useContext(Managers)?.[manager] ?? managers.get(manager)
}
