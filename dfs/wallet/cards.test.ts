/*
 * Checks the helpers for card numbers, brands, expiry, codes and names with plain values; only the
 * expiry needs a faked clock.
 */
import {formatAvailableCards} from './cardBrands'
import {
  checkCardExpiration,
  formatCardHolderName,
  getCreditCardType,
  getObfuscatedCardNumber,
  isCreditCardTypeAccepted,
  isValidCVV,
  obfuscateLastDigits,
} from './cards'

// The number 42 is a text of digits that has lost its zeros, and has to come back as 0042.
test.each([
  ['VI', '4242', '**** **** **** 4242', '**** 4242'],
  ['AM', '1234', '**** ****** *1234', '****** *1234'],
  ['VI', 42 as never, '**** **** **** 0042', '**** 0042'],
])('a hidden %s card that ends in %s', (type, lastDigits, long, short) => {
  expect(getObfuscatedCardNumber({lastDigits, type})).toBe(long)
  expect(obfuscateLastDigits({lastDigits, type})).toBe(short)
})

// Nothing typed gives an empty text, while digits without a brand, such as 35, give undefined.
test.each([
  ['', ''],
  ['34', 'AM'],
  ['37', 'AM'],
  ['35', undefined],
  ['4', 'VI'],
  ['51', 'MC'],
  ['6011', 'DI'],
  ['1', undefined],
])('the brand of %s', (cardNumber, brand) => {
  expect(getCreditCardType(cardNumber)).toBe(brand)
})

// A code without a name is followed by a space and no comma, so that case ends in a blank.
test.each([
  [['VI', 'MC', 'AM'], 'Visa, Mastercard, & American Express'],
  [['VI', 'MC'], 'Visa, & Mastercard'],
  [['VI'], 'Visa'],
  [['VI', 'XX'], 'Visa, XX '],
  [[], ''],
])('the cards %j in a sentence', (codes, text) => {
  expect(formatAvailableCards(codes)).toBe(text)
})

test('a card counts until its month has ended', () => {
  // Months count from 0 here, so this is the last minute of May 2026: month 5 still holds and
  // month 04 is over.
  jest.useFakeTimers({now: new Date(2026, 4, 31, 23, 59)})
  expect(checkCardExpiration({year: 2026, month: 5})).toBe(true)
  expect(checkCardExpiration({year: '2026', month: '04'})).toBe(false)
  expect(checkCardExpiration({year: '', month: ''})).toBe(false)
  jest.useRealTimers()
})

test.each([
  ['123', 'VI', true],
  ['1234', 'VI', false],
  ['1234', 'AM', true],
  ['123', 'AM', false],
  ['', undefined, false],
])('the code %s of a %s card', (cvv, cardType, isValid) => {
  expect(isValidCVV({cvv, cardType})).toBe(isValid)
})

test('names and accepted brands', () => {
  expect(formatCardHolderName('Jane Quinn Public')).toBe('J. Q. Public')
  expect(formatCardHolderName('Jane')).toBe('Jane')
  // Without a list even a missing type is accepted; with a list it isn't.
  expect(isCreditCardTypeAccepted({type: undefined})).toBe(true)
  expect(isCreditCardTypeAccepted({type: 'VI', acceptedTypes: ['MC']})).toBe(
    false,
  )
  expect(isCreditCardTypeAccepted({type: null, acceptedTypes: ['MC']})).toBe(
    false,
  )
})
