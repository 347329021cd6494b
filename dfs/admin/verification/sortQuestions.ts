import type {VerificationQuestion} from '@dfs/services/clientBackend/verification'

/** When, in which game and whose; nothing for a kind that isn't known. */
function sortKey(question: VerificationQuestion): string | undefined {
  switch (question.__typename) {
    case 'OverUnderQuestionType': {
      const {game, player} = question
      return [game?.scheduled, game?._id, player?._id].join()
    }
    case 'MatchupQuestionType': {
      const game = question.choices?.[0]?.game
      return [game?.scheduled, game?._id].join()
    }
    case 'SquadQuestion':
      return [question.game?.scheduled, question.game?._id].join()
    case undefined:
      return [question.lockTime, question.gameId, question.playerId].join()
    default:
      return undefined
  }
}

/** Those without a key come last, in the order in which they came. */
export function sortQuestions(
  questions: readonly VerificationQuestion[],
): VerificationQuestion[] {
  const keyed = questions.map(question => ({question, key: sortKey(question)}))
  return keyed
    .sort(({key: one}, {key: other}) => {
      if (one === other) return 0
      if (one === undefined) return 1
      if (other === undefined) return -1
      return one < other ? -1 : 1
    })
    .map(({question}) => question)
}
