/*
 * Renews the current league, gets a public invite for its successor and then leads to the
 * successor's schedule. The new league is held in a ref, so a further press after a failed invite
 * goes on from there instead of renewing again. keep moves the store over to the new league, and
 * pickSchedule waits for the player to confirm the last popup.
 */
import {res} from '@app/constants/res'
import type {StackNavigation} from '@app/navigation/routes'
import {batch, store, useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId, selectMemberships} from '@app/store/selectors'
import {deleteLeagueMembership} from '@app/store/slices/leagueMemberships'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {fetchGroupInvites, repeatLeague} from '@app/store/thunks/leagues'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {inTime} from '@platform/async/inTime'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {session} from '@platform/session'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import type {Group} from '@services/shared/records'
import type {ServiceError} from '@services/shared/results'
import {sendOnce} from '@services/shared/sendOnce'
import {useRef} from 'react'
import {publicInvite} from '../invitation/publicInvite'
import {DebugText} from './DebugText'
import {findRenewed, storedSuccessor} from './findRenewed'

const {LeagueSettingSchedule, LeagueSettingStack} = res.Navigation
const OK = 'leagueHome.leagueSettings.repeatLeagueSuccessOk'
const LONGEST_WAIT_MS = 5000
const ALREADY_RENEWED = 'group.53'

/** Continues a finished league for another season, once. */
export function useRenewLeague() {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const navigation = useNavigation<StackNavigation>()
  const {togglePopup} = usePopupToggle()
  const {isBusy, run} = useOneAtATime()
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  const memberships = useRedux(selectMemberships)
  // A ref rather than state: a later run must see at once what an earlier one has stored, and
  // nothing on the screen is drawn from it.
  const renewed = useRef<Group>(undefined)

  const renewOnce = () =>
    sendOnce<{newGroup: Group}, Group>({
      what: ['next season', {leagueId}],
      async send() {
        // The dispatched thunk resolves even when it fails, so the outcome has to be matched. A
        // failure without a payload becomes an empty error object and still counts as an error.
        const outcome = await dispatch(repeatLeague(leagueId))
        return repeatLeague.fulfilled.match(outcome)
          ? outcome.payload
          : {error: outcome.payload ?? {}}
      },
      resultIn: ({newGroup}) => newGroup,
      async look() {
        const newGroup = await findRenewed(leagueId)
        // As if the lost answer had come.
        const done = repeatLeague.fulfilled({newGroup}, 'found', leagueId)
        if (newGroup) dispatch(done)
        return newGroup
      },
      // A phone or a browser may itself repeat a request whose answer got lost.
      alreadyDone: storedSuccessor(leagueId) ? undefined : ALREADY_RENEWED,
    })

  const keep = (league: Group) =>
    batch(() => {
      // Else the finished league would be loaded again for its members.
      const former = league.details?.previousGroupIds ?? []
      // If the new league lists a and b as its predecessors, memberships in a and b go and one in
      // c stays.
      for (const {_id, groupId} of Object.values(memberships)) {
        if (former.includes(groupId)) {
          dispatch(deleteLeagueMembership({memberId: _id}))
        }
      }
      // Whoever has left for another league stays there.
      if (selectCurrentLeagueId(store.getState()) === leagueId) {
        // leagueId dates from the render in which the renewal began; only the store knows which
        // league is current by now.
        dispatch(setCurrentLeagueId({currentLeagueId: league._id}))
      }
    })

  const tellFailure = (error: ServiceError) => {
    const {title, body} = i18n.getErrorMessage(error)
    togglePopup(true, {
      title,
      body: <DebugText error={error}>{body}</DebugText>,
      okButtonLabel: i18n.t(OK),
    })
  }

  const pickSchedule = (groupId: string) => {
    // The popup may stand over the fantasy section.
    returnToGolf()
    // While the repeat screen is in front, the schedule takes its place, so going back doesn't
    // lead to it again. Otherwise the player is elsewhere, and the schedule has to be reached
    // through the settings stack.
    if (navigation.isFocused()) {
      navigation.replace(LeagueSettingSchedule, {groupId})
    } else {
      navigation.navigate(LeagueSettingStack, {
        screen: LeagueSettingSchedule,
        params: {groupId},
      })
    }
  }

  const renew = async () => {
    // Taken before the first await, so that the check further down can notice a change of player
    // during the requests.
    const isSamePlayer = session.rememberPlayer()
    if (!renewed.current) {
      const sent = await renewOnce()
      // No outcome at all ends the run silently; one with an error is told.
      if (sent?.state !== 'done') return sent && tellFailure(sent.error)
      // Stored before the invite is requested, because the new league exists from here on whatever
      // becomes of the invite.
      renewed.current = sent.result
      keep(sent.result)
    }
    const groupId = renewed.current._id
    const invite = await publicInvite(groupId)
    if (invite?.state !== 'done') {
      if (invite) togglePopup(true, i18n.getErrorMessage(invite.error))
      return
    }
    const groupType = res.Groups.Invite.Public
    const invites = dispatch(fetchGroupInvites({groupId, groupType}))
    // The popup waits five seconds at most for the invites. Their failure is dropped, since the
    // renewal and the public invite have already succeeded.
    await inTime(invites, LONGEST_WAIT_MS, undefined).catch(() => {})
    if (!isSamePlayer()) return
    togglePopup(true, {
      body: i18n.t('leagueHome.leagueSettings.repeatLeagueSuccess'),
      okButtonLabel: i18n.t(OK),
      // Bound to the renewed league's id, whichever league is current when the button is pressed.
      okPressed: () => pickSchedule(groupId),
    })
  }

  return {isRenewing: isBusy, renewLeague: () => run(renew)}
}
