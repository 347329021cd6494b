/*
 * Tells the player that the location permission is denied or blocked, and closes once it is
 * granted. A return to the foreground checks the permission again; the accept button opens the
 * system's settings or, in a browser, asks again.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {DeniedLocationSvg} from '@dfs/icons/location'
import {useRequestLocationPermission} from '@dfs/useCases/geolocation/useRequestLocationPermission'
import {useAppState} from '@dfs/useCases/signals/useAppState'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {isBrowser} from '@platform/device/os'
import {links} from '@platform/links'
import {Navigation} from '@platform/navigation'
import {DenialGate} from './DenialGate'

/** Only settings can allow it now, the system's or a browser's own. The gate closes once they do. */
export function LocationAccessDenied({componentId}: {componentId: string}) {
  const {checkAndRequestPermission, requestPermission} =
    useRequestLocationPermission()
  const {run} = useOneAtATime()
  const dismiss = () => Navigation.dismissModal(componentId)

  // Takes the question as a function, so that it is asked inside `run` and not before. Any answer
  // but 'granted' leaves the gate open for another try.
  const ask = (question: () => Promise<unknown>) =>
    run(async () => {
      if ((await question()) === 'granted') await dismiss()
    })
  // `ask` calls the check without arguments, so `showDeniedModal` isn't requested: this gate is
  // already open, and a second one would lie on top of it.
  useAppState({onReturnToForeground: () => ask(checkAndRequestPermission)})

  return (
    <DenialGate
      componentId={componentId}
      texts={isBrowser ? 'geolocation.blocked' : 'geolocation.denied'}
      picture={DeniedLocationSvg}
      onAccept={() =>
        isBrowser ? ask(requestPermission) : start(links.openSettings())
      }
      onReject={() => start(dismiss)}
    />
  )
}

LocationAccessDenied.screenName =
  NAVIGATION_SCREENS.LOCATION.LOCATION_ACCESS_DENIED
