/** How many games must be predicted exactly to win the jackpot. */
export function perfectScores({
  minEligibleScore,
  questionScoring,
  numberOfQuestions,
}: {
  /** The score that wins it. */
  minEligibleScore?: number
  questionScoring?: {exactScore?: number; outcome?: number}
  numberOfQuestions: number
}): number {
  const {exactScore, outcome = 0} = questionScoring ?? {}
  if (!minEligibleScore || !exactScore) return numberOfQuestions
  return Math.ceil(minEligibleScore / (exactScore + outcome))
}
