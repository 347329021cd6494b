import {device} from '@platform/device'
import {os} from '@platform/device/os'

export async function getDeviceInfo() {
  const [idfv, firstInstallTimestamp] = await Promise.all([
    device.uniqueId(),
    device.firstInstallTime(),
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
