/** Tells the app how high the page is. */
export const tellHeight = `
window.ReactNativeWebView?.postMessage(
  JSON.stringify({type: 'HEIGHT', value: document.body.scrollHeight}))`

/** Makes the payout provider's page fit, and has it tell when its link is no good. */
export const afterLoad = `
(() => {
  const viewport = document.createElement('meta')
  viewport.name = 'viewport'
  viewport.content =
    'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=1'
  document.head.append(viewport)

  const post = message =>
    window.ReactNativeWebView?.postMessage(JSON.stringify(message))
  const broken = [...document.querySelectorAll('p')].filter(
    ({innerHTML}) => innerHTML.includes('Invalid Link'))
  if (broken.length > 0) {
    post({type: 'ERROR', value: broken.length, error: 'INVALID LINK'})
  }

  const widget = document.querySelector('div.widget-ui')
  if (!widget) return
  new ResizeObserver(([entry]) => post({
    type: 'HEIGHT',
    value: entry?.contentRect.height ?? document.body.scrollHeight,
  })).observe(widget)
})()
true`
