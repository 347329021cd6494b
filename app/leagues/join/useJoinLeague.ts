import {res} from '@app/constants/res'
import {groups} from '@app/loading/leagueDetails'
import {store} from '@app/store'
import {selectMemberships, selectUserId} from '@app/store/selectors'
import {setLeagues} from '@app/store/slices/leagues'
import {goHome} from '@app/tabs/goHome'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {lookUp} from '@platform/async/lookUp'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {readNow} from '@platform/reads'
import {
  NavigationContainerRefContext,
  useNavigation,
} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GroupInvite} from '@services/shared/records'
import {sendOnce} from '@services/shared/sendOnce'
import {use} from 'react'
import {openLeague} from '../openLeague'
import {findJoinedLeague, type Ticket} from './findJoinedLeague'
import {joinedLeague} from './leagueNotices'

const ALREADY_IN = 'usr.58'

function ownLeagueIds(): string[] {
  const state = store.getState()
  return Object.values(selectMemberships(state))
    .filter(({userId}) => userId === selectUserId(state))
    .map(({groupId}) => groupId)
}

/** In milliseconds, before each look for a league that the player is in by now. */
const PAUSES = [0, 500, 1500, 3000]

/** Joins a league by its code or by the invite of a link. It never rejects. */
export function useJoinLeague() {
  const navigation = useNavigation()
  const container = use(NavigationContainerRefContext)
  const placeNow = () => container?.getCurrentRoute()?.key
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy: isLoading, run} = useOneAtATime()

  const open = async (groupId: string, isStillThere: () => boolean) => {
    const look = async () =>
      (await answered(managers.get('groupManager').getGroup({groupId}))).group
    const league = await lookUp({look, pauses: PAUSES})
    const group = typeof league === 'string' ? undefined : league.found
    if (group) store.dispatch(setLeagues({leagues: {[groupId]: group}}))
    // The player is in it all the same.
    else start(readNow(groups([groupId])))
    if (isStillThere()) goHome(navigation, {groupId})
    eventLogger.event(res.customAppEvents.joinLeague)
    const name = group?.groupName ?? i18n.t('notices.joinedLeague.unnamed')
    togglePopup(true, {
      ...joinedLeague(i18n, name),
      altOkButtonLabel: i18n.t('lobby.home.leagueCard.open'),
      altOkPressed: () => {
        // The popup may stand over the fantasy section.
        returnToGolf()
        openLeague(navigation, groupId)
      },
    })
  }

  const join = async (ticket: Ticket) => {
    const before = ownLeagueIds()
    const place = placeNow()
    const joined = await sendOnce<{invite: GroupInvite}, string>({
      what: `join ${ticket.code ?? ticket.inviteId}`,
      send: () => managers.get('userManager').joinGroup(ticket),
      resultIn: ({invite}) => invite?.groupId,
      look: () => findJoinedLeague(ticket),
      // A phone or a browser may itself repeat a request whose answer got lost.
      alreadyDone: ALREADY_IN,
    })
    if (!joined) return false
    if (joined.state === 'done' && !before.includes(joined.result)) {
      await open(joined.result, () => placeNow() === place)
      return true
    }
    const error = joined.error ?? {errorCode: ALREADY_IN}
    togglePopup(true, i18n.getErrorMessage(error))
    return false
  }

  /** Resolves to whether the player is in the league, and home unless they have gone elsewhere. */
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
