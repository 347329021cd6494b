/** The shapes in which an entry's picks travel to the server. */

export function formatSelections(
  selections: Record<string, string>,
): Record<string, {choiceId: string}> {
  return Object.fromEntries(
    Object.entries(selections).map(([questionId, choiceId]) => [
      questionId,
      {choiceId},
    ]),
  )
}

type StoredQuestion = {choice?: {_id?: string} | null}

export function getSquadSelectionIds(
  selections: Record<string, StoredQuestion | null | undefined>,
): Record<string, string | undefined> {
  return Object.fromEntries(
    Object.entries(selections).map(([questionId, question]) => [
      questionId,
      question?.choice?._id,
    ]),
  )
}

export type Threshold = {
  tier: number
  multiplier: number
  start: number
  end?: number | null
}

/** The highest threshold has no end. */
export function formatThresholds(thresholds: readonly Threshold[]) {
  return thresholds.map(({tier, multiplier, start, end}) => ({
    tier,
    multiplier,
    start,
    ...(end === null || end === undefined ? {} : {end}),
  }))
}
