import {sortGameTeams} from '@dfs/contests/sortGameTeams'
import type {GameScores} from '@dfs/entries/rows/GameScoreQuestion'
import type {GameScoreContest} from '@dfs/services/clientBackend/documents/freeContests'
import type {FantasyEntry} from '@dfs/store/records'

/** By question, then by team. */
export type ContestScores = Record<string, GameScores>

/** What an entry says; nothing without one. */
export function enteredScores(
  entry: FantasyEntry | null | undefined,
): ContestScores | undefined {
  if (!entry?.gameScoreSelections) return
  return Object.fromEntries(
    entry.gameScoreSelections.map(({questionId, selection}) => [
      questionId,
      selection,
    ]),
  )
}

/** Every game has a score: the newest that is known, or 0-0. The server wants one for each. */
export function scoresOf(
  {questions}: Pick<GameScoreContest, 'questions'>,
  ...known: (ContestScores | undefined)[]
): ContestScores {
  return Object.fromEntries(
    questions.map(({_id, game}) => [
      _id,
      Object.assign(
        Object.fromEntries(sortGameTeams(game).map(team => [team._id, 0])),
        ...known.map(scores => scores?.[_id]),
      ) as GameScores,
    ]),
  )
}
