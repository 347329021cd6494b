import {ContestRenderTypes} from '@dfs/enums/contests'
import {showNagAlert} from '@dfs/navigation/messages'
import {store} from '@dfs/store'
import type {RootState} from '@dfs/store/store'
import {restored} from '@platform/persistence'
import {keep, recall} from '@platform/visit'
import mapValues from 'lodash/mapValues'
import omit from 'lodash/omit'
import {clearEnteredPicks} from './clearEnteredPicks'
import type {FantasySelections} from './sentEntries'

const PICKS = 'fantasy picks'
const SPIN = 'fantasy spin'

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

type PaidSpin = {
  contestId: string
  selections: FantasySelections
  /** The wheel has stopped. */
  isSeen?: boolean
}

/** While a spin is shown, its picks are only there for the next one. Gives back what ends it. */
export const keepSpin = (spin: PaidSpin) => keep(SPIN, () => spin)

/** Says that a spin is paid for. */
export const tellSpin = ({autoDismiss = true} = {}) =>
  showNagAlert({
    type: 'success',
    i18nKey: 'pickSelection.successMessage',
    autoDismiss,
    disableModalDismiss: true,
  })

export function keepPicks(): void {
  const picks = recall(PICKS)
  if (picks) store.dispatch(restored(picks as ReturnType<typeof keptPicks>))
  keep(PICKS, () => keptPicks(store.getState()))

  const spin = recall(SPIN) as PaidSpin | undefined
  keep(SPIN, () => undefined)
  if (spin) {
    clearEnteredPicks({...spin, contestRenderType: ContestRenderTypes.wheels})
  }
  // The page is still filling.
  if (spin && !spin.isSeen) tellSpin({autoDismiss: false})
}
