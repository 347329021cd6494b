import {device} from '@platform/device'
import * as system from '@platform/device/os'
import {windowSize} from '@platform/screen'
import {windowInsets} from '@platform/screen/insets'

export type DeviceInfo = {
  appName: string
  appVersion: string
  appBuildNumber: string
  platform: system.OperatingSystem
  platformVersion: string
  deviceMfg: string
  /** The advertising id is never read. */
  idfa: null
  idfv: string
  deviceId: string
  deviceModel: string
  /** In milliseconds since 1970; only Android tells it. */
  firstInstallTimestamp: number | null
}

/**
 * What every request says of the device. A phone that keeps one fact to itself still
 * tells the others, or its requests would go without any.
 */
export async function getDeviceInfo(): Promise<DeviceInfo> {
  const idfv = await device.uniqueId().catch(() => 'unknown')
  const firstInstallTimestamp = await device
    .firstInstallTime()
    .catch(() => null)
  return {
    appName: device.appName,
    appVersion: device.appVersion,
    appBuildNumber: device.appBuildNumber,
    platform: system.os,
    platformVersion: device.systemVersion,
    deviceMfg: device.manufacturer,
    idfa: null,
    idfv,
    deviceId: device.hardwareId,
    deviceModel: device.model,
    firstInstallTimestamp,
  }
}

export const isAndroid = (): boolean => system.isAndroid
export const isIOS = (): boolean => system.isIOS

/** The shortest iPhone without a home button. */
const GESTURE_PHONE_HEIGHT = 812

/** Whether this is an iPhone that is steered by gestures from its lower edge. */
export function isGestureNavigation(): boolean {
  const {width, height} = windowSize()
  const isPhone = system.isIOS && !device.isTablet && !device.isTV
  return isPhone && Math.max(width, height) >= GESTURE_PHONE_HEIGHT
}

/** For what lies at the lower edge, where Android's own bar covers the app too. */
export function ifGestureNavigation<A, B>(withGestures: A, without: B): A | B {
  const isCovered = windowInsets().bottom > 0
  return isGestureNavigation() || isCovered ? withGestures : without
}

export const isNotched = (): boolean => device.hasNotch

export function ifNotched<A, B>(withNotch: A, without: B): A | B {
  return isNotched() ? withNotch : without
}
