import type {Contest} from './contests'
import type {Question} from './questions'

const DAY = 24 * 60 * 60 * 1000
const EACH = 4

/** The same player a day ago, when the result came in. */
function yesterday(question: Question): Question[] {
  if (question.kind !== 'line' && question.kind !== 'squad') return []
  const average =
    question.kind === 'squad'
      ? question.projection
      : (question.lines[question.primaryLine]?.value ?? 0)
  const {game} = question
  const scheduled = new Date(game.scheduled.getTime() - DAY)
  return [
    {
      ...question,
      id: `${question.id}-resolved`,
      status: 'resolved',
      game: {...game, scheduled},
      lockTime: scheduled,
      result: Math.round(average) + 3,
    },
  ]
}

/** Leaves administrators some results to verify in every contest that has players. */
export function addResolvedQuestions(contests: Map<string, Contest>): void {
  for (const {questions} of contests.values()) {
    const first = [...questions.values()].slice(0, EACH)
    for (const question of first.flatMap(yesterday)) {
      questions.set(question.id, question)
    }
  }
}
