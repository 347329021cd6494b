/*
 * Builds the HTML document that loads the provider's script, starts it with the token and the
 * actions for the purpose, and posts its events to the app as JSON. `MoneylinePage` shows such a
 * document, and `moneylineEvent` reads what it posts.
 */
import {PaymentMethod} from '@dfs/enums/payments'
import {computer} from '@platform/settings/computer'
import {literal} from './escaped'

export type MoneylineMethod =
  typeof PaymentMethod.ACH | typeof PaymentMethod.VENMO

/**
 * The type above is gone at run time, so the check in `moneylinePage` needs the values themselves.
 */
const METHODS: readonly unknown[] = [PaymentMethod.ACH, PaymentMethod.VENMO]

/**
 * By purpose, both methods are handed over together; `PNM.launch` then names the one to begin
 * with.
 */
const ACTIONS = {
  pay: {
    venmo: {action: 'pay', venmo: true},
    ach: {action: 'pay', ach: true},
  },
  saveAccount: {
    venmo: {venmo: true, action: 'tokenize'},
    ach: {ach: true, action: 'tokenize'},
  },
}

/** The computer that the app is developed on has no certificate. */
const isTrusted = (script: string) =>
  script.startsWith('https://') ||
  new RegExp(`^http://(${computer}|127\\.0\\.0\\.1)(:\\d+)?/`).test(script)

/** The provider's page, on which a player pays or names an account to be paid. */
export function moneylinePage({
  script,
  method,
  token,
  purpose,
}: {
  /** The address of the provider's script. */
  script: string
  method: MoneylineMethod
  token: string
  purpose: keyof typeof ACTIONS
}): string {
  if (!isTrusted(script) || !METHODS.includes(method)) {
    throw new Error('The payments page needs its script and a known method')
  }
  const options = {
    order_token: token,
    target: 'modal',
    show_header: false,
    auto_resize: true,
    mx_oauth_redirect_url: 'vaskpelto://moneyline',
    language: 'en',
    actions: ACTIONS[purpose],
    hide_saved_payment_methods: false,
  }
  // `PNM` exists only once the script has run, hence the start in `onload`. The callback is
  // written in the page itself, because a function can't be passed as data.
  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
</head>
<body>
<script>
function attempt(work) {
  try {
    work()
  } catch (failure) {
    alert(failure)
  }
}
addEventListener('load', () => {
  const script = document.createElement('script')
  script.src = ${literal(script)}
  script.onerror = () => alert('The payments page could not be loaded.')
  script.onload = () => attempt(() => {
    const callback = event =>
      window.ReactNativeWebView.postMessage(JSON.stringify(event))
    PNM.init({...${literal(options)}, callback})
    PNM.launch(${literal(method)})
    const close = document.getElementById('pnm_close')
    if (close) close.style.display = 'none'
  })
  document.body.append(script)
})
</script>
</body>
</html>`
}
