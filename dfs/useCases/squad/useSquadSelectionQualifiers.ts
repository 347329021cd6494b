/*
 * Judges the current picks against the contest's limits, and keeps the same result object until
 * the picks or one of the two limits change.
 */
import {squadQualifiers} from '@dfs/squad/squadQualifiers'
import {useSelected} from '@dfs/store'
import {
  selectSquadActiveStatisticProperties,
  selectSquadSelections,
} from '@dfs/store/selectors'
import {useMemo} from 'react'

export function useSquadSelectionQualifiers({contestId}: {contestId: string}) {
  const selections = useSelected(selectSquadSelections, {contestId})
  const {minLegs, maxLegs} = useSelected(selectSquadActiveStatisticProperties, {
    contestId,
  })
  return useMemo(
    () => squadQualifiers(selections, {minLegs, maxLegs}),
    [selections, minLegs, maxLegs],
  )
}
