import {managers} from '@services/registry/managers'
import type {CurrentConfig} from '@services/shared/RemoteConfig'

/**
 * The configuration in force, once it is fetched. A new one doesn't redraw the
 * caller: everything behind the start-up gate has it from its first draw on.
 */
export function useConfig(): CurrentConfig | null {
  return managers.get('configManager').getCurrentConfig()
}
