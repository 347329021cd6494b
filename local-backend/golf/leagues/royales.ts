/*
 * Stores two public groups for a contest, in the same map and shape as leagues but with no manager
 * and an empty schedule. Their ids follow from the contest's number, so a second call for the same
 * contest replaces both and empties their members.
 */
import type {Contest} from '../contests/contest'
import type {GolfWorld} from '../golfWorld'
import type {Prize} from './group'

export const PRIZES: Prize[] = [
  {label: 'a golf weekend for two', picture: '/prizes/golf-weekend.svg'},
  {label: 'a new set of irons', picture: '/prizes/set-of-irons.svg'},
  {label: 'a round with the pro', picture: '/prizes/round-with-the-pro.svg'},
]

/** Everybody against everybody: one from the start, one for the weekend. */
export function addRoyales(golf: GolfWorld, contest: Contest): void {
  const royales = [
    {name: 'Pelto Royale', startsAt: contest.starts[0]},
    {name: 'Weekend Royale', startsAt: contest.starts[2]},
  ]
  // A contest with fewer starts gets the beginning of 1970, so the dates below still exist.
  royales.forEach(({name, startsAt = new Date(0)}, index) => {
    const id = `royale-${contest.number}-${index + 1}`
    // The prizes rotate: contest 6 takes the first and second, contest 7 the second and third.
    const prize = PRIZES[(contest.number + index) % PRIZES.length] as Prize
    golf.groups.set(id, {
      id,
      name,
      type: 'subContest',
      // The app lists a running royale while it is in this status.
      status: 'registration',
      accessLevel: 'public',
      members: [],
      registration: {
        minUsers: 2,
        maxUsers: 100_000,
        joinable: true,
        leaveable: false,
      },
      schedule: {regularSeasonSchedule: [], playoffSchedule: []},
      seasonYear: startsAt.getUTCFullYear(),
      previousGroupIds: [],
      createdAt: startsAt,
      royale: {contestId: contest.id, startsAt, prize},
    })
  })
}
