/*
 * Collects the picks, their data and the leg limits of a contest from the store and lets
 * pickEmQualifiers judge them.
 */
import {pickEmQualifiers} from '@dfs/contests/pickEmQualifiers'
import {useSelected} from '@dfs/store'
import {
  selectPickEmSelections,
  selectPickEmSelectionsData,
  selectPrizeSpecificProperties,
} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useMemo} from 'react'

export function usePickEmSelectionQualifiers(contest: ContestView) {
  const selections = useSelected(selectPickEmSelections, contest)
  const selectionsData = useSelected(selectPickEmSelectionsData, contest)
  const {minLegs, maxLegs} = useSelected(selectPrizeSpecificProperties, contest)
  // The limits are compared as single values, so a new properties object with the same limits
  // causes no new calculation.
  return useMemo(
    () => pickEmQualifiers({selections, selectionsData}, {minLegs, maxLegs}),
    [selections, selectionsData, minLegs, maxLegs],
  )
}
