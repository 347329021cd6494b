import type {FantasyChoice} from '@dfs/store/records'

/** What can't be picked any more. A multiplier of 1 would win nothing. */
export function isChoiceInvalid({status, choiceData}: FantasyChoice): boolean {
  const multiplier = choiceData?.multiplier ?? Number.POSITIVE_INFINITY
  return status === 'disabled' || multiplier <= 1
}

/** The wheels also leave out what is too unlikely or too sure; the bounds fit. */
export function isWheelsChoiceInvalid({
  choice,
  minimumChoiceProbability,
  maximumChoiceProbability,
}: {
  choice: FantasyChoice
  minimumChoiceProbability: number
  maximumChoiceProbability: number
}): boolean {
  if (isChoiceInvalid(choice)) return true
  const probability = choice.choiceData?.probability
  if (probability === undefined || probability === null) return false
  return (
    probability < minimumChoiceProbability ||
    probability > maximumChoiceProbability
  )
}
