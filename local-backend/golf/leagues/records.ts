/*
 * Shapes groups, members and played weeks into the records that are sent out. Names and pictures
 * are looked up in the accounts on each call, so a changed account shows in the next answer.
 * Matchups and standings come from a Season that the caller has already played through.
 */
import type {World} from '../../World'
import {gameRecord} from '../contests/records'
import {type Group, type Member, POINTS} from './group'
import {idOf, type Season, type Side, type Week} from './season'

/**
 * A royale starts at its own time, a league when it was made. The schedule and the registration
 * are the stored objects, not copies, so a caller mustn't change them.
 */
export const groupRecord = (group: Group) => ({
  _id: group.id,
  groupName: group.name,
  type: group.type,
  status: group.status,
  accessLevel: group.accessLevel,
  manager: group.managerId,
  details: {
    contestSchedule: group.schedule,
    league: 'pga',
    startDate: (group.royale?.startsAt ?? group.createdAt).toISOString(),
    seasonYear: group.seasonYear,
    previousGroupIds: group.previousGroupIds,
    scoringSettings: {
      pointsForMatchupWin: POINTS.win,
      pointsForPlacement: POINTS.places,
    },
  },
  registrationSettings: group.registration,
  audit: {createdDate: group.createdAt.toISOString()},
})

/**
 * The name chosen in the league comes first, then the username, then an empty text.
 */
export const nameOf = ({accounts}: World, {displayName, userId}: Member) =>
  displayName ?? accounts.accounts.get(userId)?.username ?? ''

export const pictureOf = ({accounts}: World, userId: string) =>
  accounts.accounts.get(userId)?.image

export const membershipRecord = (
  world: World,
  groupId: string,
  member: Member,
) => ({
  _id: member.id,
  groupId,
  userId: member.userId,
  displayName: nameOf(world, member),
  avatarURL: pictureOf(world, member.userId),
})

/** A bye, or somebody who isn't known yet, has an id and nothing else. */
function memberRecord(world: World, side: Side) {
  if (typeof side === 'string') return undefined
  return {
    _id: side.id,
    displayName: nameOf(world, side),
    user: {_id: side.userId, avatarURL: pictureOf(world, side.userId)},
  }
}

export function matchupRecords(world: World, group: Group, week: Week) {
  const {contest, pairings, isPlayoff, seeds, results} = week
  return pairings.map(({home, away}, index) => {
    // A bye is pending until its contest closes and then completed; it is never scheduled.
    const isSet = typeof home !== 'string' && typeof away !== 'string'
    // BYE and TBD have no result and drop out, so this holds two entries, one or none.
    const scoring = [home, away].flatMap(side => results?.get(idOf(side)) ?? [])
    return {
      _id: `matchup-${group.id}-${contest.number}-${index + 1}`,
      type: 'matchup',
      status: results ? 'completed' : isSet ? 'scheduled' : 'pending',
      scoring,
      details: {
        isPlayoff,
        groupId: group.id,
        group: {_id: group.id},
        contest: {_id: contest.id, games: [gameRecord(contest)]},
        homeMemberId: idOf(home),
        homeMember: memberRecord(world, home),
        homeSeed: seeds.get(idOf(home)),
        awayMemberId: idOf(away),
        awayMember: memberRecord(world, away),
        awaySeed: seeds.get(idOf(away)),
      },
    }
  })
}

/** Nothing before the first week is over. */
export function standingRecords({weeks, table}: Season) {
  if (!weeks.some(({results}) => results)) return []
  // Place is the position in the table, so level members still get different places. The
  // placements become an object by place: [2, 0, 1, 0, 0] gives 2 under "0" and 1 under "2".
  return table.map((row, place) => ({
    memberId: row.member.id,
    userId: row.member.userId,
    place,
    totalPoints: row.points,
    totalScore: row.score,
    record: {wins: row.wins, losses: row.losses, ties: row.ties},
    placements: Object.fromEntries(row.placements.entries()),
  }))
}
