/*
 * Builds the text about a device and its server, with the environment's name read off the server's
 * address.
 */
import {res} from '@app/constants/res'
import type {DeviceInfo} from '@services/device/DeviceInfoService'

/**
 * The order matters, as the first part found in the address wins: one with both "staging" and
 * "qa1" is Staging.
 */
const ENVIRONMENTS = [
  ['production', 'Production'],
  ['staging', 'Staging'],
  ['demo', 'Demo'],
  ['qa1', 'QA1'],
  ['qa2', 'QA2'],
] as const

export function getEnvFromBaseUrl(url: string): string {
  return ENVIRONMENTS.find(([part]) => url.includes(part))?.[1] ?? 'Development'
}

type ReportedDevice = Omit<DeviceInfo, 'deviceUniqueId'> & {
  /**
   * May still be pending; `await` in the report takes a promise and a plain value alike, and null
   * is printed as "null".
   */
  deviceUniqueId: Promise<string | null> | string | null
}

/** What support asks players for; the labels are marked as bold. */
export async function makeDeviceInfoDisplay(
  device: ReportedDevice,
  baseURL: string,
): Promise<string> {
  return [
    `**Version**: ${device.appVersion}`,
    `**Build**: ${device.appBuildNumber}`,
    `**Platform Version**: ${device.platformVersion}`,
    `**Manufacturer**: ${device.deviceMfg}`,
    `**ID**: ${device.deviceId}`,
    `**DeviceID**:\n${await device.deviceUniqueId}`,
    `**Model**: ${device.deviceModel}`,
    '',
    `**Built for**: ${res.Environment.production.toUpperCase()}`,
    `**Steered to**: ${getEnvFromBaseUrl(baseURL)}`,
  ].join('\n')
}
