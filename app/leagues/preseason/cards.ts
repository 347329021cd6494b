/*
 * Works out from the league, its members and the user which cards to show, without reading or
 * keeping anything. firstCard picks the one thing to do, and preseasonCards puts the code and the
 * members below it. The list uses each _id as its row key, so the fixed ids of the first cards
 * must differ from those of memberships.
 */
import {GroupUtil} from '@app/domain/groups'
import {isDefined} from '@platform/values/isDefined'
import type {Group, Membership} from '@services/shared/records'

/**
 * The type tells which other fields are there; a membership card carries the whole record.
 */
export type PreseasonCard =
  /** With how many players are missing. */
  | {type: 'inviteFriends'; _id: string; count: number}
  | {type: 'startLeague' | 'waitForLeagueStart'; _id: string}
  | {type: 'leagueCode'; _id: string}
  | ({type: 'membership'} & Membership)

type Gathering = {
  league: Partial<Group>
  members: readonly Membership[]
  userId: string | null | undefined
}

/** Without a size a league is never full. */
function isFilled({league, members}: Gathering): boolean {
  // With a minUsers of 6, five members still lead to the invite card, and six or more to starting
  // or waiting.
  const {minUsers} = league.registrationSettings ?? {}
  return isDefined(minUsers) && members.length >= minUsers
}

function firstCard(gathering: Gathering): PreseasonCard {
  const {league, members, userId} = gathering
  // A league whose minUsers isn't known ends up here as well, however many members it has.
  if (!isFilled(gathering)) {
    const count = GroupUtil.getMissingMembersCount(league as Group, members)
    return {type: 'inviteFriends', _id: 'invite-friends', count}
  }
  return GroupUtil.isGroupManager(league as Group, userId)
    ? {type: 'startLeague', _id: 'start-league'}
    : {type: 'waitForLeagueStart', _id: 'wait-for-league-start'}
}

/** What a gathering league shows, from top to bottom. */
export const preseasonCards = (gathering: Gathering): PreseasonCard[] => [
  firstCard(gathering),
  {type: 'leagueCode', _id: 'league-code'},
  ...gathering.members.map(
    member => ({...member, type: 'membership'}) as const,
  ),
]
