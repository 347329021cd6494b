/*
 * Puts a loaded configuration to use: one part compares the running build with the minimum for its
 * system, the other passes addresses, user and product on to the managers, which must be
 * registered by then.
 */
import {getNumber} from '@app/domain/reading'
import type {OperatingSystem} from '@platform/device/os'
import {managers} from '@services/registry/managers'
import type {CurrentConfig} from '@services/shared/RemoteConfig'

/** Whether the store has a newer build that players must have. */
export function isBuildTooOld(
  build: string | number | undefined,
  config: CurrentConfig,
  system: OperatingSystem,
): boolean {
  const minimums: {[System in OperatingSystem]?: number} | undefined =
    config.defaults?.minimumVersions?.platformSpecific
  const required = minimums?.[system]
  const number = getNumber(build)
  // A build or minimum that is missing or zero blocks nobody. The minimum itself is still allowed:
  // 250 with 251 is too old, 251 is not.
  return !!number && !!required && number < required
}

/** Tells the managers what the configuration says. */
export async function connectManagers(config: CurrentConfig): Promise<void> {
  const analyticsManager = managers.get('analyticsManager')
  const networkingManager = managers.get('networkingManager')
  const userId = await managers.get('userManager').getUserId()
  analyticsManager.init({config, userId, networkingManager})
  analyticsManager.setHeartbeat({userId})
  const baseURL = config.defaults?.urls?.groupService ?? ''
  managers.get('groupManager').init({baseURL})
  await networkingManager.applyAppHeader(config.productId)
}
