import type {PGATournament} from '../tournaments/offeredTournaments'

export const isRequired = ({extendedFields = {}}: PGATournament): boolean =>
  !!extendedFields.isPlayoff && !!extendedFields.isIncluded

/** What is chosen of the tournaments that are offered, in the order of choosing. */
export function pickedSchedule(
  selectedIds: readonly string[],
  offered: readonly PGATournament[],
) {
  const idsWhere = (isWanted: (tournament: PGATournament) => boolean) =>
    selectedIds.filter(id =>
      offered.some(one => one.contestId === id && isWanted(one)),
    )
  return {
    regularSeasonSchedule: idsWhere(
      ({extendedFields}) =>
        !!extendedFields?.isIncluded && !extendedFields.isPlayoff,
    ),
    playoffSchedule: idsWhere(isRequired),
  }
}
