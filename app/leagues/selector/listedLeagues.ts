import {res} from '@app/constants/res'
import {type GroupsById, groupsOf} from '@app/domain/groups'
import type {GolfEntry, Group} from '@services/shared/records'

const {Type, Status} = res.Groups

type LeagueItem = {_id: string; label: string}

export const getSubContestEntry = ({
  leagueId,
  entries,
}: {
  leagueId: string
  entries: readonly GolfEntry[]
}): GolfEntry | undefined =>
  entries.find(
    ({type, groupIds}) =>
      type === res.Entries.Type.SubContest && groupIds?.includes(leagueId),
  )

/** Leagues that play, and the running royale of whoever has entered it. */
export function playTabShouldShowLeague(
  {_id, type, status}: Group,
  royaleId: string | undefined,
  royaleEntry: GolfEntry | undefined,
): boolean {
  if (type === Type.Matchup) return status === Status.Active
  return (
    type === Type.SubContest &&
    status === Status.Registration &&
    _id === royaleId &&
    !!royaleEntry
  )
}

export const makeLabel = (
  {type, groupName = ''}: Group,
  royaleTitle: string,
): string => (type === Type.SubContest ? royaleTitle : groupName)

/** Those that play, and on request one more whatever its state. */
export function listedLeagues({
  leagues,
  alsoId,
  entries,
  royaleId,
  royaleTitle,
}: {
  leagues: GroupsById
  alsoId?: string
  /** The player's own. */
  entries: readonly GolfEntry[]
  royaleId: string | undefined
  royaleTitle: string
}): Record<string, LeagueItem> {
  const listed = groupsOf(leagues).filter(
    group =>
      group._id === alsoId ||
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
