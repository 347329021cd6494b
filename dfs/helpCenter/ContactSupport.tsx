/*
 * Offers two ways to reach support from a small modal, live chat and e-mail. Each button starts
 * its action through one shared runner, and the actions themselves come from
 * useContactCustomerSupport.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AppThemes} from '@dfs/enums/interface'
import {SupportIcon} from '@dfs/icons/SupportIcon'
import {themedStyles} from '@dfs/modals/smallModalStyles'
import {scaledWidth} from '@dfs/styles/size'
import {useContactCustomerSupport} from '@dfs/useCases/support/useContactCustomerSupport'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {isAndroid} from '@platform/device/os'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {View} from 'react-native'

/**
 * Prefix of the text keys here, so `${TEXTS}.email` is helpCenter.contact.email.
 */
const TEXTS = 'helpCenter.contact'

export function ContactSupport({componentId}: ScreenProps) {
  const i18nService = useI18nService()
  const {intercomLiveChat, emailSupport} = useContactCustomerSupport()
  // One runner serves both buttons; with one for each, a chat and an e-mail could be started side
  // by side.
  const {run} = useOneAtATime()
  // The chat gets this as a callback and decides when the modal closes. The e-mail action is given
  // no such callback, so nothing here closes the modal after it. It needs the componentId of this
  // very modal.
  const dismiss = () => Navigation.dismissModal(componentId)
  return (
    <View style={themedStyles.container}>
      <ModalHeader
        componentId={componentId}
        barStyle={AppThemes.LIGHT}
        style={isAndroid && {marginVertical: scaledWidth(8)}}
      />
      <View style={themedStyles.headerContainer}>
        <Text accessibilityRole="header" style={themedStyles.title}>
          {i18nService.t(`${TEXTS}.title`)}
        </Text>
        <Text style={themedStyles.body}>
          {i18nService.t(`${TEXTS}.subtitle`)}
        </Text>
      </View>
      <SupportIcon />
      <View style={themedStyles.buttonContainer}>
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.liveChat`}}
          style={themedStyles.button}
          onPress={() => run(() => intercomLiveChat(dismiss))}
        />
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.email`}}
          style={themedStyles.lastButton}
          onPress={() => run(emailSupport)}
        />
      </View>
    </View>
  )
}

ContactSupport.screenName = NAVIGATION_SCREENS.HELP_CENTER.CONTACT_SUPPORT
