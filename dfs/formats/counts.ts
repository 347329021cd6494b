/**
 * Turns counts into short texts, with a fixed answer for a missing number.
 */
export function ordinalSuffixOf(number: number | null | undefined): string {
  if (number === null || number === undefined) return 'n/a'
  const lastTwo = Math.abs(number) % 100
  // 111 leaves 11 and keeps "th", while 101 leaves 1 and gets "st".
  if (lastTwo < 11 || lastTwo > 13) {
    const suffix = {1: 'st', 2: 'nd', 3: 'rd'}[lastTwo % 10]
    if (suffix) return number + suffix
  }
  return `${number}th`
}

export function formatMyContestsBadge({
  liveEntryCount,
}: {
  liveEntryCount?: number | null
}): string {
  if (!liveEntryCount) return ''
  return liveEntryCount > 99 ? '99+' : String(liveEntryCount)
}
