import {getSquadSelectionIds} from '@dfs/contests/submission'
import {store} from '@dfs/store'
import type {RootState} from '@dfs/store/store'
import {restored} from '@platform/persistence'
import {keep, recall} from '@platform/visit'
import mapValues from 'lodash/mapValues'
import omit from 'lodash/omit'
import omitBy from 'lodash/omitBy'
import {wasSent} from './createEntry'

const PICKS = 'fantasy picks'

/**
 * The picks that a reload brings back. Those that the server may have booked would be placed
 * twice, and a quote is good for the moment only.
 */
export function keptPicks({
  pickEm,
  squad,
  entryFees,
}: Pick<RootState, 'pickEm' | 'squad' | 'entryFees'>) {
  return {
    pickEm: mapValues(
      omitBy(pickEm, ({selections = {}}) => wasSent(selections)),
      picks => omit(picks, ['prizeData', 'rawMultipliers']),
    ),
    squad: omitBy(squad, ({selections = {}}) =>
      wasSent(getSquadSelectionIds(selections)),
    ),
    entryFees,
  }
}

export function keepPicks(): void {
  const picks = recall(PICKS)
  if (picks) store.dispatch(restored(picks as ReturnType<typeof keptPicks>))
  keep(PICKS, () => keptPicks(store.getState()))
}
