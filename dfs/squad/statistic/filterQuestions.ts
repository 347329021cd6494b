import type {FantasyQuestion} from '@dfs/store/records'

const SHORTEST_TERM = 3

/** The players of the chosen games or, when none is chosen, those searched for. */
export function filterQuestions(
  questions: readonly FantasyQuestion[],
  {games, searchTerm}: {games: ReadonlySet<string>; searchTerm: string},
): readonly FantasyQuestion[] {
  if (games.size > 0) {
    return questions.filter(({gameId = ''}) => games.has(gameId))
  }
  if (searchTerm.length < SHORTEST_TERM) return questions
  const term = searchTerm.toLowerCase()
  return questions.filter(({searchTerms}) =>
    searchTerms?.some(known => known?.toLowerCase().includes(term)),
  )
}
