/*
 * Gathers what the device and the app say of themselves into one plain record.
 */
import {device} from '@platform/device'
import {os} from '@platform/device/os'

/** A phone that keeps one fact to itself still tells the others. */
export async function getDeviceInfo() {
  // Both reads have their own catch, since one rejection would otherwise fail `Promise.all` as a
  // whole.
  const [idfv, firstInstallTimestamp] = await Promise.all([
    device.uniqueId().catch(() => 'unknown'),
    device.firstInstallTime().catch(() => null),
  ])
  return {
    appBuildNumber: device.appBuildNumber,
    appName: device.appName,
    appVersion: device.appVersion,
    deviceId: device.hardwareId,
    deviceMfg: device.manufacturer,
    deviceModel: device.model,
    firstInstallTimestamp,
    idfv,
    platform: os,
    platformVersion: device.systemVersion,
  }
}
