import {res} from '@app/constants/res'
import {groups} from '@app/loading/leagueDetails'
import {store} from '@app/store'
import {setLeagues} from '@app/store/slices/leagues'
import {goHome} from '@app/tabs/goHome'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {lookUp} from '@platform/async/lookUp'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {within} from '@platform/async/within'
import {eventLogger} from '@platform/eventLogger'
import {readNow} from '@platform/reads'
import {session} from '@platform/session'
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
import {myLeagueIds} from '../myNewLeagues'
import {openLeague} from '../openLeague'
import {findJoinedLeague, type Ticket} from './findJoinedLeague'
import {joinedLeague} from './leagueNotices'

const ALREADY_IN = 'usr.58'

/** In milliseconds. */
const LONGEST_READ = 5000

/** Nothing when nobody could tell. */
const ownLeagueIds = () =>
  within(LONGEST_READ, myLeagueIds(session.now()?.userId ?? '')).catch(
    () => undefined,
  )

type Joined = {groupId: string; isNew: boolean}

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
    const isSamePlayer = session.rememberPlayer()
    const place = placeNow()
    const known = await ownLeagueIds()
    if (!isSamePlayer()) return false
    const joined = await sendOnce<{invite: GroupInvite}, Joined, typeof known>({
      what: ['place in a league', ticket],
      known,
      send: () => managers.get('userManager').joinGroup(ticket),
      resultIn: ({invite}) =>
        invite?.groupId ? {groupId: invite.groupId, isNew: true} : undefined,
      async look(before) {
        const groupId = await findJoinedLeague(ticket)
        // When nobody knows, the player is told what is true in any case: they are in it.
        const isNew = !!before && !before.includes(groupId ?? '')
        return groupId ? {groupId, isNew} : undefined
      },
      // A phone or a browser may itself repeat a request whose answer got lost.
      alreadyDone: ALREADY_IN,
    })
    if (!joined) return false
    if (joined.state === 'done' && joined.result.isNew) {
      await open(joined.result.groupId, () => placeNow() === place)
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
