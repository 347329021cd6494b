/*
 * Works out what the app shows and accepts of a card: brand, masks, hidden number, code and
 * expiry. American Express is the one brand with rules of its own: 15 digits in groups of 4, 6 and
 * 5, and a code of four digits. A hidden number is made by filling up the last digits with zeros
 * and laying a mask over them, so the length that is filled up to must equal the mask's digit
 * slots.
 */
import {PaymentCardTypes} from '@dfs/enums/payments'
import {dayjs} from '@dfs/formats/dates'
import {applyMask, type Mask} from '@platform/masks'

type CardType = string | null | undefined

const SHOWN = /\d/
/** A digit that is printed as "*". */
const HIDDEN: [RegExp] = [/\d/]

/** "h" is a hidden digit, "d" a shown one. */
function maskOf(pattern: string): Mask {
  // Other characters stay as they are: "hhhh dddd" gives four hidden slots, a space and four shown
  // ones.
  return [...pattern].map(slot => {
    if (slot === 'h') return HIDDEN
    return slot === 'd' ? SHOWN : slot
  })
}

const isAmericanExpress = (type: CardType) => type === PaymentCardTypes.AM

export function getCreditCardType(cardNumber: string): string | undefined {
  // Nothing typed gives an empty text, while digits of no known brand end in undefined.
  if (!cardNumber) return ''
  if (/^3[47]/.test(cardNumber)) return PaymentCardTypes.AM
  if (cardNumber.startsWith('4')) return PaymentCardTypes.VI
  if (cardNumber.startsWith('5')) return PaymentCardTypes.MC
  if (cardNumber.startsWith('6')) return PaymentCardTypes.DI
}

export function getCardNumberLength(type: CardType): number {
  return isAmericanExpress(type) ? 15 : 16
}

export function getCreditCardMask(type: CardType): Mask {
  return maskOf(
    isAmericanExpress(type) ? 'hhhh hhhhhh hdddd' : 'hhhh hhhh hhhh dddd',
  )
}

/** The short form that the list of saved cards shows. */
export function maskLastDigits(type: CardType): Mask {
  return maskOf(isAmericanExpress(type) ? 'hhhhhh hdddd' : 'hhhh dddd')
}

type HiddenCard = {lastDigits: string; type: CardType}

function obfuscate(lastDigits: string, mask: Mask, digits: number): string {
  // They may come as a number, which has lost its zeros.
  const text = String(lastDigits).padStart(digits, '0')
  // For a Visa, 4242 has become twelve zeros and 4242 by now, and the mask prints the zeros as
  // "*".
  return applyMask({text, mask}).obfuscated
}

export function getObfuscatedCardNumber({
  lastDigits,
  type,
}: HiddenCard): string {
  return obfuscate(
    lastDigits,
    getCreditCardMask(type),
    getCardNumberLength(type),
  )
}

export function obfuscateLastDigits({lastDigits, type}: HiddenCard): string {
  // The pattern "hhhhhh hdddd" has 11 digit slots, "hhhh dddd" has 8.
  return obfuscate(
    lastDigits,
    maskLastDigits(type),
    isAmericanExpress(type) ? 11 : 8,
  )
}

export function isCreditCardTypeAccepted({
  type,
  acceptedTypes,
}: {
  type: CardType
  acceptedTypes?: readonly string[] | null
}): boolean {
  if (!acceptedTypes) return true
  return !!type && acceptedTypes.includes(type)
}

export function isValidCVV({
  cvv,
  cardType,
}: {
  cvv: string | null | undefined
  cardType: CardType
}): boolean {
  return (isAmericanExpress(cardType) ? /^\d{4}$/ : /^\d{3}$/).test(cvv ?? '')
}

/** Whether a card with this date can still be used. */
export function checkCardExpiration({
  year,
  month,
}: {
  year: string | number
  month: string | number
}): boolean {
  // Compared by month, so a card of May 2026 holds through May 31.
  return dayjs(`${year}-${month}`, 'YYYY-M').isSameOrAfter(dayjs(), 'month')
}

/** "J. Q. Public" */
export function formatCardHolderName(fullName: string): string {
  const words = fullName.split(' ')
  const last = words.pop() ?? ''
  // A single word has nothing before it to shorten, so "Jane" stays "Jane".
  return [...words.map(word => word.slice(0, 1)), last].join('. ')
}
