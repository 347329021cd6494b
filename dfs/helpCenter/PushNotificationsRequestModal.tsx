/*
 * Asks the player whether push notifications may be sent. Opening the modal marks the question as
 * asked in the settings. Both buttons then go through the same handler, which stores the answer,
 * and closes the modal if that worked or tells the error if not.
 */
import faskel from '@dfs/assets/faskel.png'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AppThemes} from '@dfs/enums/interface'
import {Products} from '@dfs/enums/products'
import {tellError} from '@dfs/errors/tellError'
import {NotificationAlert} from '@dfs/icons/notification'
import {ProductSelect} from '@dfs/icons/ProductSelect'
import {DarkModalTop} from '@dfs/modals/DarkModalTop'
import {themedStyles} from '@dfs/modals/smallModalStyles'
import {background} from '@dfs/navigation/titles'
import {useAppDispatch} from '@dfs/store'
import {setAskedNotifications} from '@dfs/store/slices/settings'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useNotificationPermissions} from '@dfs/useCases/push/useNotificationPermissions'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {useEffect} from 'react'
import {View} from 'react-native'

/**
 * Prefix of the text keys here, so the title is profile.consent.pushNotifications.header.
 */
const TEXTS = 'profile.consent.pushNotifications'

export function PushNotificationsRequestModal({
  componentId,
  onDismiss,
}: ScreenProps & {onDismiss?: () => void}) {
  // onDismiss is passed on to the modal's top part alone; the two answer buttons close the modal
  // without calling it here.
  const i18nService = useI18nService()
  const dispatch = useAppDispatch()
  const {requestPushNotificationPermission, updateUserNotificationsConsent} =
    useNotificationPermissions()
  const {run} = useOneAtATime()

  // Runs on opening and not on an answer, so a player who closes the modal without choosing counts
  // as asked too.
  useEffect(() => {
    dispatch(setAskedNotifications())
  }, [dispatch])

  /** Stays open after a failure, for another answer. */
  const answer = (store: () => Promise<{error: unknown}>) => () =>
    run(async () => {
      // Failures are expected as an error in the result. A rejected promise would skip both
      // branches below: no message from here, and the modal stays open.
      const {error} = await store()
      // Waiting for the dismissal keeps the run unfinished until the modal has gone, not just
      // until the answer is stored.
      if (error) tellError(error)
      else await Navigation.dismissModal(componentId)
    })

  // Accepting passes the permission request as it is, while rejecting needs a wrapper, since it
  // has to send a consent status of false. Either way the handler gets a function to call at the
  // press, not a promise already under way.
  return (
    <View style={themedStyles.container}>
      <DarkModalTop
        componentId={componentId}
        barStyle={AppThemes.LIGHT}
        onDismiss={onDismiss}
      />
      <View style={themedStyles.headerContainer}>
        <Text
          accessibilityRole="header"
          style={[themedStyles.title, themedStyles.onDark]}
        >
          {i18nService.t(`${TEXTS}.header`)}
        </Text>
        <Text style={[themedStyles.body, themedStyles.onDark]}>
          {i18nService.t(`${TEXTS}.subHeader`)}
        </Text>
      </View>
      <ProductSelect
        overrides={{
          [Products.ostrel]: <NotificationAlert width={scaledWidth(250)} />,
        }}
      >
        <Picture source={faskel} style={themedStyles.faskelImage} />
      </ProductSelect>
      <View style={themedStyles.buttonContainer}>
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.acceptButton`}}
          style={themedStyles.button}
          onPress={answer(requestPushNotificationPermission)}
        />
        <SecondaryButton
          text={{i18nKey: `${TEXTS}.rejectButton`}}
          style={themedStyles.lastButton}
          onPress={answer(() =>
            updateUserNotificationsConsent({
              pushNotificationsConsentStatus: false,
            }),
          )}
        />
      </View>
    </View>
  )
}

PushNotificationsRequestModal.screenName =
  NAVIGATION_SCREENS.PROFILE.REQUEST_PUSH_NOTIFICATION_PERMISSION
PushNotificationsRequestModal.options = {
  topBar: {background: background(COLORS.BASE_SURFACE)},
}
