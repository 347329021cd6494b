/*
 * Offers the league sizes and saves the one picked. A pick goes to the server first, then into the
 * store, and then the screen closes; after a failure the choices come back.
 */
import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeague} from '@app/store/selectors'
import {setLeagueRegistrationSettings} from '@app/store/slices/leagues'
import {LoadingPage} from '@app/ui/LoadingPage'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useNavigation} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import {LeagueSizeView} from '../create/LeagueSizeView'
import {useLeagueChange} from './useLeagueChange'

/** Changes how many play in the league. */
export function TeamSize() {
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const {_id: groupId = '', registrationSettings: present} =
    useRedux(selectCurrentLeague)
  const {isBusy, run} = useOneAtATime()
  const change = useLeagueChange()

  const resize = async (size: number) => {
    // Both bounds get the same number: picking 8 stores 8 as minUsers and as maxUsers, so the view
    // can read the present size from maxUsers alone.
    const registrationSettings = {minUsers: size, maxUsers: size}
    const kept = {id: groupId, registrationSettings}
    const isDone = await change(
      () =>
        managers
          .get('groupManager')
          .patchGroupRegSettings({groupId, registrationSettings}),
      () => dispatch(setLeagueRegistrationSettings(kept)),
    )
    if (isDone) navigation.goBack()
  }

  // Takes the choices off the screen while a change is running.
  if (isBusy) return <LoadingPage />
  return (
    <LeagueSizeView
      size={present?.maxUsers}
      handleSizeSelect={size => run(() => resize(size))}
    />
  )
}
