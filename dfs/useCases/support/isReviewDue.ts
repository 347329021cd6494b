import dayjs from 'dayjs'

type ReviewHistory = {
  /** The player's last paid entry. */
  playedAt: Date | false
  askedAt: Date | false
  /** Days that a new player is left alone. */
  delayDays: number
  /** Months between two requests. */
  intervalMonths: number
}

export function isReviewDue(
  now: Date,
  {playedAt, askedAt, delayDays, intervalMonths}: ReviewHistory,
): boolean {
  if (!playedAt || !dayjs(now).isAfter(dayjs(playedAt).add(delayDays, 'day'))) {
    return false
  }
  return (
    !askedAt || dayjs(now).isAfter(dayjs(askedAt).add(intervalMonths, 'month'))
  )
}
