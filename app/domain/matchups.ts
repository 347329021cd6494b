/*
 * Looks matchups up in groups or in a record by id, tells which side of one a user is on, and
 * scores both sides. The questions about sides all end in `isMyMatchup`: `getUserHomeOrAway` asks
 * it for home and then for away, and `isUserInMatchup` tests that answer for null. Scores are
 * keyed by member id, although a scheduled matchup finds its entries by user id.
 */
import {res} from '@app/constants/res'
import type {GolfEntry, Matchup} from '@services/shared/records'

type MatchupsById = Readonly<Record<string, Matchup>>
type UserId = string | null | undefined

const {homeMember, awayMember, Status} = res.Matchups

/** Finds matchups and scores them; `scheduleRows` puts them on a schedule. */
export const matchupFinders = {
  // Null means that there is no list of groups; an unknown group, or one without matchups, gives
  // an empty list.
  getMatchupsFromGroups: (
    groups: unknown,
    groupId: string,
  ): Matchup[] | null =>
    Array.isArray(groups)
      ? (groups.find(group => group?._id === groupId)?.matchups ?? [])
      : null,

  isMatchupInContest: (matchup: Matchup, contestId: string): boolean =>
    !!contestId && matchup.details?.contest?._id === contestId,

  getMatchupForGroupAndContest: (
    matchups: MatchupsById,
    groupId: string,
    contestId: string,
  ): Matchup[] =>
    Object.values(matchups).filter(
      ({details}) =>
        details?.group?._id === groupId && details.contest?._id === contestId,
    ),

  getMatchupsForGroupAndUser: (
    matchups: MatchupsById,
    groupId: string,
    userId: UserId,
  ): Matchup[] =>
    Object.values(matchups).filter(
      matchup =>
        matchup.details?.group?._id === groupId &&
        matchupFinders.isUserInMatchup(matchup, userId),
    ),

  isUserInMatchup: (matchup: Matchup | undefined, userId: UserId): boolean =>
    matchupFinders.getUserHomeOrAway(matchup, userId) !== null,

  // Without the check for a user id, undefined would equal the missing id of an absent member.
  isMyMatchup: (matchup: Matchup, userId: UserId, home: boolean): boolean =>
    !!userId &&
    matchup.details?.[home ? homeMember : awayMember]?.user?._id === userId,

  getUserHomeOrAway(
    matchup: Matchup | undefined,
    userId: UserId,
  ): 'awayMember' | 'homeMember' | null {
    if (!matchup) return null
    if (matchupFinders.isMyMatchup(matchup, userId, true)) return homeMember
    return matchupFinders.isMyMatchup(matchup, userId, false)
      ? awayMember
      : null
  },

  /** In cents, by member id; null while it is neither ahead nor over. */
  getScoresForMatchup(
    {status, details = {}, scoring}: Matchup,
    entries: readonly GolfEntry[] = [],
  ): Record<string, number | null> {
    const scoreOf = (memberId: string | undefined, userId: UserId) => {
      if (status === Status.Scheduled) {
        // The holder is checked first, so that an entry without a user can't match a side without
        // a member.
        const entry = entries.find(
          ({userId: holder, contestId}) =>
            !!holder && holder === userId && contestId === details.contest?._id,
        )
        return entry?.scoring?.score ?? 0
      }
      // A finished matchup is scored from its own rows, by member id, and the entries play no
      // part.
      if (status === Status.Completed) {
        return scoring?.find(row => row.memberId === memberId)?.score ?? 0
      }
      return null
    }
    const {homeMemberId, awayMemberId} = details
    // A missing member id becomes the key "undefined", and rows read the scores with the same
    // template.
    return {
      [`${homeMemberId}`]: scoreOf(homeMemberId, details.homeMember?.user?._id),
      [`${awayMemberId}`]: scoreOf(awayMemberId, details.awayMember?.user?._id),
    }
  },
}
