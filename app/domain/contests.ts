/*
 * Orders contests, tells the starting balance of a group's entries and finds the winner or loser
 * of a final. Winner and loser take the same path: `sideWithResult` finds the matchup of the
 * contest and group, then the member whose scoring row has the wanted result. The functions keep
 * no state and leave the lists they are given unchanged.
 */
import {res} from '@app/constants/res'
import type {
  GolfContest,
  Matchup,
  MatchupMember,
} from '@services/shared/records'

const {Active, Upcoming, Shell} = res.Status

type MatchupsById = Readonly<Record<string, Matchup>>

export type MatchupSide = {
  displayName?: string
  avatarURL?: string
  /** The membership's id. */
  userId: string
}

type Final = {contestId: string; matchups: MatchupsById; groupId: string}

/**
 * A contest without a date counts as the start of 1970 and so comes before dated ones of equal
 * priority.
 */
export const startOf = ({scheduled}: GolfContest) => +new Date(scheduled ?? 0)

function sideWithResult(
  {contestId, matchups, groupId}: Final,
  result: string,
): MatchupSide | undefined {
  const matchup = Object.values(matchups).find(
    ({details}) =>
      details?.contest?._id === contestId && details.groupId === groupId,
  )
  const {homeMemberId, awayMemberId, homeMember, awayMember} =
    matchup?.details ?? {}
  // Without both member ids the pairing isn't settled, so there is neither a winner nor a loser,
  // whatever the scoring rows say.
  if (!homeMemberId || !awayMemberId) return undefined

  const has = (memberId: string) =>
    matchup?.scoring?.find(row => row.memberId === memberId)?.result === result
  // Home is asked first, which decides the case of two rows with the same result. If neither row
  // matches, the function ends with undefined.
  if (has(homeMemberId)) return side(homeMember, homeMemberId)
  if (has(awayMemberId)) return side(awayMember, awayMemberId)
}

const side = (
  member: MatchupMember | undefined,
  userId: string,
): MatchupSide => ({
  displayName: member?.displayName,
  avatarURL: member?.user?.avatarURL,
  userId,
})

export const ContestUtils = {
  activeAndUpcomingStatusesSet: new Set<string>([Active, Upcoming]),

  /** What an entry of a group of this type starts with, in cents. */
  getDefaultBalance(
    contest: GolfContest | undefined,
    groupType: string = res.Groups.Type.Matchup,
  ): number {
    const {defaultBalance, tarnelLiveDefaultBalance} =
      contest?.contestData ?? {}
    const isRoyale = groupType === res.Groups.Type.SubContest
    return (isRoyale ? tarnelLiveDefaultBalance : defaultBalance) ?? 0
  },

  // The lower number comes first. Equal priorities give 0, which is falsy, so the start dates
  // decide: priorities 1 and 1 fall through, 1 and 2 give -1.
  contestSort: (a: GolfContest, b: GolfContest): number =>
    (a.priority ?? 0) - (b.priority ?? 0) || startOf(a) - startOf(b),

  /** The first one is the current contest; a shell is one only without others. */
  sortContestsByPriority(contests: unknown): GolfContest[] {
    const given: GolfContest[] = Array.isArray(contests) ? contests : []
    const open = given.filter(({status}) =>
      ContestUtils.activeAndUpcomingStatusesSet.has(status),
    )
    const candidates =
      open.length > 0 ? open : given.filter(({status}) => status === Shell)
    // `filter` has made a new array on either path, so sorting in place doesn't reorder the
    // caller's list.
    return candidates.sort(ContestUtils.contestSort)
  },

  getContestWinner: (final: Final) =>
    sideWithResult(final, res.PlayoffResults.won),

  getContestLoser: (final: Final) =>
    sideWithResult(final, res.PlayoffResults.lost),

  isContestActive: (contest: GolfContest | undefined): boolean =>
    contest?.status === Active,

  getContestIdFromContest: (contest: GolfContest): string => contest._id,
}
