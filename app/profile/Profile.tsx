import {res} from '@app/constants/res'
import {TitlePage} from '@app/navigation/RootStackPlaceholder'
import {useSignOut} from '@app/session/useSignOut'
import {ModalButton} from '@app/ui/ModalButton'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {useI18n} from '@services/i18n/useI18n'

/** So far it only signs the player out; its pages aren't built yet. */
export function Profile() {
  const i18nManager = useI18n()
  const {signOut} = useSignOut()
  return (
    <TitlePage title="Profile">
      <ModalButton
        label={i18nManager.t('profile.logout')}
        onPress={() => {
          eventLogger.event(res.customAppEvents.settingsLogout)
          start(signOut)
        }}
      />
    </TitlePage>
  )
}
