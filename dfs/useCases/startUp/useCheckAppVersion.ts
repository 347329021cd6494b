/*
 * Compares the device's build number with the minimum versions in the configuration, then either
 * opens the forced update or calls onSuccess, never both.
 */
import type {RemoteConfig} from '@dfs/services/ConfigService'
import {getDeviceInfo} from '@dfs/setup/device'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {os} from '@platform/device/os'
import {isBuildTooOld, minimumVersionsOf} from './minimumVersions'

async function checkAppVersion({
  config,
  onSuccess,
}: {
  config: RemoteConfig
  onSuccess?: () => unknown
}): Promise<void> {
  const {appBuildNumber} = await getDeviceInfo()
  if (isBuildTooOld(appBuildNumber, os, minimumVersionsOf(config))) {
    LibrarySetup.getInstance().navigation().goToForceAppUpdate()
  } else {
    onSuccess?.()
  }
}

/**
 * Made once, outside the hook, so checkAppVersion keeps its identity between renders and doesn't
 * set off effects that depend on it.
 */
const actions = {checkAppVersion}

export const useCheckAppVersion = () => actions
