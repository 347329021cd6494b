import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {UNKNOWN, type Unknown} from '@app/store/known/unknown'
import type {TextIn} from '@services/i18n/I18nManager'
import type {Group} from '@services/shared/records'

const {Active, Registration, SeasonCompleted} = res.Groups.Status

type Facts = {
  league: Group
  members: readonly unknown[] | Unknown
  userId: string | null | undefined
  /** This week's tournament is one of the league's. */
  isOn: boolean
}

type LeagueState = {
  text: TextIn<'lobby.home.leagueCard'>
  /** Of the players that it speaks of. */
  count?: number
}

/** How a league stands; nothing while it can't be told. */
export function leagueState({
  league,
  members,
  userId,
  isOn,
}: Facts): LeagueState | undefined {
  const {status} = league
  if (status === Active) return {text: isOn ? 'userInLeague' : 'noMatchup'}
  if (status === SeasonCompleted) return {text: 'seasonCompleted'}
  if (status !== Registration || members === UNKNOWN) return undefined
  const count = GroupUtil.getMissingMembersCount(league, members)
  if (count > 0) return {text: 'playersNeeded', count}
  const isManager = GroupUtil.isGroupManager(league, userId)
  return {text: isManager ? 'readyToStart' : 'leagueFull'}
}
