/*
 * Pins both switches to 25 before a section's top: 600 switches at 575, 1000 at 975.
 */
import {activeSection} from './activeSection'

test.each([
  [0, 'myEntries'],
  [574, 'myEntries'],
  [575, 'sweats'],
  [974, 'sweats'],
  [975, 'recentWins'],
])('scrolled by %i, the page shows %s', (offset, section) => {
  expect(activeSection(offset, {sweats: 600, recentWins: 1000})).toBe(section)
})
