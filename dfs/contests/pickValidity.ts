import {QuestionStatus} from '@dfs/enums/questions'
import type {FantasyChoice, FantasyQuestion} from '@dfs/store/records'

/**
 * Which picks can't be played any more, and what the others pay now. What the server
 * didn't answer for stays as it is.
 */
export function checkPicks(
  selections: Record<string, string>,
  {
    questions,
    choices,
  }: {questions: FantasyQuestion[]; choices: FantasyChoice[]},
  isInvalid: (choice: FantasyChoice) => boolean,
) {
  const byId = new Map(choices.map(choice => [choice._id, choice]))
  const dropped = questions
    .filter(({_id, status}) => {
      const choice = byId.get(selections[_id] ?? '')
      return (
        !!selections[_id] &&
        (status !== QuestionStatus.available || (!!choice && isInvalid(choice)))
      )
    })
    .map(({_id}) => _id)

  const multipliers: Record<string, number> = {}
  for (const [questionId, choiceId] of Object.entries(selections)) {
    const choice = byId.get(choiceId)
    const multiplier = choice?.choiceData?.multiplier
    if (!choice || !multiplier || dropped.includes(questionId)) continue
    if (!isInvalid(choice)) multipliers[choiceId] = multiplier
  }
  return {dropped, multipliers}
}
