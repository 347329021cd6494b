/*
 * Creates a matchup league on the server and then its public invite, so that a repeated wish
 * doesn't make a second league. createLeague sends the request under a key made of the wish, and
 * findCreated looks for the league when an answer was lost. The hook stores the league as soon as
 * it exists, asks for the invite, and tells the player of an error in either step. The work is
 * ended only once the player has seen the result.
 */
import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {session} from '@platform/session'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {Group, GroupInvite} from '@services/shared/records'
import {endWork, type Sent, sendOnce} from '@services/shared/sendOnce'
import {publicInvite} from '../invitation/publicInvite'
import {useCreateLeagueContext, type WantedLeague} from './CreateLeagueContext'
import {findCreated} from './findCreated'

type CreatedLeague = {group: Group; inviteResult: GroupInvite}

const {Type, Access, League} = res.Groups

/**
 * The wish is the key: the same name, tournaments and size mean the same league, while a size of 6
 * instead of 4 is another one. endWork has to be given the same pair.
 */
function createLeague(
  wanted: WantedLeague,
  knownIds: readonly string[],
): Promise<Sent<Group> | undefined> {
  const {groupName, contestIds, groupSize} = wanted
  // Without a schedule both lists are sent empty rather than left out.
  const {regularSeasonSchedule = [], playoffSchedule = []} = contestIds ?? {}
  return sendOnce<{createdGroup: Group}, Group, readonly string[]>({
    what: ['new league', wanted],
    known: knownIds,
    send: () =>
      managers.get('groupManager').createGroup({
        type: Type.Matchup,
        groupName,
        accessLevel: Access.InviteOnly,
        details: {
          contestSchedule: {regularSeasonSchedule, playoffSchedule},
          league: League,
        },
        manager: session.now()?.userId ?? '',
        registrationSettings: {
          maxUsers: groupSize,
          minUsers: groupSize,
          joinable: true,
          leaveable: false,
        },
        userManaged: true,
      }),
    resultIn: ({createdGroup}) => createdGroup,
    // Gets the ids known before the request, so an older league with the same name, size and
    // tournaments isn't taken for the new one.
    look: before => findCreated(wanted, before),
    goesOn: true,
  })
}

/** Creates a league with an invite, once for each that the player wants. */
export function useCreateMatchupGroup() {
  const i18n = useI18n()
  const dispatch = useGolfDispatch()
  const {togglePopup} = usePopupToggle()
  const {knownIds} = useCreateLeagueContext()

  async function create(
    wanted: WantedLeague,
  ): Promise<Sent<CreatedLeague> | undefined> {
    const league = await createLeague(wanted, knownIds)
    // A failure, or nothing at all, goes to createGroup unchanged, and no invite is requested.
    if (league?.state !== 'done') return league
    const group = league.result
    // It is there also without an invite, which its home makes up for.
    dispatch(addLeague({league: group}))
    const invite = await publicInvite(group._id)
    // A failed invite fails the whole creation for the caller, though the league stays in the
    // store.
    return invite?.state === 'done'
      ? {state: 'done', result: {group, inviteResult: invite.result}}
      : invite
  }

  /**
   * Resolves to nothing after it has told the player why. Who has gone back and doesn't see
   * the league gets the same one for the same wish.
   */
  const createGroup = async (
    wanted: WantedLeague,
    isSeen: () => boolean,
  ): Promise<CreatedLeague | undefined> => {
    const created = await create(wanted)
    if (created?.state === 'done') {
      // Asked after both requests, since the player may leave while they run. Work that isn't
      // ended lets the same wish find its league again.
      if (isSeen()) await endWork(['new league', wanted])
      return created.result
    }
    // Only an outcome with an error brings a popup; nothing at all ends here silently.
    if (created) togglePopup(true, i18n.getErrorMessage(created.error))
  }

  return {createGroup}
}
