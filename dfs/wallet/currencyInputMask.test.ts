/*
 * Runs amounts through the mask that is made for them, and digits through the fixed masks,
 * comparing what is shown with what is kept.
 */
import {Masks} from '@dfs/enums/masks'
import {applyMask} from '@platform/masks'
import {
  calculateAmountOfDelimiters,
  currencyInputMask,
} from './currencyInputMask'

test.each([
  ['$ 1234', '$ 1,234', '1234'],
  ['$ 1,2345', '$ 12,345', '12345'],
  ['$ 123', '$ 123', '123'],
  ['$ 1234.', '$ 1,234.', '1234.'],
  ['0.5', '$ 0.5', '0.5'],
  ['1234567.899', '$ 1,234,567.89', '1234567.89'],
  ['.5', '$ .5', '.5'],
  ['', '', ''],
])('the amount %s shows %s', (text, masked, bare) => {
  const shown = applyMask({text, mask: currencyInputMask(text)})
  expect(shown).toMatchObject({masked, bare})
  // Ties the two functions together: 1234567.899 shows two commas, and seven whole digits give
  // ceil(7 / 3) - 1 = 2.
  expect(masked.split(',').length - 1).toBe(calculateAmountOfDelimiters(text))
})

test('the fixed masks', () => {
  const phone = applyMask({text: '5551234567', mask: Masks.PHONE})
  expect(phone.masked).toBe('(555) 123-4567')
  const dollars = applyMask({text: '2500', mask: Masks.CURRENCY_DOLLARS})
  expect(dollars.masked).toBe('$ 2,500')
  const cents = applyMask({text: '250050', mask: Masks.CURRENCY_CENTS})
  expect(cents.masked).toBe('$ 2,500.50')
})
