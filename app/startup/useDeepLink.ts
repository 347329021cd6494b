import {res} from '@app/constants/res'
import {useSignOut} from '@app/session/useSignOut'
import {persistor} from '@app/store'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {settings} from '@platform/settings'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useManager} from '@services/registry/ManagersProvider'
import {QueryKeys} from '@services/shared/enums'
import {useEffect, useEffectEvent, useState} from 'react'
import {buildEnvironment} from './buildEnvironment'
import {
  isKnownEnvironment,
  linkFor,
  readSteering,
  type Steering,
  steeringNotice,
  usualLink,
} from './launchLink'

/** The link that says which configuration is in force, once the app's own is examined. */
export function useDeepLink(): {deepLink: string; isLoading: boolean} {
  const [deepLink, setDeepLink] = useState(usualLink)
  const [isLoading, setIsLoading] = useState(true)
  const {signOut} = useSignOut()
  const {togglePopup} = usePopupToggle()
  const cacheManager = useManager({manager: 'cacheManager'})
  const storageManager = useManager({manager: 'storageManager'})

  async function startAfresh(): Promise<void> {
    start(signOut)
    await persistor.purge()
  }

  /** Tokens and leagues of another back-end are worth nothing here. */
  async function noteEnvironment(): Promise<void> {
    const key = res.LastEnvironment
    const last = await storageManager.getItem({key})
    if (last === buildEnvironment) return
    await storageManager.setItem({key, value: buildEnvironment})
    if (last && isKnownEnvironment(buildEnvironment)) await startAfresh()
  }

  async function steer(steering: Steering): Promise<void> {
    const isSupported = isKnownEnvironment(steering.environment)
    if (isSupported) setDeepLink(linkFor(steering))
    togglePopup(true, {
      title: 'Steerable Builds',
      body: steeringNotice(steering),
      bodyStyle: isSupported && {marginTop: 12},
      okButtonLabel: 'OK',
    })
    if (isSupported) await startAfresh()
  }

  const examineLaunch = useEffectEvent(async () => {
    const url = await links.getInitialURL()
    if (!url) return noteEnvironment()
    // Anybody can send a player such a link.
    const steering = settings.isStoreBuild ? undefined : readSteering(url)
    if (steering) await steer(steering)
  })
  useEffect(() => {
    start(examineLaunch().finally(() => setIsLoading(false)))
  }, [])

  useEffect(() => {
    cacheManager.set({key: QueryKeys.deepLinkLaunched, value: deepLink})
    cacheManager.set({key: QueryKeys.deepLinkCurrent, value: deepLink})
  }, [cacheManager, deepLink])

  return {deepLink, isLoading}
}
