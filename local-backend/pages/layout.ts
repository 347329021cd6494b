/*
 * Wraps content in the HTML document that the served pages share, with one style sheet and the
 * frame bridge in the head. Pages made of headings and paragraphs build their content with
 * sections first and hand the result to page.
 */
import {frameBridge} from '@platform/webView/frameBridge'
import {escaped} from '../http/escaped'

const STYLE = `
  body {margin: 0; background: #f4f7f8; color: #1b4966;
    font: 16px/1.5 Roboto, -apple-system, "Segoe UI", Arial, sans-serif}
  main {max-width: 40rem; margin: 0 auto; padding: 1.5rem 1.25rem 3rem}
  h1 {font-size: 1.6rem; line-height: 1.2; margin: 0 0 1rem}
  h2 {font-size: 1.1rem; margin: 1.5rem 0 .25rem}
  p {margin: 0 0 .75rem}
  button, .button {display: block; box-sizing: border-box; width: 100%;
    margin: .75rem 0 0; padding: .8rem 1rem; border: 0; border-radius: 2rem;
    background: #018396; color: #fff; font: inherit; font-weight: 700;
    text-align: center; text-decoration: none; cursor: pointer}
  details {margin-top: 2.5rem}
  .quiet {background: #dfe8eb; color: #1b4966}
  table {width: 100%; border-collapse: collapse; margin: 1rem 0}
  th, td {padding: .4rem .25rem; border-bottom: 1px solid #dfe8eb;
    text-align: left; vertical-align: top; word-break: break-all}`

/**
 * The title is escaped here, but content goes in as it is: callers must escape whatever they put
 * into it from a request or a table.
 */
export const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>${STYLE}</style>
${frameBridge()}
</head>
<body><main><h1>${escaped(title)}</h1>${content}</main></body>
</html>`

export type Section = [heading: string, text: string]

export const sections = (all: Section[]) =>
  all
    .map(([heading, text]) => {
      // An empty heading leaves no empty h2 behind.
      const title = heading ? `<h2>${escaped(heading)}</h2>` : ''
      return `${title}<p>${escaped(text)}</p>`
    })
    .join('')
