import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {NeedLocationSvg} from '@dfs/icons/location'
import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Navigation} from '@platform/navigation'
import {DenialGate} from './DenialGate'

const {LOBBY} = NAVIGATION_ROOTS

/** So that the modals leave a screen that is already drawn. */
const PAUSE_MS = 250

/** To the picks without a wheel, which have a tab of their own. */
async function playWithoutWheel(): Promise<void> {
  await Navigation.popToRoot(LOBBY)
  await Navigation.mergeOptions(LOBBY, {bottomTabs: {currentTabId: LOBBY}})
  await sleep(PAUSE_MS)
  // The tabs are a modal as well, over the golf app.
  await Navigation.dismissModalsOver(LOBBY)
}

/** The server refused a spin-wheel entry for the player's state. */
export function WheelsDenied({componentId}: {componentId: string}) {
  const {run} = useOneAtATime()
  return (
    <DenialGate
      componentId={componentId}
      texts="geolocation.wheels"
      picture={NeedLocationSvg}
      onAccept={() => run(playWithoutWheel)}
      onReject={() => start(Navigation.dismissModal(componentId))}
    />
  )
}

WheelsDenied.screenName = NAVIGATION_SCREENS.LOCATION.WHEELS_DENIED
