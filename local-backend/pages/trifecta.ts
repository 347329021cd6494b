import {escaped} from '../http/escaped'
import {page} from './layout'

const shown = (name: string, value: string) =>
  /token/i.test(name) && value ? `${value.slice(0, 12)}…` : value

/** A host may be a web view, the page around a frame, or nobody. */
const POST = `
  function post(message) {
    const text = typeof message === 'string' ? message : JSON.stringify(message)
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
    else if (window.parent !== window) window.parent.postMessage(text, '*')
  }`

/**
 * The three picks of a day. For development it can show with what it was opened, and
 * it has a button for each kind of message that the app understands.
 */
export function trifectaPage(
  path: string,
  query: Record<string, string>,
): string {
  const rows = Object.entries(query)
    .map(
      ([name, value]) =>
        `<tr><th>${escaped(name)}</th><td>${escaped(shown(name, value))}</td></tr>`,
    )
    .join('')
  return page(
    'Trifecta',
    `<p>Here the players name the first three of the tournament in order.</p>
<button onclick="post({name: 'TRIFECTA_PICKS_SUBMITTED', payload: {picks: 3}}); post('close')">Submit picks</button>
<button class="quiet" onclick="post('close')">Close</button>
<details>
<summary>For development</summary>
<p id="path">${escaped(path)}</p>
<table>${rows}</table>
<button onclick="post({payload: {picks: 3}})">Send only a payload</button>
<button onclick="post({name: 'ERROR', payload: {message: 'Picks not saved'}})">Report an error</button>
</details>
<script>${POST}</script>`,
  )
}
