import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useCatchUp} from '@dfs/useCases/signals/useCatchUp'
import {start} from '@platform/async/start'
import {useEffect} from 'react'
import {followMoney} from './followMoney'

/**
 * Follows what the player has sent and nobody knows the end of: at the start, as they sign
 * in, and each time that they are back.
 */
export function useMoneyUnderWay(): void {
  const userId = useStoreSelector(selectUserId)
  useEffect(() => {
    if (userId) start(followMoney())
  }, [userId])
  useCatchUp(() => followMoney())
}
