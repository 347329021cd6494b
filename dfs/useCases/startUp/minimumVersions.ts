import type {RemoteConfig} from '@dfs/services/ConfigService'
import type {OperatingSystem} from '@platform/device/os'

type Build = number | string

type MinimumVersions = {
  app?: Build
  platformSpecific?: {[System in OperatingSystem]?: Build}
  /** Of the translation file. */
  localizationText?: string
}

export const minimumVersionsOf = (config: RemoteConfig) =>
  (config.defaults.minimumVersions ?? {}) as MinimumVersions

/** A system's own minimum counts before the common one, even when it is 0. */
export function isBuildTooOld(
  build: Build,
  system: OperatingSystem,
  {platformSpecific, app}: MinimumVersions,
): boolean {
  return Number(build) < Number(platformSpecific?.[system] ?? app ?? 1)
}
