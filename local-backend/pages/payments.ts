import {escaped} from '../http/escaped'
import {page} from './layout'

/** Where PayPal asks the player to approve a deposit. */
export function payPalPage(
  token: string,
  /** Nothing for a way back that isn't ours. */
  home = '',
): string {
  const link = (text: string, path: string, look = 'button') =>
    `<a class="${look}" href="${escaped(home + path)}">${text}</a>`
  const approved = `/pages/paypal-approved?token=${encodeURIComponent(token)}`
  return page(
    'PayPal',
    `<p>Pelto would like to charge your PayPal account.</p>
${link('Approve', approved)}
${link('Cancel', '/pages/paypal-cancelled', 'button quiet')}
${link('Privacy', '/pages/privacy', 'quiet')}`,
  )
}

/** A browser lets no app run scripts in another site's page, so it tells by itself. */
const TELLS_HEIGHT = `<script>
new ResizeObserver(([entry]) => window.ReactNativeWebView?.postMessage(
  JSON.stringify({type: 'HEIGHT', value: entry.contentRect.height}),
)).observe(document.querySelector('.widget-ui'))
</script>`

const TELLS_OF_BROKEN_LINK = `<script>
window.ReactNativeWebView?.postMessage(
  JSON.stringify({type: 'ERROR', value: 1, error: 'INVALID LINK'}))
</script>`

/** Where a player says how a withdrawal is paid out; without a way back it is broken. */
export function interchecksPage(redirectUrl?: string): string {
  return page(
    'Direct Deposit',
    redirectUrl
      ? `<div class="widget-ui" style="min-height:13rem"><p>We pay to the bank account that you have saved.</p>
<a class="button" href="${escaped(redirectUrl)}">Use this account</a></div>${TELLS_HEIGHT}`
      : `<p>Invalid Link</p>${TELLS_OF_BROKEN_LINK}`,
  )
}

/** The bank and Venmo payments script, with the same calls as the provider's. */
export const MONEYLINE_SCRIPT = `
window.PNM = {
  init(options) {
    this.options = options
  },
  launch(method) {
    const {order_token: token, callback, actions} = this.options
    const saves = JSON.stringify(actions || {}).includes('tokenize')
    const button = (text, press) => {
      const made = document.createElement('button')
      made.textContent = text
      made.style = 'display:block;width:90%;margin:1rem auto;padding:1rem;font-size:1.1rem'
      made.onclick = press
      document.body.append(made)
    }
    button(saves ? 'Save this account' : 'Pay by ' + method, async ({target}) => {
      if (saves) {
        callback({status: 'complete', payment_method: {payment_method_identifier: 'method-' + token}})
        return
      }
      target.disabled = true
      const answer = await fetch(new URL('moneyline/' + token, this.base), {method: 'POST'})
      const {paymentId} = await answer.json()
      callback(paymentId
        ? {status: 'complete', payment: {pnm_payment_identifier: paymentId}}
        : {status: 'error'})
    })
    button('Report a problem', () => callback({status: 'error'}))
    button('Cancel', () => callback({status: 'exit'}))
  },
  base: document.currentScript.src,
}`
