import {queryClient} from '@services/cache/queryClient'
import {useManager} from '@services/registry/ManagersProvider'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import {useSyncExternalStore} from 'react'

const onCacheChange = (redraw: () => void) =>
  queryClient.getQueryCache().subscribe(redraw)

/**
 * The configuration in force. Redraws the caller when it arrives, for those
 * who are there before the start-up is through.
 */
export function useCurrentConfig(): CurrentConfig | null {
  const configManager = useManager({manager: 'configManager'})
  return useSyncExternalStore(onCacheChange, () =>
    configManager.getCurrentConfig(),
  )
}
