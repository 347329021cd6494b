const fieldsWith = (questionIds: 'questionIds' | '') => `
  _id
  status
  title
  priority
  version
  description
  type
  labels
  scheduled
  league
  restrictions
  ${questionIds}
  games { _id name extendedFields }
  prizes { groupId giveaway { options description } }
  extendedFields
  contestData
  lastCompletedPass
  lastScoreboardPass
`

/** All that the app reads of a contest. */
const fullContestFields = fieldsWith('questionIds')

export const GetContests = `query GetContests($statuses: [String], $ids: [String]) {
  contests(input: { statuses: $statuses, ids: $ids }) { ${fullContestFields} }
}`

/** Read again when a contest starts or closes. */
export const GetUpdatedContest = `query GetUpdatedContest($ids: [String]) {
  contests(input: { ids: $ids }) { ${fullContestFields} }
}`

/** Read again when a contest's contents change; its questions' ids stay. */
export const GetContestForContestSSE = `query GetContestForContestSSE($ids: [String]) {
  contests(input: { ids: $ids }) { ${fieldsWith('')} }
}`
