import {ContestRenderTypes} from '@dfs/enums/contests'
import {EntryTypes} from '@dfs/enums/entries'
import type {FantasyEntry} from '@dfs/store/records'

/** The free contests keep their answers in lists of their own. */
function picksOf(entry: FantasyEntry) {
  if (entry.type === EntryTypes.pickEm) {
    const {gameScore, multiSport} = ContestRenderTypes
    if (entry.contestRenderType === gameScore) return entry.gameScoreSelections
    if (entry.contestRenderType === multiSport) {
      return entry.multiSportSelections
    }
  }
  return entry.selections
}

/** The ids of the questions that an entry answers. */
export const pickedQuestions = (entry: FantasyEntry): string[] =>
  (picksOf(entry) ?? []).flatMap(
    ({questionId, question}) => questionId ?? question?._id ?? [],
  )
