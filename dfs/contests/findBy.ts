import {searchTerm} from '@platform/search/searchTerm'

const SHORTEST_TERM = 3

type Searchable = {searchTerms?: readonly string[]}

/** What a list keeps for a typed text; nothing while it is too short, when all stay. */
export function findBy(typed: string) {
  const term = searchTerm(typed)
  if (term.length < SHORTEST_TERM) return
  return ({searchTerms}: Searchable): boolean =>
    !!searchTerms?.some(known => known?.toLowerCase().includes(term))
}
