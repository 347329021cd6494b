// No screen uses it.

import dayjs from 'dayjs'

/** Minutes after the question about notifications. */
const FIRST_PROMPT_DELAY = 3

type DateText = string | null | undefined

/** Whether it is time to suggest a first deposit. */
export function checkForSTUE({
  lastAskedToDeposit,
  hasDeposited,
  lastAskedNotifications,
  delayDays,
}: {
  lastAskedToDeposit?: DateText
  hasDeposited?: boolean | null
  lastAskedNotifications?: DateText
  delayDays: number
}): boolean {
  if (hasDeposited !== false) return false
  if (lastAskedToDeposit) {
    return dayjs().diff(lastAskedToDeposit, 'day') >= delayDays
  }
  if (!lastAskedNotifications) return false
  return dayjs().diff(lastAskedNotifications, 'minute') >= FIRST_PROMPT_DELAY
}
