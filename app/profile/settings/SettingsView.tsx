/*
 * Lays out the settings page: a title, one pill to log out, one to have the account closed, and a
 * foot with the logo and the app's version. Logging out goes through run, whose isBusy is shown on
 * its pill. Closing the account is handed to useDeleteUser, which asks twice before it opens an
 * e-mail. A long press on the foot brings up the report from useDeviceReport.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {panel, space, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {UnderlinedTitle} from '@app/ui/UnderlinedTitle'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {ScrollView} from '@platform/primitives'
import {session} from '@platform/session'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BrandLogo} from '../BrandLogo'
import {ProfilePill, profilePill} from '../ProfilePill'
import {useDeleteUser} from './useDeleteUser'
import {useDeviceReport} from './useDeviceReport'

const {settingsView, settingsLogout} = res.customAppEvents

export function SettingsView() {
  useAnalytics(settingsView)
  const i18n = useI18n()
  // Added below the content so that the foot can scroll clear of the system's area at the bottom
  // edge.
  const {bottom} = useSafeAreaInsets()
  const {isBusy, run} = useOneAtATime()
  const {initiateDeleteFlow} = useDeleteUser()
  // Until the device is read, version is undefined and the note at the foot stays empty. The foot
  // has no button role and doesn't fade when pressed, so nothing on the page hints at the long
  // press.
  const {version, showReport} = useDeviceReport()

  const leave = () =>
    run(() => {
      // Logged first, while the session of the player who leaves is still there.
      eventLogger.event(settingsLogout)
      // The promise is returned so that run can wait for it; without it the work would look
      // finished at once.
      return session.end()
    })

  return (
    <ScrollView
      style={panel.page}
      contentContainerStyle={[styles.page, {paddingBottom: bottom}]}
    >
      <UnderlinedTitle title={i18n.t('profile.settings.title')} />
      <View style={styles.buttons}>
        <ProfilePill isBusy={isBusy} style={styles.button} onPress={leave}>
          <PeltoText i18nKey="profile.logout" style={profilePill.label} />
        </ProfilePill>
        <ProfilePill style={styles.button} onPress={initiateDeleteFlow}>
          <PeltoText i18nKey="profile.deleteButton" style={profilePill.label} />
        </ProfilePill>
      </View>
      <Button
        accessibilityRole="none"
        activeOpacity={1}
        containerStyle={styles.foot}
        onLongPress={showReport}
      >
        <BrandLogo />
        <PeltoText style={text.note}>
          {version &&
            i18n.t('profile.settings.version', {versionNumber: version})}
        </PeltoText>
      </Button>
    </ScrollView>
  )
}

/**
 * Both flexGrow values work together: the page is at least as tall as the screen, and the buttons
 * take the spare height, which pushes the foot to the bottom. Taller content still scrolls.
 */
const styles = StyleSheet.create({
  page: {alignItems: 'center', flexGrow: 1, paddingTop: space.edge},
  buttons: {
    alignItems: 'center',
    flexGrow: 1,
    marginTop: space.gap,
    width: '100%',
  },
  button: {marginVertical: wp(2)},
  foot: {alignItems: 'center', gap: space.line, padding: space.gap},
})
