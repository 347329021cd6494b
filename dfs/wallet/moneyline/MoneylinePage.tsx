/*
 * Shows the provider's HTML and sorts what comes out of it: an address that leads outside goes to
 * `links` and isn't loaded here, and a posted text reaches `onEvent` only when it parses as a
 * known event.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {WebPage} from '@platform/webView'
import {outsideLink} from './linkRules'
import {type MoneylineEvent, moneylineEvent} from './messages'

/** The payments provider's page, for paying in and for being paid. */
export function MoneylinePage({
  html,
  onEvent,
}: {
  html: string
  onEvent: (event: MoneylineEvent) => void
}) {
  return (
    <WebPage
      source={{html}}
      loading={<LoadingSpinner loading />}
      shouldLoad={({url}) => {
        const outside = outsideLink(url)
        if (!outside) return true
        // The failure ends here: a link that can't be opened leaves the page as it was.
        start(links.openPayment(outside).catch(() => {}))
        return false
      }}
      onMessage={text => {
        const event = moneylineEvent(text)
        if (event) onEvent(event)
      }}
    />
  )
}
