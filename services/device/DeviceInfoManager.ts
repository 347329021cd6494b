/*
 * Hands out the device facts that its service gathers once.
 */
import {managerOver} from '@services/registry/managerOver'
import type {DeviceInfoService} from './DeviceInfoService'

export class DeviceInfoManager extends managerOver<DeviceInfoService>()(
  'deviceInfoService',
  ['getDeviceInfo'],
) {}
