/*
 * Describes the phone from what `expo-device` and `expo-application` tell. Plain fields are read
 * once, as the module loads, with an empty text for what is unknown; the notch, the id and the
 * install time are looked up at each use.
 */
import {isAndroid, isIOS} from '@platform/device/os'
import {windowInsets} from '@platform/screen/insets'
import {
  applicationName,
  getAndroidId,
  getInstallationTimeAsync,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application'
import {
  DeviceType,
  deviceType,
  isDevice,
  manufacturer,
  modelId,
  modelName,
  osVersion,
  platformApiLevel,
  productName,
} from 'expo-device'
import type {Device} from './types'

export type {Device}

// Without a notch a status bar is 20 units high on iOS and 24 on Android.
const PLAIN_TOP = 30

export const device: Device = {
  appName: applicationName ?? '',
  appVersion: nativeApplicationVersion ?? '',
  appBuildNumber: nativeBuildVersion ?? '',
  systemVersion: isAndroid ? String(platformApiLevel) : (osVersion ?? ''),
  manufacturer: manufacturer ?? '',
  hardwareId: (isIOS ? modelId : productName) ?? '',
  model: modelName ?? '',
  isTablet: deviceType === DeviceType.TABLET,
  isTV: deviceType === DeviceType.TV,
  isEmulator: !isDevice,
  // A getter, so it follows the insets of the moment: a top of 24 gives false, one of 47 true.
  get hasNotch() {
    return windowInsets().top > PLAIN_TOP
  },

  // On iOS the id may be missing, and the caller then gets an empty text.
  async uniqueId() {
    return isAndroid ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')
  },

  async firstInstallTime() {
    return isAndroid ? (await getInstallationTimeAsync()).getTime() : null
  },
}
