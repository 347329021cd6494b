import {useEffect, useEffectEvent} from 'react'
import {network} from '.'

/** While the component is shown, does something whenever the device is online again. */
export function useNetworkReturn(work: () => unknown): void {
  const act = useEffectEvent(work)
  useEffect(() => network.onReturn(() => act()), [])
}
