import {res} from '@app/constants/res'
import {store} from '@app/store'
import {setLeagues} from '@app/store/slices/leagues'
import {goHome} from '@app/tabs/goHome'
import {lookUp} from '@platform/async/lookUp'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GroupInvite} from '@services/shared/records'
import {sendOnce} from '@services/shared/sendOnce'
import {openLeague} from '../openLeague'
import {findJoinedLeague, type Ticket} from './findJoinedLeague'
import {joinedLeague} from './leagueNotices'

/** In milliseconds, before each look for a league that the player is in by now. */
const PAUSES = [0, 500, 1500, 3000]

/** Joins a league by its code or by the invite of a link. It never rejects. */
export function useJoinLeague() {
  const navigation = useNavigation()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy: isLoading, run} = useOneAtATime()

  const open = async (groupId: string) => {
    const look = async () =>
      (await answered(managers.get('groupManager').getGroup({groupId}))).group
    const league = await lookUp({look, pauses: PAUSES})
    if (typeof league === 'string') {
      togglePopup(true, i18n.getErrorMessage({}))
      return false
    }
    const group = league.found
    store.dispatch(setLeagues({leagues: {[group._id]: group}}))
    goHome(navigation, {groupId: group._id})
    eventLogger.event(res.customAppEvents.joinLeague)
    togglePopup(true, {
      ...joinedLeague(i18n, group.groupName),
      altOkButtonLabel: i18n.t('lobby.home.leagueCard.open'),
      altOkPressed: () => openLeague(navigation, groupId),
    })
    return true
  }

  const join = async (ticket: Ticket) => {
    const joined = await sendOnce<{invite: GroupInvite}, string>({
      what: `join ${ticket.code ?? ticket.inviteId}`,
      send: () => managers.get('userManager').joinGroup(ticket),
      resultIn: ({invite}) => invite?.groupId,
      look: () => findJoinedLeague(ticket),
    })
    if (joined?.state === 'done') return open(joined.result)
    if (joined) togglePopup(true, i18n.getErrorMessage(joined.error))
    return false
  }

  /** Resolves to whether the player is in the league and on the way home. */
  const joinLeague = async (ticket: Ticket): Promise<boolean> => {
    let isJoined = false
    if (!ticket.code && !ticket.inviteId) return isJoined
    await run(async () => {
      try {
        isJoined = await join(ticket)
      } catch (error) {
        eventLogger.error(error)
      }
    })
    return isJoined
  }

  return {isLoading, joinLeague}
}
