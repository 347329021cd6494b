/*
 * Compares the device's app version and build with those stored at the last launch, and stores
 * what differs. The work runs through useStep, whose result tells callers what is new.
 */
import {res} from '@app/constants/res'
import {managers} from '@services/registry/managers'
import {useStep} from './useStep'

/** Finds out what is new since the last launch; calls back on the device's first. */
export function useFirstLaunchEffect({
  onFirstLaunch,
  attempt,
}: {
  onFirstLaunch: () => Promise<void>
  attempt: number
}) {
  const deviceInfoManager = managers.get('deviceInfoManager')
  const storageManager = managers.get('storageManager')

  return useStep(async isOver => {
    const {appVersion, appBuildNumber} = await deviceInfoManager.getDeviceInfo()
    const keys = res.FirstLaunch
    const [seen, lastVersion, lastBuild] = await Promise.all(
      [keys.app, keys.version, keys.build].map(key =>
        storageManager.getItem({key}),
      ),
    )
    // Only the stored text 'false' marks the app as seen, so a missing value counts as a first
    // launch.
    const app = seen !== 'false' && !isOver()
    const version = lastVersion !== appVersion
    const build = lastBuild !== appBuildNumber

    if (app) {
      // Comes before the mark is stored: if the callback fails, the next launch tries it again.
      await onFirstLaunch()
      await storageManager.setItem({key: keys.app, value: 'false'})
    }
    if (version) {
      await storageManager.setItem({key: keys.version, value: appVersion})
    }
    if (build) {
      await storageManager.setItem({key: keys.build, value: appBuildNumber})
    }
    return {app, version, build, appVersion, appBuildNumber}
  }, attempt)
}
