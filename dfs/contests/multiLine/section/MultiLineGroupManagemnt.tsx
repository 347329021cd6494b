/*
 * Finds the game that the filters have selected and shows the admin tools for its question group,
 * or nothing if the game has no group.
 */
import type {QuestionStatus} from '@dfs/enums/questions'
import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'
import {MultiLineAdminFilter} from './MultiLineAdminFilter'

/** An administrator's hold on all questions of the chosen game. */
export function MultiLineGroupManagemnt({
  contestId,
  gameFilters,
  selectedFilters,
  questionStatus,
}: {
  contestId: string
  gameFilters: LeagueSection['gameFilters']
  selectedFilters: ReadonlySet<string>
  questionStatus: QuestionStatus
}) {
  // Takes the first id of the set.
  const [gameId] = selectedFilters
  const game = gameFilters?.find(filter => filter.gameId === gameId)
  if (!game?.qgI) return null
  // The key remounts the tools for another group, so a lock time remembered for one game is not
  // shown for the next.
  return (
    <MultiLineAdminFilter
      key={game.qgI}
      contestId={contestId}
      qgI={game.qgI}
      numQuestions={game.numQuestions ?? 0}
      lockTime={game.lockTime}
      status={questionStatus}
    />
  )
}
