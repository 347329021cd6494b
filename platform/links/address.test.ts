/*
 * Checks which addresses may be opened, by their scheme alone, and which two lead to one page.
 * Blanks and control characters are dropped first, so " java\nscript:" is judged as "javascript:"
 * and is in neither list.
 */
import {isSamePage, mayOpen} from './address'

test.each([
  ['https://pelto.test/terms', true, true],
  ['HTTP://pelto.test', true, true],
  ['mailto:help@pelto.test', false, true],
  ['itms-apps://apps.apple.com/app/id1', false, true],
  ['javascript:alert(1)', false, false],
  [' java\nscript:alert(1)', false, false],
  ['\u0001javascript:alert(1)', false, false],
  ['data:text/html,<script>', false, false],
  ['file:///etc/passwd', false, false],
  ['intent://scan/#Intent;end', false, false],
  ['/relative', false, false],
  ['', false, false],
  [undefined, false, false],
  [['https://pelto.test'], false, false],
])('%j opens in the app: %s, by the system: %s', (address, inApp, system) => {
  expect(mayOpen(address, 'inApp')).toBe(inApp)
  expect(mayOpen(address, 'system')).toBe(system)
})

// The host's case, the usual port and the part after "#" don't count, but the path's case does. An
// address without http or https equals none, not even itself.
test.each([
  ['https://pelto.test', 'https://Pelto.test/', true],
  ['https://pelto.test:443/a?b=1#top', 'https://pelto.test/a?b=1', true],
  ['https://pelto.test/a', 'http://pelto.test/a', false],
  ['https://pelto.test/a', 'https://pelto.test/A', false],
  ['mailto:help@pelto.test', 'mailto:help@pelto.test', false],
])('%s and %s are one page: %s', (one, other, isSame) => {
  expect(isSamePage(one, other)).toBe(isSame)
})
