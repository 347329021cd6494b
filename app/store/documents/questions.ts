/** A contest's questions with their choices. */
export const fullQuestion = `questions(
  input: { ids: $questionIds, labels: $questionLabels, statuses: $questionStatuses }
) {
  _id
  title
  status
  type
  labels
  lockBehavior
  choices {
    _id
    title
    extendedFields
    choiceData {
      odds
      players {
        _id
        firstName
        lastName
        fullName
        abbreviatedName
        imageHandle
        imagePath
      }
      range { start end }
    }
    answerDetails { value scoring }
    type
  }
  extendedFields
}`

/**
 * The embedded selection uses $questionIds, $questionLabels and $questionStatuses, so a query that
 * includes it must declare all three. The contest statuses are fixed in the text: ids narrow the
 * active and upcoming contests, and can't ask for others.
 */
export const GetQuestions = `query GetQuestions(
  $ids: [String]
  $questionIds: [String]
  $questionStatuses: [String]
  $questionLabels: [String]
) {
  contests(input: { statuses: ["active", "upcoming"], ids: $ids }) {
    _id
    ${fullQuestion}
  }
}`
