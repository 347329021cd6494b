/*
 * Turns a press on a button described by data into an event and an action. Two fields steer it
 * separately: the identifier picks the event, the action picks what is done. An action that isn't
 * handled does nothing, though the event is still logged if the identifier has one.
 */
import {res} from '@app/constants/res'
import {ComponentActionVariant} from '@app/constants/variants'
import {goToDFSProfile} from '@dfs/navigation/fantasySection'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {eventLogger} from '@platform/eventLogger'
// biome-ignore lint/style/noRestrictedImports: the screen is named by data
import {CommonActions, useNavigation} from '@react-navigation/native'
import type {ConfigComponent} from '@services/shared/records'
import {openOutside} from './openOutside'

const {customAppEvents, Navigation: routes} = res

/**
 * Other identifiers find nothing here and go unlogged. The type promises a string for any key, so
 * the compiler won't ask for the check before the event is logged.
 */
const events: Record<string, string> = {
  faqs: customAppEvents.profileFaqTap,
  rateApp: customAppEvents.profileRateTap,
  contactSupport: customAppEvents.contactSupportModalView,
}

/**
 * The address for this platform wins over the general link. The fallback uses || and not ??, so an
 * empty platform address also gives way to the general link.
 */
function addressOf({extendedFields}: ConfigComponent): string {
  const {platformSpecificUrls, branchAppLinkUrl} = extendedFields ?? {}
  return platformSpecificUrls?.[os] || branchAppLinkUrl || ''
}

/** What a press on a configured button does. */
export function useProfileButtons({onSupport}: {onSupport: () => void}) {
  const navigation = useNavigation()

  return (button: ConfigComponent): void => {
    const identifier = button.details?.identifier ?? ''
    const event = events[identifier]
    if (event) eventLogger.event(event)

    const address = addressOf(button)
    switch (button.extendedFields?.action) {
      case ComponentActionVariant.internalLink:
        navigation.navigate(routes.ProfileWebView, {uri: address})
        break
      case ComponentActionVariant.link:
        start(
          openOutside(address, {
            method: 'LinkProfileButton.onPress()',
            address,
          }),
        )
        break
      case ComponentActionVariant.screen:
        // Here the identifier is itself the name of the route. It is known only at run time, so a
        // general action is dispatched instead of a typed navigate.
        navigation.dispatch(CommonActions.navigate(identifier))
        break
      case ComponentActionVariant.dfsLink:
        // The action alone isn't enough: with another identifier nothing happens.
        if (identifier === 'dfsProfile') goToDFSProfile()
        break
      case ComponentActionVariant.support:
        onSupport()
        break
    }
  }
}
