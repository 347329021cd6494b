/**
 * Reads matchups through the groups they belong to, with the same member fields for the home and
 * the away side. Both queries carry the operation name GetMatchupsForGroupAndContest though they
 * select different fields, so that name alone doesn't tell them apart. Their variables are
 * nullable, which is why a caller may leave some out.
 */
const member = '{ _id displayName user { _id avatarURL } }'

/** Each caller sends only the variables that it filters by. */
export const getMatchupsForGroupAndContest = `query GetMatchupsForGroupAndContest(
  $ids: [String]
  $contestIds: [String]
  $userId: String
) {
  groups(input: { ids: $ids }) {
    _id
    matchups(input: { contestIds: $contestIds, userId: $userId }) {
      _id
      status
      scoring { memberId matchupPoints placePoints score result place }
      details {
        isPlayoff
        group { _id }
        contest { _id games { extendedFields } }
        homeMemberId
        homeMember ${member}
        homeSeed
        awayMemberId
        awayMember ${member}
        awaySeed
        groupId
      }
    }
  }
}`

/** The bets tab's own reading; its groups come back as `allmatchups`. */
export const BetsTabMatchupsForGroupAndContest = `query GetMatchupsForGroupAndContest(
  $ids: [String]
  $contestIds: [String]
) {
  allmatchups: groups(input: { ids: $ids }) {
    _id
    matchups(input: { contestIds: $contestIds }) {
      status
      _id
      type
      details { homeMember ${member} awayMember ${member} }
    }
  }
}`
