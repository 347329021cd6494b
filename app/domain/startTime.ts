import {lpad} from './words'

type Moment = Date | number | string

export type TimeRemaining = {
  /** As texts of at least two characters; hours are filled with blanks. */
  hours: string
  minutes: string
  seconds: string
  /** Negative once the time has come. */
  totalMs: number
}

const HOUR = 3_600_000
const MINUTE = 60_000

/** How long it is until a start; hours don't add up to days. */
export function getTimeRemaining({
  scheduledTime,
  currentTime,
}: {
  scheduledTime: Moment | null | undefined
  currentTime: Moment
}): TimeRemaining | Partial<TimeRemaining> {
  const totalMs = scheduledTime
    ? +new Date(scheduledTime) - +new Date(currentTime)
    : Number.NaN
  if (Number.isNaN(totalMs)) return {}
  return {
    hours: lpad(Math.trunc(totalMs / HOUR), 2, ' '),
    minutes: lpad(Math.trunc((totalMs % HOUR) / MINUTE), 2),
    seconds: lpad(Math.trunc((totalMs % MINUTE) / 1000), 2),
    totalMs,
  }
}
