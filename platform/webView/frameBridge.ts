/**
 * How a page in a browser's frame talks with the app around it; on a phone the
 * web view brings the same `ReactNativeWebView.postMessage`. It lets the app
 * call the page's own functions and nothing else, and reports the address,
 * which a frame of another site hides.
 *
 * The key is known only to the page that the app wrote: wherever that page leads,
 * the next one can't speak for it.
 */
export const frameBridge = (key = '') => `<script>
if (parent !== window) {
  const send = (webPage, text) =>
    parent.postMessage({webPage, text, key: '${key}'}, '*')
  window.ReactNativeWebView = {postMessage: text => send('message', text)}
  addEventListener('message', event => {
    const {webPage, name} = event.data ?? {}
    if (event.source !== parent || webPage !== 'call') return
    if (typeof window[name] === 'function') window[name]()
  })
  send('address', location.href)
}
</script>`

export type FrameMessage = {
  webPage: 'message' | 'address'
  text: string
  key: string
}

export function isFrameMessage(data: unknown): data is FrameMessage {
  const {webPage, text} = (data ?? {}) as Partial<FrameMessage>
  const isKnown = webPage === 'message' || webPage === 'address'
  return isKnown && typeof text === 'string'
}
