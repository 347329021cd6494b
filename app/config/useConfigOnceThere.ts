import {readsClient} from '@platform/reads/client'
import {managers} from '@services/registry/managers'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import {useSyncExternalStore} from 'react'

const onCacheChange = (redraw: () => void) =>
  readsClient.getQueryCache().subscribe(redraw)

/**
 * The configuration in force. Redraws the caller when it arrives, for those
 * who are there before the start-up is through.
 */
export function useConfigOnceThere(): CurrentConfig | null {
  const configManager = managers.get('configManager')
  return useSyncExternalStore(onCacheChange, () =>
    configManager.getCurrentConfig(),
  )
}
