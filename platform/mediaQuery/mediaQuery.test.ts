/*
 * Checks queries against a phone of fixed size, then that a style sheet takes over only the blocks
 * whose query holds.
 */
import {Dimensions} from 'react-native'
import {MediaQueryStyleSheet, matchesMedia} from '.'

/**
 * Passed in by the table; the sheet test gets it through the stubbed window instead.
 */
const phone = {width: 390, height: 844}

test.each([
  ['@media (max-device-height: 844 )', true],
  ['@media (max-device-height: 843)', false],
  ['@media (min-device-height: 800)', true],
  ['@media (device-width: 390)', true],
  // 844 by 390 is 2.164
  [
    '\n    @media (min-aspect-ratio: 2.15)\n    and (max-aspect-ratio: 2.1799999)\n',
    true,
  ],
  ['@media (min-aspect-ratio: 1.8) and (max-aspect-ratio: 2.149999)', false],
  ['@media print', false],
])('%s on a phone of 390 by 844', (query, matches) => {
  expect(matchesMedia(query, phone)).toBe(matches)
})

// A width of 390 is within 400 but not within 350, so the size becomes 16, not 12. Blocks merge
// field by field, which keeps the colour.
test('only blocks that suit the screen change the defaults', () => {
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({...phone, scale: 1, fontScale: 1})
  const sheet = MediaQueryStyleSheet.create(
    {title: {fontSize: 20, color: 'red'}, row: {flex: 1}},
    {
      '@media (max-device-width: 400)': {title: {fontSize: 16}},
      '@media (max-device-width: 350)': {title: {fontSize: 12}},
    },
  )
  expect(sheet).toEqual({
    title: {fontSize: 16, color: 'red'},
    row: {flex: 1},
  })
})
