import {res} from '@app/constants/res'
import {start} from '@platform/async/start'
import {useManager} from '@services/registry/ManagersProvider'
import {useStep} from './useStep'

/** Finds out what is new since the last launch; calls back on the device's first. */
export function useFirstLaunchEffect({
  onFirstLaunch,
}: {
  onFirstLaunch?: () => unknown
}) {
  const deviceInfoManager = useManager({manager: 'deviceInfoManager'})
  const storageManager = useManager({manager: 'storageManager'})

  return useStep(async () => {
    const {appVersion, appBuildNumber} = await deviceInfoManager.getDeviceInfo()
    const keys = res.FirstLaunch
    const [seen, lastVersion, lastBuild] = await Promise.all(
      [keys.app, keys.version, keys.build].map(key =>
        storageManager.getItem({key}),
      ),
    )
    const app = seen !== 'false'
    const version = lastVersion !== appVersion
    const build = lastBuild !== appBuildNumber

    if (app) {
      if (onFirstLaunch) start(async () => onFirstLaunch())
      await storageManager.setItem({key: keys.app, value: 'false'})
    }
    if (version) {
      await storageManager.setItem({key: keys.version, value: appVersion})
    }
    if (build) {
      await storageManager.setItem({key: keys.build, value: appBuildNumber})
    }
    return {app, version, build, appVersion, appBuildNumber}
  })
}
