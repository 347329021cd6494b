/*
 * Passes permission requests on to the service; each may show a system prompt.
 */
import {managerOver} from '@services/registry/managerOver'
import type {PermissionsService} from './PermissionsService'

export class PermissionsManager extends managerOver<PermissionsService>()(
  'permissionsService',
  ['requestLocationPermission', 'requestAppTrackingTransparency'],
) {}
