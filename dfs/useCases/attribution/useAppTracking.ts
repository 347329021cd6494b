import {GAEvents} from '@dfs/enums/analytics'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {permissions} from '@platform/permissions'
import {useEffect} from 'react'
import {getAppTrackingStatus} from '../device/permissions'
import {useGoogleAnalyticsService} from '../useService'

const isWanted = Product.select({
  [Products.vask_dfs]: true,
  [Products.ostrel]: true,
  default: false,
})

/** Asks an iPhone's owner whether other apps may learn what they do here. */
export function useAppTracking(): void {
  const analytics = useGoogleAnalyticsService()
  useEffect(() => {
    if (!isIOS || !isWanted) return
    start(async () => {
      // Denied means that nobody has asked yet.
      if ((await getAppTrackingStatus()) !== 'denied') return
      const status = await permissions.request('tracking')
      await analytics.logEvent(GAEvents.REQUESTED_APP_TRACKING_PERMISSION, {
        status,
      })
    })
  }, [analytics])
}
