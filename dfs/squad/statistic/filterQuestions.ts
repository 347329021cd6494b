import {findBy} from '@dfs/contests/findBy'
import type {FantasyQuestion} from '@dfs/store/records'

/** The players of the chosen games or, when none is chosen, those searched for. */
export function filterQuestions(
  questions: readonly FantasyQuestion[],
  {games, searchTerm}: {games: ReadonlySet<string>; searchTerm: string},
): readonly FantasyQuestion[] {
  if (games.size > 0) {
    return questions.filter(({gameId = ''}) => games.has(gameId))
  }
  const isFound = findBy(searchTerm)
  return isFound ? questions.filter(isFound) : questions
}
