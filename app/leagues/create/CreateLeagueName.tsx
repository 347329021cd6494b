/*
 * Takes the new league's name and keeps it in the flow's shared data. NameForm hands over the
 * text, two checks run in turn, and each can stop with its own popup. Only a name that passes both
 * is stored, and then the size is asked.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {hasNameSignsOnly, isValidLeagueName} from '@app/domain/validation'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useCreateLeagueContext} from './CreateLeagueContext'
import {NameForm} from './NameForm'
import {nameTexts} from './nameTexts'

/** What the server would say of it, but only when the league is finished. */
const INVALID_NAME = 'group.17'

export function CreateLeagueName() {
  useAnalytics(res.customAppEvents.leaguesCreationNameView)
  const i18n = useI18n()
  const navigation = useNavigation()
  const {togglePopup} = usePopupToggle()
  const {setLeagueData} = useCreateLeagueContext()

  const {validation, ...texts} = nameTexts(i18n, 'createLeague')

  const submit = (name: string) => {
    if (!isValidLeagueName(name)) {
      togglePopup(true, validation)
      return
    }
    // Comes second, so a name that fails both checks gets one popup, that of the first.
    if (!hasNameSignsOnly(name)) {
      togglePopup(true, i18n.getErrorMessage({errorCode: INVALID_NAME}))
      return
    }
    // Keeps the rest of the data, so a size or schedule chosen before stays.
    setLeagueData(data => ({...data, name}))
    navigation.navigate(res.Navigation.CreateLeagueSize)
  }

  return (
    <NameForm
      {...texts}
      placeholder={i18n.t('createLeague.name.placeholder')}
      submitsByKeyboard
      onSubmit={submit}
    />
  )
}
