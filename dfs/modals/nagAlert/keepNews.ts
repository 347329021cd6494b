import {showNagAlert} from '@dfs/navigation/messages'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {keep, recall} from '@platform/visit'
import isEqual from 'fast-deep-equal'
import pick from 'lodash/pick'

const UNREAD = 'unread news'

let unread: readonly NagAlertOptions[] = []

const newsIn = (alert: NagAlertOptions): NagAlertOptions =>
  pick(alert, ['type', 'i18nKey', 'additionalOptions', 'isLasting'])

/** Once the player has read it. */
export function forgetNews(alert: NagAlertOptions): void {
  const news = newsIn(alert)
  unread = unread.filter(other => !isEqual(other, news))
}

/**
 * What was done, or became of money, is told by the next page if this one goes before the player
 * has read it. The banner's code may still be on its way then.
 */
export function keepNews(alert: NagAlertOptions): void {
  if (alert.type !== 'success' && !alert.isLasting) return
  forgetNews(alert)
  unread = [...unread, newsIn(alert)]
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
