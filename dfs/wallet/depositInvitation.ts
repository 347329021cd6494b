import dayjs from 'dayjs'

type DateText = string | null | undefined

const HOURS_AFTER_TOUR = 1

/** Whether a player who has seen the game may be invited to a first deposit. */
export function isDepositInvitationDue({
  hasDeposited,
  shownTour,
  askedDeposit,
  intervalDays,
}: {
  /** Unknown until the lobby tells. */
  hasDeposited?: boolean | null
  shownTour: DateText
  askedDeposit: DateText
  intervalDays: number
}): boolean {
  if (hasDeposited !== false || !shownTour) return false
  if (dayjs().diff(shownTour, 'hour') < HOURS_AFTER_TOUR) return false
  return !askedDeposit || dayjs().diff(askedDeposit, 'day') >= intervalDays
}
