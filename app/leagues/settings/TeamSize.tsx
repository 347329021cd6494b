import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {setLeagueRegistrationSettings} from '@app/store/slices/leagues'
import {panel} from '@app/theme/look'
import {Spinner} from '@app/ui/Spinner'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {View} from 'react-native'
import {LeagueSizeView} from '../create/LeagueSizeView'

/** Changes how many play in the league. */
export function TeamSize() {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const navigation = useNavigation()
  const {togglePopup} = usePopupToggle()
  const groupId = useRedux(selectCurrentLeagueId) ?? ''
  const {isBusy, run} = useOneAtATime()
  const latest = useLatest()

  const resize = async (size: number) => {
    const registrationSettings = {minUsers: size, maxUsers: size}
    const isShown = await latest(async () => {
      const {error} = await managers
        .get('groupManager')
        .patchGroupRegSettings({groupId, registrationSettings})
      if (error) {
        togglePopup(true, i18n.getErrorMessage(error))
        return false
      }
      const id = groupId
      dispatch(setLeagueRegistrationSettings({id, registrationSettings}))
      return true
    })
    if (isShown) navigation.goBack()
  }

  if (isBusy) {
    return (
      <View style={panel.page}>
        <Spinner />
      </View>
    )
  }
  // Without any answer the sizes are offered again.
  const choose = (size: number) => run(() => resize(size).catch(() => {}))
  return <LeagueSizeView handleSizeSelect={choose} />
}
