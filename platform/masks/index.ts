/**
 * One place each: a fixed character, a slot that takes what fits its pattern,
 * or, in a list of one, such a slot that can be hidden.
 */
type MaskPlace = string | RegExp | readonly [RegExp]
export type Mask = readonly MaskPlace[]
/** A mask that grows with the text typed so far. */
export type GrowingMask = (text: string) => Mask

export type MaskedText = {
  masked: string
  /** What stands in the slots, without the fixed characters. */
  bare: string
  /** As masked, with "*" in the hidden slots. */
  obfuscated: string
}

/** Lays a text into a mask as far as it goes. It may be masked already. */
export function applyMask({
  text,
  mask,
}: {
  text: string | null | undefined
  mask: Mask | GrowingMask
}): MaskedText {
  const places = typeof mask === 'function' ? mask(text ?? '') : mask
  const left = [...(text ?? '')]
  const result = {masked: '', bare: '', obfuscated: ''}
  /** Fixed characters wait for a typed one behind them, so that they can be deleted. */
  let waiting = ''

  for (const place of places) {
    if (typeof place === 'string') {
      waiting += place
      if (left[0] === place) {
        left.shift()
        result.masked += waiting
        result.obfuscated += waiting
        waiting = ''
      }
      continue
    }
    const [pattern, isHidden] =
      place instanceof RegExp ? [place, false] : [place[0], true]
    while (left[0] !== undefined && !pattern.test(left[0])) left.shift()
    const typed = left.shift()
    if (typed === undefined) break
    result.masked += waiting + typed
    result.bare += typed
    result.obfuscated += waiting + (isHidden ? '*' : typed)
    waiting = ''
  }
  return result
}

const DIGIT = /\d/

/**
 * A mask for amounts: digits fill it from the right, so that with two decimals
 * "1234" reads "12.34". Without a digit it shows nothing.
 */
export function numberMask({
  prefix = '',
  delimiter,
  separator,
  decimals,
}: {
  prefix?: string
  delimiter: string
  separator: string
  decimals: number
}): GrowingMask {
  return text => {
    // The prefix may hold digits of its own.
    const typed = text.slice(commonStart(text, prefix))
    const count = typed.replace(/\D/g, '').length
    if (count === 0) return []
    const digits = Array.from({length: count}, (_, index) => {
      const behind = count - index
      const whole = behind - decimals
      if (index === 0) return [DIGIT]
      if (decimals > 0 && whole === 0) return [separator, DIGIT]
      return whole > 0 && whole % 3 === 0 ? [delimiter, DIGIT] : [DIGIT]
    })
    return [...prefix, ...digits.flat()]
  }
}

function commonStart(text: string, prefix: string): number {
  let length = 0
  while (length < prefix.length && text[length] === prefix[length]) length++
  return length
}
