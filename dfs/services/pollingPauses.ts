import type {ConfigService} from './ConfigService'

const DEFAULTS = {
  entries: [500, 1250],
  transactions: [500, 1250],
  moneylineTransactions: [2000, 2000, 2000],
}

const isListOfTimes = (value: unknown) =>
  Array.isArray(value) && value.every(Number.isFinite)

/** In milliseconds, before each look at what was booked. */
export const pollingPauses = (
  configService: Pick<ConfigService, 'getAndValidateValue'>,
  booked: keyof typeof DEFAULTS,
): readonly number[] =>
  configService.getAndValidateValue({
    key: `defaults.settings.polling.${booked}`,
    defaultValue: DEFAULTS[booked],
    validator: isListOfTimes,
  })
