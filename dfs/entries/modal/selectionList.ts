import {EntryTypes} from '@dfs/enums/entries'
import {QuestionRenderTypes} from '@dfs/enums/questions'
import type {
  EntryElement,
  EntrySelection,
  FantasyEntry,
} from '@dfs/store/records'

/** One pick with the player that it is about. */
export type PickedSelection = EntrySelection & {selectedElement?: EntryElement}

/** Entries that list their picks one by one. */
export function isLongRunningEntry({type}: Pick<FantasyEntry, 'type'>) {
  const {evergreen, squad, multiLine} = EntryTypes
  return type === evergreen || type === squad || type === multiLine
}

/** A question of an unknown kind leaves its place empty. */
export function selectionList(
  entry: FantasyEntry | undefined,
): (PickedSelection | undefined)[] {
  if (!entry || !isLongRunningEntry(entry)) return []
  const {matchups, playerMultiLine, squad, overUnder} = QuestionRenderTypes
  return (entry.selections ?? []).map(selection => {
    const {question, elements = []} = selection
    switch (question?.renderType) {
      case matchups:
        return {
          ...selection,
          selectedElement: elements[question.selectionIndex ?? 0],
        }
      case playerMultiLine:
      case squad:
      case overUnder:
        return {...selection, selectedElement: elements[0]}
      default:
        return undefined
    }
  })
}
