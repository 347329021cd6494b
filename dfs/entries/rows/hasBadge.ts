import {EntryIndicator, EntryTypes} from '@dfs/enums/entries'

const {live, canceled, lose, tied, win, rescueWin} = EntryIndicator
const ALWAYS: readonly EntryIndicator[] = [live, canceled]
const SINGLE: readonly EntryIndicator[] = [lose, tied, win, rescueWin]

/** A squad wins or loses as a whole, so its players bear no result. */
export function hasBadge(
  indicator: EntryIndicator,
  entryType: EntryTypes | undefined,
): boolean {
  if (ALWAYS.includes(indicator)) return true
  const isSingle =
    entryType === EntryTypes.evergreen || entryType === EntryTypes.multiLine
  return isSingle && SINGLE.includes(indicator)
}
