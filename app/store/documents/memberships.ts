/**
 * Reads the members of one league or of several with one selection; the single id is wrapped in a
 * list.
 */
const memberships = `
  _id
  memberships { _id raw displayName user { _id avatarURL } }
`

export const GetLeagueMembershipsForStandingsQuery = `query GetLeagueMembershipsForStandings($leagueId: String) {
  groups(input: { ids: [$leagueId] }) { ${memberships} }
}`

export const GetGroupsMembershipsForStandings = `query GetGroupsMembershipsForStandings($groupIds: [String]) {
  groups(input: { ids: $groupIds }) { ${memberships} }
}`
