/*
 * Builds the card page from texts that hold script tags and reads the result as a plain string,
 * then does the same with an icon turned into markup.
 */
import {VisaIcon} from '@dfs/icons/cards'
import {type CardPageContent, cardPage} from './cardPage'
import {svgToWeb} from './svgToWeb'

test('texts and keys from outside can’t become code of the card page', () => {
  const bad = '"></script><script>steal()</script>'
  const labels = new Proxy({}, {get: () => bad}) as CardPageContent['labels']
  const page = cardPage({
    script: 'https://cards.test/fields.js',
    key: bad,
    environment: `'${bad}`,
    labels,
    icons: {} as CardPageContent['icons'],
  })
  expect(page).not.toContain('<script>steal')
  // Two script tags belong to the page, the processor's and the inline one, so a third would have
  // come from a label or the key.
  expect(page.match(/<script/g)).toHaveLength(2)
  expect(page).toContain("script-src 'unsafe-inline' https://cards.test;")
})

test('an icon becomes markup with a path for each layer', () => {
  const markup = svgToWeb(VisaIcon({width: 32}))
  expect(markup).toMatch(
    /^<svg height="21" width="32" fill="none" viewBox="0 0 32 21"><path d="/,
  )
  expect(markup.match(/<path /g)).toHaveLength(6)
})
