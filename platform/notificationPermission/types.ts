import type {PermissionResult} from '@platform/permissions/types'

export type NotificationPermission = {
  /** Never asks the player. */
  check(): Promise<PermissionResult>
  /** For alerts, badges and sounds. */
  request(): Promise<PermissionResult>
  /** Android's own dialog, in Android's words. */
  askAndroid(): Promise<'granted' | 'denied' | 'never_ask_again'>
}

export function inAndroidWords(
  result: PermissionResult,
): 'granted' | 'denied' | 'never_ask_again' {
  if (result === 'granted') return 'granted'
  return result === 'denied' ? 'denied' : 'never_ask_again'
}
