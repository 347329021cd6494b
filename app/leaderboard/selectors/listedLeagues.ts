/*
 * Picks the leagues to choose from and turns them into items with an id and a label, filed by id.
 */
import {type GroupsById, groupsOf} from '@app/domain/groups'
import {
  getSubContestEntry,
  type LeagueItem,
  makeLabel,
  playTabShouldShowLeague,
} from '@app/play/header/playableLeagues'
import type {GolfEntry} from '@services/shared/records'

/** Those that play, and the current one whatever its state. */
export function listedLeagues({
  leagues,
  currentLeagueId,
  entries,
  royaleId,
  royaleTitle,
}: {
  leagues: GroupsById
  currentLeagueId: string | undefined
  /** The player's own. */
  entries: readonly GolfEntry[]
  royaleId: string | undefined
  royaleTitle: string
}): Record<string, LeagueItem> {
  // The current league passes on its id alone, before any entry is looked up. The others are
  // judged together with the player's entry for that league, where there is one.
  const listed = groupsOf(leagues).filter(
    group =>
      group._id === currentLeagueId ||
      playTabShouldShowLeague(
        group,
        royaleId,
        getSubContestEntry({leagueId: group._id, entries}),
      ),
  )
  return Object.fromEntries(
    listed.map(group => [
      group._id,
      {_id: group._id, label: makeLabel(group, royaleTitle)},
    ]),
  )
}
