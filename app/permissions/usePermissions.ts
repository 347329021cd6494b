/*
 * Leads the player through the permission screens and carries out the requests made on them.
 * Answers about the location go into the settings store, from which duePrompt works out the next
 * screen; when none is due, onboarding is announced as complete and the app goes home. A granted
 * location is also passed to the back-end, and the tracking answer to Facebook and Kochava.
 */
import {customAppEvents} from '@app/constants/events'
import {routes} from '@app/constants/routes'
import {timeTillNextPrompt} from '@app/domain/prompts'
import {batch, store} from '@app/store'
import {
  setHasAllowedLocationAccess,
  setHasSeenLocationScreen,
  setLocationInterval,
  setLocationLastSeen,
} from '@app/store/slices/settings'
import {goHome} from '@app/tabs/goHome'
import {deviceEvents} from '@platform/deviceEvents'
import {eventLogger} from '@platform/eventLogger'
import {facebook} from '@platform/facebook'
import {kochava} from '@platform/kochava'
import {useNavigation} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import {useSpinnerToggle} from '@services/spinner/SpinnerProvider'
import {duePrompt} from './duePrompt'
import {useLocationUpdate} from './useLocationUpdate'

function recordLocationAnswer(isGranted: boolean): void {
  const {locationAllowed, locationDenied} = customAppEvents
  eventLogger.event(isGranted ? locationAllowed : locationDenied)
  // Groups the changes, which belong to one answer.
  batch(() => {
    if (isGranted) store.dispatch(setHasAllowedLocationAccess(true))
    else {
      // The old pause has to be read before it is overwritten, as the new one is worked out from
      // it: after 30 days comes 60. Without an earlier pause it starts from 0.
      const {lastInterval} = store.getState().settings.location ?? {}
      store.dispatch(setLocationLastSeen(Date.now()))
      store.dispatch(setLocationInterval(timeTillNextPrompt(lastInterval ?? 0)))
    }
    // Set after a refusal as well; otherwise duePrompt would keep naming location and the player
    // couldn't get past it.
    store.dispatch(setHasSeenLocationScreen(true))
  })
}

export function usePermissions() {
  const navigation = useNavigation()
  const {toggleSpinner} = useSpinnerToggle()
  const {sendLocationInformationToServer} = useLocationUpdate()
  const locationManager = managers.get('locationManager')
  const permissionsManager = managers.get('permissionsManager')

  return {
    /** Leads to the permission screen that is due, else home. Asks nothing itself. */
    async requestNotifications(): Promise<void> {
      // Read from the store at the moment of the call, so an answer recorded just before already
      // counts.
      const due = duePrompt(store.getState().settings)
      if (due === 'notification') {
        navigation.navigate(routes.OnboardingNotification)
      } else if (due === 'location') {
        navigation.navigate(routes.OnboardingLocation)
      } else {
        deviceEvents.emit('onboardingComplete')
        goHome(navigation)
      }
    },

    async requestLocation(): Promise<void> {
      toggleSpinner(true)
      try {
        const {granted, result} =
          await permissionsManager.requestLocationPermission()
        // Recorded before the position is fetched, so the answer is kept even if that fails.
        recordLocationAnswer(result === 'granted')
        if (!granted) return
        const position = await locationManager.getCurrentPosition()
        // Without a position nothing is sent. The sending isn't awaited, so the spinner doesn't
        // wait for the back-end.
        if (position) sendLocationInformationToServer(position)
      } finally {
        // Also runs after the early return and after an error, which still reaches the caller.
        toggleSpinner(false)
      }
    },

    async requestAppTrackingTransparency(): Promise<void> {
      const {granted} =
        await permissionsManager.requestAppTrackingTransparency()
      facebook.setAdvertiserTracking(granted)
      // Kochava takes the opposite of Facebook's value: with consent, tracking is not limited.
      kochava.setAdTrackingLimited(!granted)
      if (granted) kochava.setAutomaticTrackingQuestion(true)
    },
  }
}
