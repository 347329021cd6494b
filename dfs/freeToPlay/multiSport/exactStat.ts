export type Range = {min: number; max: number}

export type Typed =
  | {kind: 'empty'}
  | {kind: 'value'; text: string}
  /** Not a value yet, but more digits can make it one. */
  | {kind: 'unfinished'; text: string}
  | {kind: 'notANumber'}
  | {kind: 'outOfRange'}

const MOST_DIGITS = 15

/** Reads what stands in the field: a whole number, up to the first other sign. */
export function readExactStat(typed: string, {min, max}: Range): Typed {
  if (!typed) return {kind: 'empty'}
  const number = /^\s*([+-]?)(\d+)/.exec(typed)
  if (!number) {
    const isSign = typed.trim() === '-' && min < 0
    return isSign ? {kind: 'unfinished', text: '-'} : {kind: 'notANumber'}
  }
  const [, sign, digits = ''] = number
  const value = Number(digits)
  const isIn = (amount: number) => {
    const signed = sign === '-' ? -amount : amount
    return signed >= min && signed <= max
  }
  if (isIn(value)) {
    const isNegative = sign === '-' && value > 0
    return {kind: 'value', text: `${isNegative ? '-' : ''}${value}`}
  }

  // From 1 come 10 to 19, then 100 to 199.
  const [nearest, farthest] = sign === '-' ? [-max, -min] : [min, max]
  for (let size = 10; size < 10 ** MOST_DIGITS; size *= 10) {
    const first = value * size
    if (first > farthest) break
    if (first + size - 1 >= nearest) {
      return {kind: 'unfinished', text: `${sign}${digits}`}
    }
  }
  return {kind: 'outOfRange'}
}
