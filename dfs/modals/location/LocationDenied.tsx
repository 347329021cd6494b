/*
 * Fills the denial gate with the texts for a rejected location. Its one button dismisses the
 * modal; as no reject handler is passed, there is no second.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {NeedLocationSvg} from '@dfs/icons/location'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {DenialGate} from './DenialGate'

/** The player is where paid games aren't allowed. */
export function LocationDenied({componentId}: {componentId: string}) {
  return (
    <DenialGate
      componentId={componentId}
      texts="geolocation.rejected"
      picture={NeedLocationSvg}
      onAccept={() => start(Navigation.dismissModal(componentId))}
    />
  )
}

LocationDenied.screenName = NAVIGATION_SCREENS.LOCATION.LOCATION_DENIED
