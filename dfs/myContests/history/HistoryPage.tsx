/*
 * Picks the history by product: ostrel gets two kinds of entries behind a selector, any other
 * product the evergreen ones alone. A userId passes through to either.
 */
import {EntryTypes} from '@dfs/enums/entries'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {EntryHistory} from './EntryHistory'
import {UserEntryHistoryWithFTP} from './UserEntryHistoryWithFTP'

/** Only the partner edition has a history of free entries. */
export function HistoryPage(props: {componentId: string; userId?: string}) {
  if (productId === Products.ostrel)
    return <UserEntryHistoryWithFTP {...props} />
  return (
    <EntryHistory
      {...props}
      type={EntryTypes.evergreen}
      noAuthi18nKey="entries.unAuthenticated.history"
    />
  )
}
