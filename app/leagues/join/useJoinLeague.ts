import {res} from '@app/constants/res'
import {store} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {setLeagues} from '@app/store/slices/leagues'
import {goHome} from '@app/tabs/goHome'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {mayBeDone, orLost} from '../lostAnswers'
import {findJoinedLeague, type Ticket} from './findJoinedLeague'

/** Joins a league by its code or by the invite of a link. It never rejects. */
export function useJoinLeague() {
  const navigation = useNavigation()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy: isLoading, run} = useOneAtATime()

  const open = async (groupId: string | undefined) => {
    const {group} = await managers
      .get('groupManager')
      .getGroup({groupId: groupId ?? ''})
    if (!group) throw new Error('The joined league did not come')
    store.dispatch(setLeagues({leagues: {[group._id]: group}}))
    goHome(navigation, {groupId: group._id})
    eventLogger.event(res.customAppEvents.joinLeague)
    togglePopup(true, {
      title: i18n.t('notices.joinedLeague.title'),
      body: i18n.t('notices.joinedLeague.body', {league: group.groupName}),
      okButtonLabel: i18n.t('words.ok'),
    })
    return true
  }

  const join = async (ticket: Ticket) => {
    const {error, invite} = await orLost(
      managers.get('userManager').joinGroup(ticket),
    )
    if (!error) return open(invite?.groupId)
    const userId = selectUserId(store.getState())
    const joinedId =
      userId && mayBeDone(error)
        ? await findJoinedLeague(ticket, userId).catch(() => undefined)
        : undefined
    if (joinedId) return open(joinedId)
    togglePopup(true, i18n.getErrorMessage(error))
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
