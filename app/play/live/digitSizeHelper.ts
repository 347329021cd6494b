import {wp} from '@app/domain/screenShares'

/** By the number of digits; all longer texts are as small as the last. */
const SIZES = [wp(10), wp(8), wp(6), wp(5)]

/** The size in which a clock's text fits into it; none for no text. */
export function digitSizeHelper(
  value: string | number | undefined,
): number | undefined {
  if (!value) return undefined
  return SIZES[Math.min(String(value).length, SIZES.length) - 1]
}
