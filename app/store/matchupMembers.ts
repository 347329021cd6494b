import type {Matchup, MatchupMember} from '@services/shared/records'

/** The member on either side for whom this holds; a bye has one side only. */
function memberWith(
  {details}: Matchup,
  isWanted: (member: MatchupMember) => boolean,
): MatchupMember | undefined {
  return [details?.homeMember, details?.awayMember].find(
    member => member && isWanted(member),
  )
}

/** Changes matchups that a reducer is writing to. */
export function renameMember(
  matchups: readonly Matchup[],
  membershipId: string,
  displayName: string,
): void {
  for (const matchup of matchups) {
    const member = memberWith(matchup, ({_id}) => _id === membershipId)
    if (member) member.displayName = displayName
  }
}

export function changePicture(
  matchups: readonly Matchup[],
  userId: string,
  avatarURL: string,
): void {
  for (const matchup of matchups) {
    const member = memberWith(matchup, ({user}) => user?._id === userId)
    if (member?.user) member.user.avatarURL = avatarURL
  }
}
