export const CODE_LENGTH = 6

/** One digit or nothing for each box. */
export type Slots = readonly string[]

export const NO_DIGITS: Slots = Array.from({length: CODE_LENGTH}, () => '')

export const withDigit = (slots: Slots, place: number, digit: string): Slots =>
  slots.map((slot, index) => (index === place ? digit : slot))

/** What a backspace leaves, and which box has the focus after it. */
export function afterBackspace(
  slots: Slots,
  place: number,
): {slots: Slots; focus: number} {
  const isLast = place === CODE_LENGTH - 1
  const isFilled = slots[place] !== ''
  const leavesBox = isLast || (!isFilled && place > 0)
  return {
    slots: withDigit(slots, place, ''),
    focus: leavesBox ? place - 1 : place,
  }
}

export const isComplete = (slots: Slots) => /^\d{6}$/.test(slots.join(''))

/**
 * A whole code that was pasted into a box, alone or within a message. The digit that the box
 * held stands before or after it, or was marked and has gone.
 */
export function pastedCode(typed: string, held = ''): Slots | undefined {
  const code = new RegExp(`(^|\\D|^${held})(\\d{6})(\\D|$|${held}$)`)
  const digits = code.exec(typed)?.[2]
  return digits ? [...digits] : undefined
}

/** The digit that was typed into a box, before or after the one it held. */
export function newDigit(typed: string, held = ''): string | undefined {
  const added = typed.length > 1 ? typed.replace(held, '') : typed
  return /^\d$/.test(added) ? added : undefined
}
