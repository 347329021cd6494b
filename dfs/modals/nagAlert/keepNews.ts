import {showNagAlert} from '@dfs/navigation/messages'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {keep, recall} from '@platform/visit'

const UNREAD = 'unread news'

let unread: readonly NagAlertOptions[] = []

/**
 * What was done, or became of money, is told by the next page if this one goes before the player
 * has read it. Gives back what ends that.
 */
export function keepNews({
  type,
  i18nKey,
  additionalOptions,
  isLasting,
}: NagAlertOptions): () => void {
  if (type !== 'success' && !isLasting) return () => {}
  const news = {type, i18nKey, additionalOptions, isLasting}
  unread = [...unread, news]
  return () => {
    unread = unread.filter(other => other !== news)
  }
}

/** For the start of a page. */
export function tellKeptNews(): void {
  const kept = recall(UNREAD)
  keep(UNREAD, () => unread)
  if (!Array.isArray(kept)) return
  for (const news of kept as NagAlertOptions[]) {
    // The page is still filling.
    showNagAlert({...news, autoDismiss: false, disableModalDismiss: true})
  }
}
