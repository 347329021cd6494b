import type {UrlKind} from '@dfs/services/ConfigService'
import {useConfigService} from '@dfs/useCases/useService'
import {useSyncExternalStore} from 'react'

/** An address of the configuration, empty until there is one. */
export function useConfiguredUrl(kind: UrlKind): string {
  const configService = useConfigService()
  return useSyncExternalStore(
    configService.onChange,
    () => configService.getUrl(kind) ?? '',
  )
}
