/*
 * Checks or asks for a phone's location and tracking permissions and puts both libraries' answers
 * into the app's own results.
 */
import {isIOS} from '@platform/device/os'
import {
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location'
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'
import type {Permissions} from './types'
import {permissionResult} from './types'

export type {PermissionName, PermissionResult} from './types'

export const permissions: Permissions = {
  async check(name) {
    if (name === 'tracking') {
      // Other systems get "unavailable" before the tracking library is called.
      if (!isIOS) return 'unavailable'
      return permissionResult(await getTrackingPermissionsAsync())
    }
    // With location services off, the app's own permission isn't even read.
    if (!(await hasServicesEnabledAsync())) return 'unavailable'
    return permissionResult(await getForegroundPermissionsAsync())
  },

  async request(name) {
    if (name === 'tracking') {
      if (!isIOS) return 'unavailable'
      return permissionResult(await requestTrackingPermissionsAsync())
    }
    // Nor is the player asked while the services are off.
    if (!(await hasServicesEnabledAsync())) return 'unavailable'
    return permissionResult(await requestForegroundPermissionsAsync())
  },
}
