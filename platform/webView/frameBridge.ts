/**
 * How a page in a browser's frame talks with the app around it; on a phone the
 * web view brings the same `ReactNativeWebView.postMessage`. It lets the app
 * call the page's own functions and nothing else, and reports the address,
 * which a frame of another site hides.
 */
export const frameBridge = `<script>
window.ReactNativeWebView = {
  postMessage: text => parent.postMessage({webPage: 'message', text}, '*'),
}
addEventListener('message', event => {
  const {webPage, name} = event.data ?? {}
  if (event.source !== parent || webPage !== 'call') return
  if (typeof window[name] === 'function') window[name]()
})
parent.postMessage({webPage: 'address', text: location.href}, '*')
</script>`

export type FrameMessage = {webPage: 'message' | 'address'; text: string}

export function isFrameMessage(data: unknown): data is FrameMessage {
  const {webPage, text} = (data ?? {}) as Partial<FrameMessage>
  const isKnown = webPage === 'message' || webPage === 'address'
  return isKnown && typeof text === 'string'
}
