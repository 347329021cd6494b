import {res} from '@app/constants/res'
import {persistor} from '@app/store'
import {links} from '@platform/links'
import {session} from '@platform/session'
import {settings} from '@platform/settings'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {QueryKeys} from '@services/shared/enums'
import {useEffect, useState} from 'react'
import {buildEnvironment} from './buildEnvironment'
import {
  isKnownEnvironment,
  linkFor,
  readSteering,
  type Steering,
  steeringNotice,
  usualLink,
} from './launchLink'
import {useStep} from './useStep'

/** The link that says which configuration is in force, once the app's own is examined. */
export function useDeepLink(attempt: number): {
  deepLink: string
  isLoading: boolean
} {
  const [deepLink, setDeepLink] = useState(usualLink)
  const {togglePopup} = usePopupToggle()
  const cacheManager = managers.get('cacheManager')
  const storageManager = managers.get('storageManager')

  async function startAfresh(): Promise<void> {
    await session.end()
    await persistor.purge()
  }

  /** Tokens and leagues of another back-end are worth nothing here. */
  async function noteEnvironment(isOver: () => boolean): Promise<void> {
    const key = res.LastEnvironment
    const last = await storageManager.getItem({key})
    if (last === buildEnvironment || isOver()) return
    await storageManager.setItem({key, value: buildEnvironment})
    if (last && isKnownEnvironment(buildEnvironment)) await startAfresh()
  }

  async function steer(steering: Steering): Promise<void> {
    const isSupported = isKnownEnvironment(steering.environment)
    if (isSupported) {
      setDeepLink(linkFor(steering))
      // First, since it closes what stands open.
      await startAfresh()
    }
    togglePopup(true, {
      title: 'Steerable Builds',
      body: steeringNotice(steering),
      bodyStyle: isSupported && {marginTop: 12},
      okButtonLabel: 'OK',
    })
  }

  const {isLoading} = useStep(async isOver => {
    const url = await links.getInitialURL()
    // The app is open by now, and a sign-out would hit whoever plays.
    if (isOver()) return
    if (!url) return noteEnvironment(isOver)
    // Anybody can send a player such a link.
    const steering = settings.isStoreBuild ? undefined : readSteering(url)
    if (steering) await steer(steering)
  }, attempt)

  useEffect(() => {
    cacheManager.set({key: QueryKeys.deepLinkLaunched, value: deepLink})
    cacheManager.set({key: QueryKeys.deepLinkCurrent, value: deepLink})
  }, [cacheManager, deepLink])

  return {deepLink, isLoading}
}
