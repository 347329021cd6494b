import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {isValidLeagueName} from '@app/domain/validation'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useCreateLeagueContext} from './CreateLeagueContext'
import {NameForm} from './NameForm'

export function CreateLeagueName() {
  useAnalytics(res.customAppEvents.leaguesCreationNameView)
  const i18n = useI18n()
  const navigation = useNavigation()
  const {togglePopup} = usePopupToggle()
  const {setLeagueData} = useCreateLeagueContext()

  const submit = (name: string) => {
    if (!isValidLeagueName(name)) {
      togglePopup(true, {
        title: i18n.t('createLeague.name.invalidTitle'),
        body: i18n.t('createLeague.name.invalidContent'),
        okButtonLabel: i18n.t('createLeague.name.invalidButtonLabel'),
      })
      return
    }
    setLeagueData(data => ({...data, name}))
    navigation.navigate(res.Navigation.CreateLeagueSize)
  }

  return (
    <NameForm
      continueButton={i18n.t('createLeague.name.continue')}
      header={i18n.t('createLeague.name.header')}
      placeholder={i18n.t('createLeague.name.placeholder')}
      submitsByKeyboard
      onSubmit={submit}
    />
  )
}
