import {QuestionRenderTypes} from '@dfs/enums/questions'
import type {EntryElement, EntrySelection} from '@dfs/store/records'

/** One pick in the row of small pictures. */
export type PickMark = Pick<EntryElement, 'indicator' | 'player' | 'team'>

function pickedElement({question, elements}: EntrySelection) {
  switch (question?.renderType) {
    case QuestionRenderTypes.matchups:
      return elements?.[question.selectionIndex ?? 0]
    case QuestionRenderTypes.playerMultiLine:
    case QuestionRenderTypes.overUnder:
      return elements?.[0]
  }
}

/** Picks of other kinds than players have no picture. */
export function pickMarks(
  selections: readonly EntrySelection[] | undefined,
): PickMark[] {
  return (selections ?? []).flatMap(selection => {
    const picked = pickedElement(selection)
    if (!picked) return []
    const {player, team} = picked
    return [{indicator: selection.indicator, player, team}]
  })
}
