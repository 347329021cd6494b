/*
 * Turns raw values into the strings that placeholders in the texts ask for by formatter name.
 * Dates go through dateText and plain numbers through numberText, and both give an empty string
 * for input they can't read, so a gap never shows up as "Invalid Date" or "NaN". The text helpers
 * treat null and undefined as empty in the same way. Lists can mix finished strings with server
 * texts, which are translated before they are joined.
 */
import {ordinalSuffixOf} from '@dfs/formats/counts'
import {type Amount, toDecimal} from '@dfs/formats/decimals'
import {formatCurrency, formatNumber} from '@dfs/formats/money'
import type {I18NType} from '@dfs/setup/hostTypes'
import {formatAvailableCards} from '@dfs/wallet/cardBrands'
import {clock} from '@platform/clock'
import {momentOf} from '@platform/dates/momentOf'
import type {Formatters} from '@platform/texts'
import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import timezone from 'dayjs/plugin/timezone'
import utc from 'dayjs/plugin/utc'
import type Decimal from 'decimal.js'
import isNil from 'lodash/isNil'
import {translateServerText} from './serverText'

// The texts' dates use ordinal days and the player's time zone.
dayjs.extend(advancedFormat)
// The timezone plugin works through methods that this one adds, so both have to be installed.
dayjs.extend(utc)
dayjs.extend(timezone)

/** What the texts name after the comma in "{{value, formatter}}". */
export const formatters: Formatters = {
  joinArray,

  lowercase: value => asText(value).toLowerCase(),
  uppercase: value => asText(value).toUpperCase(),
  capitalize: value => {
    const text = asText(value)
    return text.charAt(0).toUpperCase() + text.slice(1)
  },
  // Destructuring takes a whole code point, so a character made of two code units isn't cut in
  // half. "Anna" gives "A."; an empty text gives undefined.
  firstInitial: value => {
    const [first] = asText(value)
    return first && `${first}.`
  },

  // 3 becomes "+3", while zero, negatives and anything that isn't a number come back unchanged.
  addSign: value => (Number(value) > 0 ? `+${value}` : value),
  formatNumber: value =>
    numberText(value, number =>
      formatNumber({value: number, decimalPlaces: 0}),
    ),
  // Without an argument toFixed adds no padding zeros and no exponent: 2.50 is written "2.5" and 3
  // stays "3".
  formatNumberAtMostTwoDecimals: value =>
    numberText(value, number => number.toDecimalPlaces(2).toFixed()),
  formatCurrency: value =>
    formatCurrency({value: value as Amount, truncateDecimals: true}),
  ordinalSuffix: value => ordinalSuffixOf(value as number | undefined),
  formatAvailableCards: value =>
    Array.isArray(value) ? formatAvailableCards(value) : value,

  formatDate: relative('[Today] h:mm A', 'ddd h:mm A', 'MMM D - h:mm A'),
  formatShortDate: relative('h:mm A', 'ddd h:mm A', 'MMM D'),
  formatLongDate: relative('[Today] h:mm A', 'dddd, h:mm A', 'MMMM D, h:mm A'),
  formatDateFull: value => dateText(value, () => 'MMMM Do - h:mm A'),
  formatDatetimeShort: value => dateText(value, () => 'MM/DD • hh:mmA'),
}

/** A list brings its separator as its first element. */
function joinArray(value: unknown): unknown {
  // [', ', 'A', 'B'] becomes "A, B". A list with nothing after its separator becomes an empty
  // string.
  if (!Array.isArray(value)) return value
  const [separator, ...elements] = value
  return elements
    .map(element =>
      isServerText(element) ? translateServerText(element) : element,
    )
    .join(separator)
}

/**
 * The null check has to come before "in", which throws on null, and typeof null is 'object' too.
 */
function isServerText(value: unknown): value is I18NType {
  return typeof value === 'object' && value !== null && 'i18nKey' in value
}

/** One pattern each for today, for within a week either way, and for beyond. */
function relative(today: string, thisWeek: string, beyond: string) {
  return (value: unknown) =>
    dateText(value, date => {
      // Read on each call, because the formatter itself is built only once, when the module loads.
      const now = dayjs(clock.now())
      if (date.isSame(now, 'day')) return today
      // The difference is cut to whole days, so 6 days and 23 hours counts as 6 and still shows
      // the weekday, while 7 full days doesn't. Last night is 0 days away as well, which is why
      // today is tested first.
      return Math.abs(date.diff(now, 'day')) < 7 ? thisWeek : beyond
    })
}

function dateText(
  value: unknown,
  patternFor: (date: dayjs.Dayjs) => string,
): string {
  const date = momentOf(value)
  return date ? date.format(patternFor(date)) : ''
}

/** Nothing for what is missing or can't be read. */
function numberText(
  value: unknown,
  write: (number: Decimal) => string,
): string {
  const number = toDecimal(value as Amount)
  return number.isNaN() ? '' : write(number)
}

function asText(value: unknown): string {
  return isNil(value) ? '' : String(value)
}
