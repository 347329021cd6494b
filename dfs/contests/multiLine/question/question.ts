import {ContestRenderTypes} from '@dfs/enums/contests'
import {SportdataSelections} from '@dfs/enums/questions'
import type {
  CompactText,
  MinimalQuestion,
} from '@dfs/services/clientBackend/multiLine'
import type {ContestView, PickEmRecord} from '@dfs/store/slices/pickEm'
import {getSportDataKey} from '@dfs/store/slices/pickEm'
import type {PlayerSection} from '../section/sectionRows'

type Line = MinimalQuestion['c'][number]

const holds = (line: Line | undefined, choiceId: string | undefined) =>
  !!line?.c.some(choice => choice?.[0] === choiceId)

export const withLine = (title: CompactText, line: unknown): CompactText => ({
  ...title,
  o: {...title.o, line},
})

/**
 * The line on show, the current one or, in the lists, the one that was picked, and the value
 * that the title gives it.
 */
export function shownLine(
  {c, pci, qT}: MinimalQuestion,
  pickedChoiceId: string | undefined,
): {line?: Line; value: unknown} {
  const picked = pickedChoiceId && c.find(line => holds(line, pickedChoiceId))
  if (picked) return {line: picked, value: picked.l}
  // The current line may have been withdrawn.
  return {line: c[pci] ?? c[0], value: qT.o?.line}
}

/** What only one pick of any entry may hold: a player in a game, a promotion. */
export const playerKeysOf = (
  {gameId = '', playerId = ''}: PlayerSection,
  {isPromo}: MinimalQuestion,
): string[] => [
  getSportDataKey({gameId, playerId}),
  ...(isPromo ? [SportdataSelections.promoQuestion] : []),
]

/** The same in a given contest: for the wheel also a team. */
export function sportdataKeysOf(
  section: PlayerSection,
  question: MinimalQuestion,
  {contestRenderType}: Pick<ContestView, 'contestRenderType'>,
): string[] {
  const keys = playerKeysOf(section, question)
  const isWheel = contestRenderType === ContestRenderTypes.wheels
  return isWheel && section.teamId ? [...keys, section.teamId] : keys
}

/** Whether a pick here would take the place of another one. */
export function isBlocked(
  {selections, sportDataSelections: holders = {}}: PickEmRecord,
  {
    question,
    keys,
    line,
  }: {question: MinimalQuestion; keys: readonly string[]; line?: Line},
): boolean {
  const isElsewhere = (key: string) =>
    !!holders[key] && holders[key] !== question._id
  if (keys.some(isElsewhere)) return true
  const [player = ''] = keys
  return (
    holders[player] === question._id && !holds(line, selections?.[question._id])
  )
}
