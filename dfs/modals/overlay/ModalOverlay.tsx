/*
 * Puts the children it is given into a `Drawer` under a translated title. It keeps no state of its
 * own: `useDrawerOverlay` receives the navigation's `dismissOverlay` and returns what the drawer
 * runs on.
 */
import {Drawer} from '@dfs/components/Drawer/Drawer'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useDrawerOverlay} from '@dfs/useCases/screen/useDrawerOverlay'
import {useI18nService} from '@dfs/useCases/useService'
import {type ScreenProps, useNavigation} from '@platform/navigation'
import type {ReactNode} from 'react'
import {View} from 'react-native'

/** A drawer from below, with whatever its opener puts into it. */
export function ModalOverlay({
  titleKey,
  children,
}: ScreenProps & {titleKey: string; children?: ReactNode}) {
  // `titleKey` is a translation key and goes through `t`, so a finished text doesn't belong there.
  const i18nService = useI18nService()
  const {dismissOverlay} = useNavigation()
  const drawer = useDrawerOverlay({dismissOverlay})
  return (
    <Drawer drawer={drawer} title={i18nService.t(titleKey)}>
      <View>{children}</View>
    </Drawer>
  )
}

ModalOverlay.screenName = NAVIGATION_SCREENS.GENERAL.MODAL_OVERLAY
