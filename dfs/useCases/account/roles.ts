import {useStoreSelector} from '@dfs/store'
import {selectUserRoles} from '@dfs/store/selectors'
import {useConfigService} from '../useService'

/** A role list that the configuration lacks or leaves empty lets nobody in. */
export function holdsEvery(
  needed: readonly string[] | null | undefined,
  held: readonly string[] | null | undefined,
): boolean {
  if (!needed?.length || !held) return false
  return needed.every(role => held.includes(role))
}

function useHoldsEvery(rolesKey: string): boolean {
  const needed = useConfigService().getValue<string[]>(rolesKey)
  return holdsEvery(needed, useStoreSelector(selectUserRoles))
}

export const useIsAdmin = () => useHoldsEvery('defaults.adminRoles')
export const useIsInternalTester = () =>
  useHoldsEvery('defaults.internalTesterRoles')
