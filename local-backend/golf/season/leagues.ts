/*
 * Sets up the leagues that the local season starts with, each as a group with its members and a
 * public invite. The data names tournaments by their place in the season, and addLeague turns
 * these places into contest ids. The contests must therefore be in the golf world, in season
 * order, before a league is added.
 */
import type {AccountsWorld} from '../../accounts/accountsWorld'
import type {GolfWorld} from '../golfWorld'
import {addMember} from '../joinGroup'
import type {Group} from '../leagues/group'
import {CURRENT, DAY, TOURNAMENTS} from './tournaments'

/**
 * Both ends are included: aces(1, 5) gives the five ids from ace-1 to ace-5.
 */
const aces = (from: number, to: number) =>
  Array.from({length: to - from + 1}, (_, index) => `ace-${from + index}`)

type LeagueData = {
  id: string
  name: string
  /** What a friend types to join. */
  code: string
  /** The first one manages it. */
  userIds: string[]
  size: number
  /** Places in the season: first and last tournament, then the playoffs. */
  regular: [number, number]
  playoffs: number[]
}

const LAST = TOURNAMENTS.length - 1

/** Of those that play since the start, the first is the oldest. */
const RUNNING: LeagueData[] = [
  {
    id: 'league-fairway',
    name: 'Fairway Club',
    code: '112358',
    userIds: ['player-1', ...aces(1, 5)],
    size: 6,
    regular: [0, LAST - 2],
    playoffs: [LAST - 1, LAST],
  },
  {
    id: 'league-green',
    name: 'Big Green',
    code: '135790',
    userIds: ['ace-1', 'player-1', ...aces(2, 26)],
    size: 27,
    regular: [0, LAST - 2],
    playoffs: [LAST - 1, LAST],
  },
  {
    id: 'league-winter',
    name: 'Winter Cup',
    code: '314159',
    userIds: ['player-1', ...aces(6, 10)],
    size: 6,
    regular: [0, CURRENT - 3],
    playoffs: [CURRENT - 2, CURRENT - 1],
  },
]

/** Two places are free. */
const GATHERING: LeagueData = {
  id: 'league-backnine',
  name: 'Back Nine',
  code: '246810',
  userIds: aces(11, 14),
  size: 6,
  regular: [CURRENT + 1, LAST - 2],
  playoffs: [LAST - 1, LAST],
}

function addLeague(
  golf: GolfWorld,
  accounts: AccountsWorld,
  data: LeagueData,
  createdAt: Date,
): void {
  const {id, name, code, userIds, size, regular, playoffs} = data
  // Map keys keep the order of insertion, so a place is an index here. With twelve tournaments
  // LAST is 11, and a regular season of [0, 9] becomes golf-1 to golf-10, followed by golf-11 and
  // golf-12 as playoffs.
  const contestIds = [...golf.contests.keys()]
  // A league with fewer users than its size is still in registration and can be joined; at full
  // size it is active.
  const league: Group = {
    id,
    name,
    type: 'matchup',
    status: userIds.length < size ? 'registration' : 'active',
    accessLevel: 'inviteOnly',
    managerId: userIds[0],
    members: [],
    registration: {
      minUsers: size,
      maxUsers: size,
      joinable: userIds.length < size,
      leaveable: false,
    },
    schedule: {
      regularSeasonSchedule: contestIds.slice(regular[0], regular[1] + 1),
      playoffSchedule: playoffs.flatMap(place => contestIds[place] ?? []),
    },
    seasonYear: createdAt.getUTCFullYear(),
    previousGroupIds: [],
    createdAt,
  }
  golf.groups.set(id, league)
  for (const userId of userIds) addMember(golf, league, userId)
  const inviteId = `invite-${id}`
  accounts.invites.set(inviteId, {
    _id: inviteId,
    groupId: id,
    type: 'public',
    code,
    branchLink: `https://pelto.test/invite/${inviteId}`,
    invitedBy: userIds[0] ?? '',
    acceptedBy: userIds.slice(1),
  })
}

export function addRunningLeagues(
  golf: GolfWorld,
  accounts: AccountsWorld,
  now: Date,
): void {
  RUNNING.forEach((data, index) => {
    // The first tournament began about 35 days ago, so the leagues are made before it: 45, 44 and
    // 43 days ago for index 0, 1 and 2.
    const daysAgo = CURRENT * 7 + 10 - index
    const createdAt = new Date(now.getTime() - daysAgo * DAY)
    addLeague(golf, accounts, data, createdAt)
  })
}

export const addGatheringLeague = (
  golf: GolfWorld,
  accounts: AccountsWorld,
  now: Date,
) => addLeague(golf, accounts, GATHERING, new Date(now.getTime() - 3 * DAY))
