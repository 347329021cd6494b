/**
 * "denied" is not decided yet and may be asked; "blocked" was refused for good
 * and only the system's settings change it.
 */
export type PermissionResult =
  'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable'

/** The place while the app is in use; following the player over other apps. */
export type PermissionName = 'location' | 'tracking'

export type Permissions = {
  /** Never asks the player. */
  check(name: PermissionName): Promise<PermissionResult>
  request(name: PermissionName): Promise<PermissionResult>
}

export function permissionResult(answer: {
  granted: boolean
  canAskAgain: boolean
}): PermissionResult {
  if (answer.granted) return 'granted'
  return answer.canAskAgain ? 'denied' : 'blocked'
}
