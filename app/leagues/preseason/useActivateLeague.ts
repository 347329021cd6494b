/*
 * Sends the start of a league's season and brings the started league into the store. load serves
 * twice: sendOnce gets it as its way to look whether a start went through although the answer got
 * lost, and activate calls it after a success. An error of the start goes to the popup, and
 * isLoading lasts for the whole run.
 */
import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {setLeagues} from '@app/store/slices/leagues'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {sendOnce} from '@services/shared/sendOnce'

/** Starts a league's season. */
export function useActivateLeague({leagueId}: {leagueId: string}) {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy: isLoading, run} = useOneAtATime()

  /** Keeps the league as the server has it; resolves to true once it is active. */
  const load = async () => {
    const asked = managers.get('groupManager').getGroup({groupId: leagueId})
    const {group} = await answered(asked)
    // Rejecting keeps a league that didn't come from being taken for one that hasn't started.
    if (!group) throw new Error('The started league did not come')
    dispatch(setLeagues({leagues: {[group._id]: group}}))
    // A league that isn't active gives undefined and not false, which stands for nothing found.
    return group.status === res.Groups.Status.Active || undefined
  }

  const activate = async () => {
    const started = await sendOnce({
      what: ['first season', {leagueId}],
      send: () =>
        managers.get('groupManager').activateMatchupGroup({groupId: leagueId}),
      resultIn: () => true,
      look: load,
    })
    // Without any result there is neither an error to show nor a start to log.
    if (!started) return
    if (started.error) {
      togglePopup(true, i18n.getErrorMessage(started.error))
      return
    }
    eventLogger.event(res.customAppEvents.activateLeague)
    // The season has begun by now, so a failure to read the league again is only logged and not
    // shown as a failed start.
    await load().catch(eventLogger.error)
  }

  return {isLoading, activateLeague: () => run(activate)}
}
