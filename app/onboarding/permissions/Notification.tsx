import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {
  permissionRequestShouldDisplay,
  timeTillNextPrompt,
} from '@app/domain/prompts'
import {batch, store} from '@app/store'
import {
  setHasSeenNotificationScreen,
  setNotificationInterval,
  setNotificationLastSeen,
} from '@app/store/slices/settings'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {useNavigation} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import {View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {PermissionPrompt} from './PermissionPrompt'
import {useLeaveForHome} from './useLeaveForHome'

const {
  customAppEvents,
  notificationPermissionResultTypes,
  Navigation: routes,
} = res
const {AUTHORIZED, DENIED} = notificationPermissionResultTypes

/** The player is asked again after a while. */
function recordRefusal(): void {
  const {lastInterval} = store.getState().settings.notification ?? {}
  batch(() => {
    store.dispatch(setNotificationLastSeen(Date.now()))
    store.dispatch(
      setNotificationInterval(timeTillNextPrompt(lastInterval ?? 0)),
    )
  })
}

/** Whether the place is still to be asked for, however it was answered before. */
function isLocationOpen(): boolean {
  const {location} = store.getState().settings
  return (
    !location?.hasAllowedLocationAccess ||
    permissionRequestShouldDisplay(location)
  )
}

export function Notification() {
  useAnalytics(customAppEvents.onboardingPushNotificationView)
  const navigation = useNavigation()
  const leaveForHome = useLeaveForHome()
  const {isBusy, run} = useOneAtATime()
  const latest = useLatest()
  const pushNotificationManager = managers.get('pushNotificationManager')

  const goOn = () => {
    store.dispatch(setHasSeenNotificationScreen(true))
    if (isLocationOpen()) navigation.navigate(routes.OnboardingLocation)
    else leaveForHome()
  }
  const decline = () => {
    recordRefusal()
    eventLogger.event(customAppEvents.onboardingPushNotificationDenied)
  }
  const accept = async () => {
    const answer = await latest(() => pushNotificationManager.getPermission())
    if (!answer) return
    if (answer === AUTHORIZED) {
      eventLogger.event(customAppEvents.onboardingPushNotificationConfirm)
    }
    if (answer === DENIED) decline()
    goOn()
  }

  return (
    <PermissionPrompt
      title="onboarding.notifications.prompt"
      text="onboarding.notifications.explanation"
      accept="onboarding.notifications.acceptButton"
      picture="onboardingNotification"
      isBusy={isBusy}
      onAccept={() => run(accept)}
    >
      <View style={commonStyles.medButtonSpace}>
        <Button
          containerStyle={commonStyles.borderlessButton}
          hitSlop={12}
          onPress={() => {
            // The system's question may still stand. Its answer comes too late.
            latest.drop()
            decline()
            goOn()
          }}
        >
          <PeltoText
            i18nKey="onboarding.notifications.declineButton"
            style={commonStyles.borderlessButtonText}
          />
        </Button>
      </View>
    </PermissionPrompt>
  )
}
