/*
 * Wraps the platform's permission request and boils its result down to a granted flag.
 */
import type {PermissionName, PermissionResult} from '@platform/permissions'

type RequestPermission = (name: PermissionName) => Promise<PermissionResult>

/** Asks the player for what the system guards. */
export class PermissionsService {
  private readonly request: RequestPermission

  constructor({requestPermission}: {requestPermission: RequestPermission}) {
    this.request = requestPermission
  }

  async requestLocationPermission() {
    const result = await this.request('location')
    // The full result goes along, so callers can tell the kinds of refusal apart.
    return {granted: result === 'granted', result}
  }

  async requestAppTrackingTransparency() {
    return {granted: (await this.request('tracking')) === 'granted'}
  }
}
