import {res} from '@app/constants/res'
import {start} from '@platform/async/start'
import {useManager} from '@services/registry/ManagersProvider'
import {useQuery} from '@tanstack/react-query'
import {useRef} from 'react'

/** Finds out what is new since the last launch; calls back on the device's first. */
export function useFirstLaunchEffect({
  onFirstLaunch,
  enabled,
}: {
  onFirstLaunch?: () => unknown
  enabled: boolean
}) {
  const deviceInfoManager = useManager({manager: 'deviceInfoManager'})
  const storageManager = useManager({manager: 'storageManager'})
  const hasCalled = useRef(false)

  async function compare() {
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
      // What it starts may run this again before the answer is stored.
      if (!hasCalled.current && onFirstLaunch)
        start(async () => onFirstLaunch())
      hasCalled.current = true
      await storageManager.setItem({key: keys.app, value: 'false'})
    }
    if (version) {
      await storageManager.setItem({key: keys.version, value: appVersion})
    }
    if (build) {
      await storageManager.setItem({key: keys.build, value: appBuildNumber})
    }
    return {app, version, build, appVersion, appBuildNumber}
  }

  const {data, error, isLoading, isSuccess, isPending, fetchStatus} = useQuery({
    queryKey: ['IsFirstLaunch'],
    queryFn: compare,
    enabled,
    networkMode: 'always',
    retry: false,
  })
  return {
    firstLaunch: data,
    error,
    isLoading,
    isSuccess,
    isIdle: isPending && fetchStatus === 'idle',
  }
}
