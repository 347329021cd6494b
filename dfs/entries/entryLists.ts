import {EntryStatus, EntryTypes} from '@dfs/enums/entries'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'

const {upcoming, open, active, closed, canceled} = EntryStatus
const {evergreen, squad, pickEm, multiLine} = EntryTypes

const runningStatuses = Product.select<readonly EntryStatus[]>({
  default: [open, active],
  [Products.ostrel]: [upcoming, open, active],
})

/** Of the player's own entries that are loaded at start. */
export const availableEntryStatuses = runningStatuses
/** Of the entries that can still change. */
export const liveEntryStatuses = runningStatuses

export const defaultEntryTypes = Product.select<readonly EntryTypes[]>({
  default: [evergreen, squad, multiLine],
  [Products.ostrel]: [evergreen, squad, pickEm, multiLine],
})

export const defaultFinalEntryStatuses: readonly EntryStatus[] = [
  closed,
  canceled,
]
