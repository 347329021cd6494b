/** "1st", "2nd", "11th" */
export function ordinal(value: number | string): string {
  const number = Number(value)
  const lastTwo = number % 100
  const suffixes: Record<number, string> = {1: 'st', 2: 'nd', 3: 'rd'}
  // 11 to 13 take "th" in any hundred: 111 has 11 as its last two digits, while 102 has 2 and gets
  // "nd".
  const isTeen = lastTwo > 10 && lastTwo < 14
  return number + ((!isTeen && suffixes[number % 10]) || 'th')
}

const UNITS =
  'one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(
    ' ',
  )
const TENS = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ')

/** Whole numbers from 1 to 99 in words; any other stays a number. */
export function humanizeNumber(number: number): number | string {
  if (!Number.isInteger(number) || number < 1 || number > 99) return number
  if (number < 20) return UNITS[number - 1]!
  // For 45, 4 - 2 picks "forty", as the list starts at twenty, and the unit 5 - 1 picks "five".
  const tens = TENS[Math.floor(number / 10) - 2]!
  // A round ten such as 90 looks up index -1, which is undefined, so the tens stand alone.
  const unit = UNITS[(number % 10) - 1]
  return unit ? `${tens} ${unit}` : tens
}

/** The pad stands once for each missing place. */
export function lpad(
  value: number | string,
  width: number,
  pad: number | string = 0,
): string {
  const text = String(value)
  // Math.max matters for texts longer than the width, since repeat throws on a negative count.
  return String(pad).repeat(Math.max(0, width - text.length)) + text
}

export function toTitleCase<Text extends string | null | undefined>(
  text: Text,
): Text {
  return text?.replace(
    /\w\S*/g,
    word => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase(),
  ) as Text
}

const LONGEST_PRIZE = 60

export function formatPrizeText(text: unknown): string {
  if (typeof text !== 'string' || !text) return 'a great prize'
  // The ellipsis comes on top of the 60 characters, so a cut text is 61 long.
  return text.length > LONGEST_PRIZE ? `${text.slice(0, LONGEST_PRIZE)}…` : text
}
