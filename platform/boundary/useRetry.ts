import {start} from '@platform/async/start'
import {useNetworkReturn} from '@platform/network/useNetworkReturn'
import {lateCode} from '@platform/onDemand/lateCode'
import {splash} from '@platform/splash'
import {windows} from '@platform/windows'
import {useEffect, useEffectEvent} from 'react'

/**
 * For what stands in the place of a screen, whose code may be what couldn't be fetched. It is
 * tried again once the device is online or late code has come, and by a press on what this
 * gives back.
 */
export function useRetry(retry: () => void): () => void {
  // The first screen hides the launch picture, and it may be the one that failed.
  useEffect(splash.hide, [])
  useNetworkReturn(retry)
  const tryAgain = useEffectEvent(retry)
  useEffect(() => lateCode.add(() => tryAgain()), [])
  return () => {
    start(windows.update)
    retry()
  }
}
