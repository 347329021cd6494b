import type {Mask} from '@platform/masks'

const DIGIT = /\d/

/** How many "," the whole dollars of a text take. */
export function calculateAmountOfDelimiters(text: string): number {
  const [whole = ''] = text.replace(/[^\d.]/g, '').split('.')
  return Math.max(Math.ceil(whole.length / 3) - 1, 0)
}

/** Text that ends in exactly two decimals. */
export const decimalRegex = /\.\d{2}$/

/**
 * The mask of a dollar amount such as "$ 1,234.5", made anew from the field's text
 * for each keystroke. Its bare value is what `currencyStringToCents` reads.
 */
export function currencyInputMask(text: string | null | undefined): Mask {
  if (!text) return ['']
  const [whole = '', cents] = text.replace(/[^\d.]/g, '').split('.')
  const dollars = [...whole].flatMap((_, index) => {
    const digitsLeft = whole.length - index
    const startsGroup = index > 0 && digitsLeft % 3 === 0
    return startsGroup ? [',', DIGIT] : [DIGIT]
  })
  const fraction =
    cents === undefined
      ? []
      : [/\./, ...[...cents.slice(0, 2)].map(() => DIGIT)]
  return ['$', ' ', ...dollars, ...fraction]
}
