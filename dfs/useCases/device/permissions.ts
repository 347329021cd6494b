import {device} from '@platform/device'
import {isAndroid} from '@platform/device/os'
import {type PermissionName, permissions} from '@platform/permissions'

/** What location requests ask for. */
export const locationPermission: PermissionName = 'location'

/** Looks only; the player isn't asked. */
export const getAppTrackingStatus = () => permissions.check('tracking')

const FIRST_API_LEVEL_THAT_ASKS = 33

/** Whether this device lets every app notify, so that sign-up may say yes. */
export function autoConsentToPushNotifications(): boolean {
  const apiLevel = Number(device.systemVersion)
  return isAndroid && apiLevel > 0 && apiLevel < FIRST_API_LEVEL_THAT_ASKS
}
