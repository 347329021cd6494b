/*
 * Offers a player three ways to get their identity verified: an upload page in a web view, a live
 * chat and an e-mail to support. The upload address comes from the configuration and may be
 * absent, which is told as an error. None of the three handlers dismisses this modal itself; the
 * cancel button does.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {tellError} from '@dfs/errors/tellError'
import {themedStyles} from '@dfs/modals/smallModalStyles'
import {openWebView} from '@dfs/navigation/modals'
import {useContactCustomerSupport} from '@dfs/useCases/support/useContactCustomerSupport'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

const TEXTS = 'onboarding.identityVerification.photoIdUpload'

/** For a player whom the automatic check couldn't verify. */
export function PhotoIdentificationUploadModal({componentId}: ScreenProps) {
  const i18nService = useI18nService()
  const configService = useConfigService()
  const {intercomLiveChat, emailSupport} = useContactCustomerSupport()
  // Chat and e-mail share this one run, while the upload button calls its handler directly.
  const {run} = useOneAtATime()

  // The address is read at the press and not at render, so the configuration of that moment
  // counts.
  const upload = () => {
    const source = configService.getUrl('securePhotoIdUpload')
    if (source) {
      openWebView({source})
      return
    }
    // No request has failed here, so the error is made by hand, with just the code that tellError
    // is given to work with.
    const error = {errorCode: 'localErrors.secureFileUploadUnavailable'}
    tellError(error)
  }

  // The cancel button stands outside the ScrollView, so it stays in reach however far the texts
  // and the three ways have to scroll.
  return (
    <View style={themedStyles.container}>
      <ScrollView contentContainerStyle={styles.photoId}>
        <View style={themedStyles.headerContainer}>
          <Text accessibilityRole="header" style={themedStyles.title}>
            {i18nService.t(`${TEXTS}.header`)}
          </Text>
          <Text style={themedStyles.body}>
            {i18nService.t(`${TEXTS}.body`)}
          </Text>
        </View>
        <View style={styles.ways}>
          <PrimaryButton
            text={{i18nKey: `${TEXTS}.uploadButton`}}
            style={styles.way}
            onPress={upload}
          />
          <Text style={themedStyles.body}>{i18nService.t(`${TEXTS}.or`)}</Text>
          <SecondaryButton
            text={{i18nKey: `${TEXTS}.liveChatButton`}}
            style={styles.way}
            onPress={() => run(() => intercomLiveChat())}
          />
          <SecondaryButton
            text={{i18nKey: `${TEXTS}.emailSupportButton`}}
            style={styles.way}
            onPress={() => run(emailSupport)}
          />
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <SecondaryButton
          text={{i18nKey: `${TEXTS}.cancelButton`}}
          style={styles.lastButton}
          onPress={() => start(Navigation.dismissModal(componentId))}
        />
      </View>
    </View>
  )
}

PhotoIdentificationUploadModal.screenName =
  NAVIGATION_SCREENS.VERIFY_IDENTITY.PHOTO_IDENTIFICATION_UPLOAD
