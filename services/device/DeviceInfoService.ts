/*
 * Gathers what the device engine and the platform engine know into one flat record, read on first
 * request and shared by later callers.
 */
import type {device} from '@platform/device'
import type {OperatingSystem} from '@platform/device/os'

/** What sign-ins and analytics events tell about the device. */
export type DeviceInfo = {
  appVersion: string
  appBuildNumber: string
  platform: OperatingSystem
  platformVersion: string
  deviceMfg: string
  /** Advertising identifiers: this app asks for none. */
  idfa: null
  aaid: null
  /** Only on iOS. */
  idfv: string | null
  deviceModel: string
  deviceId: string
  deviceUniqueId: string | null
}

type Engines = {
  deviceInfoEngine: typeof device
  platformEngine: {os: OperatingSystem}
}

export class DeviceInfoService {
  /**
   * Holds the promise, not the finished record, so callers that arrive during the first read share
   * it.
   */
  private info: Promise<DeviceInfo> | undefined

  constructor(private readonly engines: Engines) {}

  /** The same for the whole run. */
  getDeviceInfo(): Promise<DeviceInfo> {
    this.info ??= this.read()
    return this.info
  }

  private async read(): Promise<DeviceInfo> {
    const {deviceInfoEngine: facts, platformEngine} = this.engines
    // A failed lookup becomes null instead of failing the whole record, and since the record is
    // kept, that null stays for the run.
    const uniqueId = await facts.uniqueId().catch(() => null)
    return {
      appVersion: facts.appVersion,
      appBuildNumber: facts.appBuildNumber,
      platform: platformEngine.os,
      platformVersion: facts.systemVersion,
      deviceMfg: facts.manufacturer,
      idfa: null,
      aaid: null,
      idfv: platformEngine.os === 'ios' ? uniqueId : null,
      deviceModel: facts.model,
      deviceId: facts.hardwareId,
      deviceUniqueId: uniqueId,
    }
  }
}
