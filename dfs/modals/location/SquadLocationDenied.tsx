/*
 * Shows the denial gate with the squad wording. Accepting dismisses the modal by its component id,
 * and without a reject handler that is the only button at the bottom.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {NeedLocationSvg} from '@dfs/icons/location'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {DenialGate} from './DenialGate'

/** The server refused a squad entry for the player's state. */
export function SquadLocationDenied({componentId}: {componentId: string}) {
  return (
    <DenialGate
      componentId={componentId}
      texts="geolocation.squadDenied"
      picture={NeedLocationSvg}
      onAccept={() => start(Navigation.dismissModal(componentId))}
    />
  )
}

SquadLocationDenied.screenName = NAVIGATION_SCREENS.LOCATION.SQUAD_DENIED
