import type {PermissionResult} from '@platform/permissions/types'

export type NotificationPermission = {
  /** Never asks the player. */
  check(): Promise<PermissionResult>
  /** For alerts, badges and sounds. */
  request(): Promise<PermissionResult>
}
