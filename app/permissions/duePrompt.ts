/*
 * Works out from the stored settings which permission to ask for next, with notifications before
 * location, and gives undefined when neither is due.
 */
import {permissionRequestShouldDisplay} from '@app/domain/prompts'
import type {GolfSettingsState} from '@app/store/slices/settings'

/** Which permission the player is to be asked for next, if any. */
export function duePrompt({
  notification,
  location,
}: Pick<GolfSettingsState, 'notification' | 'location'>):
  | 'notification'
  | 'location'
  | undefined {
  // Either flag counts as an answer, but a pause that has run out can still make location due
  // again.
  const hasAnsweredLocation =
    location?.hasAllowedLocationAccess || location?.hasSeenLocationScreen
  if (
    !notification?.hasSeenNotificationScreen ||
    permissionRequestShouldDisplay(notification)
  ) {
    return 'notification'
  }
  if (!hasAnsweredLocation || permissionRequestShouldDisplay(location)) {
    return 'location'
  }
}
