import type {Translate} from '../texts/initI18n'

/** From UTC, in minutes. */
const ZONES = {
  Eastern: {Daylight: -240, Standard: -300},
  Pacific: {Daylight: -420, Standard: -480},
} as const

type Zone = (typeof ZONES)[keyof typeof ZONES]

const MINUTE = 60_000
const DAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']

/** Two in the morning on that day, or on the first Sunday after it. */
function sundayFrom(year: number, month: number, day: number): number {
  const weekday = new Date(Date.UTC(year, month, day)).getUTCDay()
  return Date.UTC(year, month, day + ((7 - weekday) % 7), 2)
}

/** From the second Sunday of March to the first one of November, by the zone's own clock. */
function isDaylightTime(date: Date, {Daylight, Standard}: Zone): boolean {
  const year = date.getUTCFullYear()
  const begin = sundayFrom(year, 2, 8) - Standard * MINUTE
  const end = sundayFrom(year, 10, 1) - Daylight * MINUTE
  return date.getTime() >= begin && date.getTime() < end
}

/** Read as UTC, what comes back is the zone's wall clock. */
export function getDateWithTimezone(date: Date, zone: Zone): Date {
  const offset = isDaylightTime(date, zone) ? zone.Daylight : zone.Standard
  return new Date(date.getTime() + offset * MINUTE)
}

const wallClock = (start: string, zone: keyof typeof ZONES) =>
  getDateWithTimezone(new Date(start), ZONES[zone])

/** "7:30 PM" */
function timeOf(date: Date): string {
  const hours = date.getUTCHours()
  const minutes = String(date.getUTCMinutes()).padStart(2, '0')
  return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'AM' : 'PM'}`
}

type Start = string | null | undefined

const isMoment = (start: Start): start is string =>
  !!start && !Number.isNaN(Date.parse(start))

/** "7:30 PM ET" */
export function getDateTimeString(start: Start): string {
  return isMoment(start) ? `${timeOf(wallClock(start, 'Eastern'))} ET` : ''
}

/** Fills a text's `day` and `time`, both Eastern. */
export function formatStartText(start: Start, key: string, t: Translate) {
  if (!isMoment(start)) return ''
  const eastern = wallClock(start, 'Eastern')
  return t(key, {day: DAYS[eastern.getUTCDay()], time: timeOf(eastern)})
}

/** The same, with the Pacific time as `timePT`. */
export function formatStartTextSplash(start: Start, key: string, t: Translate) {
  if (!isMoment(start)) return ''
  const timePT = timeOf(wallClock(start, 'Pacific'))
  return formatStartText(start, key, (name, options) =>
    t(name, {...options, timePT}),
  )
}
