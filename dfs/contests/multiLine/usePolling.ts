import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {useConfigService} from '@dfs/useCases/useService'
import {useEffect} from 'react'

/** The administrators' edition looks for new questions by itself. */
export function usePolling(refresh: () => void): void {
  const configService = useConfigService()
  useEffect(() => {
    if (productId !== Products.global) return
    const interval = configService.getValue(
      'defaults.settings.polling.globalMultiLine',
      30_000,
    )
    const timer = setInterval(refresh, interval)
    return () => clearInterval(timer)
  }, [configService, refresh])
}
