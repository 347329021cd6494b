/*
 * Reads the device's details once after mounting and then renders its caller again with them. Each
 * component that uses the hook keeps its own state, so each starts with undefined and has to cope
 * with it.
 */
import {start} from '@platform/async/start'
import type {DeviceInfo} from '@services/device/DeviceInfoService'
import {managers} from '@services/registry/managers'
import {useEffect, useState} from 'react'

/** Nothing until it is read. */
export function useDeviceInfo(): DeviceInfo | undefined {
  const [device, setDevice] = useState<DeviceInfo>()
  useEffect(
    () =>
      start(async () =>
        setDevice(await managers.get('deviceInfoManager').getDeviceInfo()),
      ),
    [],
  )
  return device
}
