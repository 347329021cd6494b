import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {DeniedLocationSvg} from '@dfs/icons/location'
import {useRequestLocationPermission} from '@dfs/useCases/geolocation/useRequestLocationPermission'
import {useAppState} from '@dfs/useCases/signals/useAppState'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {links} from '@platform/links'
import {Navigation} from '@platform/navigation'
import {DenialGate} from './DenialGate'

/** Only the system's settings can allow it now. The gate closes once they do. */
export function LocationAccessDenied({componentId}: {componentId: string}) {
  const {checkAndRequestPermission} = useRequestLocationPermission()
  const {run} = useOneAtATime()
  const dismiss = () => Navigation.dismissModal(componentId)

  const checkAgain = async () => {
    const answer = await checkAndRequestPermission()
    if (answer === 'granted') await dismiss()
  }
  useAppState({onReturnToForeground: () => run(checkAgain)})

  return (
    <DenialGate
      componentId={componentId}
      texts="geolocation.denied"
      picture={DeniedLocationSvg}
      onAccept={() => start(links.openSettings())}
      onReject={() => start(dismiss)}
    />
  )
}

LocationAccessDenied.screenName =
  NAVIGATION_SCREENS.LOCATION.LOCATION_ACCESS_DENIED
