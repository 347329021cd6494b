import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {setLeagues} from '@app/store/slices/leagues'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {orLost} from '../lostAnswers'

/** Starts a league's season. */
export function useActivateLeague({leagueId}: {leagueId: string}) {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy: isLoading, run} = useOneAtATime()

  const activate = async () => {
    const groupManager = managers.get('groupManager')
    const {error} = await orLost(
      groupManager.activateMatchupGroup({groupId: leagueId}),
    )
    // Also after a failure: only the answer may have got lost.
    const {group} = await orLost(groupManager.getGroup({groupId: leagueId}))
    if (group) dispatch(setLeagues({leagues: {[group._id]: group}}))

    if (error && group?.status !== res.Groups.Status.Active) {
      togglePopup(true, i18n.getErrorMessage(error))
      return
    }
    eventLogger.event(res.customAppEvents.activateLeague)
    if (!group) eventLogger.error(new Error('The started league did not come'))
  }

  return {isLoading, activateLeague: () => run(activate)}
}
