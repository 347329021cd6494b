import {LONGEST_TIMER_MS} from '@platform/async/timing'
import type {ConfigService} from './ConfigService'

type Configuration = Pick<ConfigService, 'getAndValidateValue'>

const DEFAULTS = {
  entries: [500, 1250],
  transactions: [500, 1250],
  moneylineTransactions: [2000, 2000, 2000],
}

const isListOfTimes = (value: unknown) =>
  Array.isArray(value) && value.every(Number.isFinite)

/** In milliseconds, before each look at what was booked. */
export const pollingPauses = (
  configService: Configuration,
  booked: keyof typeof DEFAULTS,
): readonly number[] =>
  configService.getAndValidateValue({
    key: `defaults.settings.polling.${booked}`,
    defaultValue: DEFAULTS[booked],
    validator: isListOfTimes,
  })

const USUAL = {
  community: 15 * 60_000,
  globalMultiLine: 30_000,
}

const makesSense = (pause: unknown) =>
  typeof pause === 'number' && pause >= 1000 && pause <= LONGEST_TIMER_MS

/** In milliseconds, from one read to the next of what changes without a live event. */
export const pollingPause = (
  configService: Configuration,
  subject: keyof typeof USUAL,
): number =>
  configService.getAndValidateValue({
    key: `defaults.settings.polling.${subject}`,
    defaultValue: USUAL[subject],
    validator: makesSense,
  })
