import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {usePermissions} from '@app/permissions/usePermissions'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {PermissionPrompt} from './PermissionPrompt'
import {useLeaveForHome} from './useLeaveForHome'

const {customAppEvents} = res

export function Location() {
  useAnalytics(customAppEvents.onboardingLocationPermissionView)
  const {requestLocation} = usePermissions()
  const leaveForHome = useLeaveForHome()
  const {isBusy, run} = useOneAtATime()

  const goOn = async () => {
    eventLogger.event(customAppEvents.onboardingLocationContinue)
    await requestLocation()
    leaveForHome()
  }

  return (
    <PermissionPrompt
      title="locationRequest.onboarding.title"
      text="locationRequest.onboarding.subtitle"
      accept="locationRequest.onboarding.accept"
      picture="onboardingLocation"
      isBusy={isBusy}
      onAccept={() => run(goOn)}
    />
  )
}
