/*
 * Calls `refresh` at a configured interval, in the global product alone, until the component
 * unmounts.
 */
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {pollingPause} from '@dfs/services/pollingPauses'
import {useConfigService} from '@dfs/useCases/useService'
import {useEffect} from 'react'

/** The administrators' edition looks for new questions by itself. */
export function usePolling(refresh: () => void): void {
  const configService = useConfigService()
  useEffect(() => {
    if (productId !== Products.global) return
    const pause = pollingPause(configService, 'globalMultiLine')
    // Callers should pass a stable `refresh`: a new function on each render would restart the wait
    // each time.
    const timer = setInterval(refresh, pause)
    return () => clearInterval(timer)
  }, [configService, refresh])
}
