import {findBy} from '@dfs/contests/findBy'
import type {
  LeagueSection,
  MinimalQuestion,
  QuestionGroup,
} from '@dfs/services/clientBackend/multiLine'

const TAG = 'MultiLinePlayerSectionType'

/** One player in one game, as rows show them and picks remember them. */
export type PlayerSection = Partial<Omit<QuestionGroup, 'q'>> & {
  __typename?: string
  /** Of a pick only: the question that was picked. */
  q?: MinimalQuestion[]
}

export const isPlayerSection = (data: unknown): data is PlayerSection =>
  (data as PlayerSection | null)?.__typename === TAG

export type SectionRow =
  | {type: 'sectionHeader'; key: string; section: PlayerSection}
  | {
      type: 'question'
      key: string
      section: PlayerSection
      question: MinimalQuestion
      promoSection: boolean
      isFirstItem: boolean
      isLastItem: boolean
    }

/** The groups of the chosen games or, when none is chosen, those that were searched for. */
export function chooseGroups(
  groups: readonly QuestionGroup[],
  {games, searchTerm}: {games: ReadonlySet<string>; searchTerm: string},
): readonly QuestionGroup[] {
  if (games.size > 0) return groups.filter(({gameId = ''}) => games.has(gameId))
  const isFound = findBy(searchTerm)
  if (!isFound) return groups
  return groups.flatMap(group => {
    if (isFound(group)) return group
    const q = (group.q ?? []).filter(isFound)
    return q.length > 0 ? {...group, q} : []
  })
}

/** Each player's header, followed by their questions. */
export function sectionRows(groups: readonly QuestionGroup[]): SectionRow[] {
  return groups.flatMap(({q, ...group}): SectionRow[] => {
    const section = {...group, __typename: TAG}
    const promoSection = !!group.promoData?.isPromo
    const questions = q ?? []
    // Each promotion of a player is a group of its own.
    const key = [group.playerId, group.gameId, questions[0]?._id].join('-')
    return [
      {type: 'sectionHeader', key, section},
      ...questions.map(
        (question, index): SectionRow => ({
          type: 'question',
          key: question._id,
          section,
          question,
          promoSection,
          isFirstItem: index === 0,
          isLastItem: index === questions.length - 1,
        }),
      ),
    ]
  })
}

/** Chosen games that have left the contest no longer count. The same set, while all are there. */
export function gamesStillThere(
  chosen: ReadonlySet<string>,
  gameFilters: LeagueSection['gameFilters'],
  /** With fewer games there are no filters to take the choice back with. */
  least = 2,
): ReadonlySet<string> {
  const there = new Set(gameFilters?.map(({gameId}) => gameId))
  const left =
    there.size < least ? [] : [...chosen].filter(gameId => there.has(gameId))
  return left.length === chosen.size ? chosen : new Set(left)
}
