import {store} from '@dfs/store'
import type {RootState} from '@dfs/store/store'
import {restored} from '@platform/persistence'
import {keep, recall} from '@platform/visit'
import mapValues from 'lodash/mapValues'
import omit from 'lodash/omit'

const PICKS = 'fantasy picks'

/** The picks that a reload brings back. A quote is good for the moment only. */
export const keptPicks = ({
  pickEm,
  squad,
  entryFees,
}: Pick<RootState, 'pickEm' | 'squad' | 'entryFees'>) => ({
  pickEm: mapValues(pickEm, picks =>
    omit(picks, ['prizeData', 'rawMultipliers']),
  ),
  squad,
  entryFees,
})

export function keepPicks(): void {
  const picks = recall(PICKS)
  if (picks) store.dispatch(restored(picks as ReturnType<typeof keptPicks>))
  keep(PICKS, () => keptPicks(store.getState()))
}
