import type {I18nService} from '@dfs/i18n/I18nService'

/** Null is no limit. */
export type LimitValue = number | null

export type Choice = {label: string; value: LimitValue}

type Texts = Pick<I18nService, 't'>

const LABELS = 'profile.responsibleGaming.labels'

/** In cents. */
const DEPOSITS = Array.from({length: 20}, (_, index) => (index + 1) * 50_000)
const ENTRY_FEES = [500, 1000, 2000, 5000, 10_000]
const ENTRIES = [5, 10, 20, 50, 100]
const YEARS = [1, 2, 3]

const choicesOf =
  (values: readonly number[], keyOf: (value: number) => string) =>
  (texts: Texts): Choice[] => [
    {label: texts.t(`${LABELS}.noLimit`), value: null},
    ...values.map(limit => ({
      label: texts.t(`${LABELS}.${keyOf(limit)}`, {limit}),
      value: limit,
    })),
  ]

export const depositLimits = choicesOf(DEPOSITS, () => 'currencyLimit')
export const entryFeeLimits = choicesOf(ENTRY_FEES, () => 'currencyLimit')
export const entryLimits = choicesOf(ENTRIES, () => 'limit')
export const exclusionYears = choicesOf(YEARS, years =>
  years === 1 ? 'exclusionLimit' : 'exclusionLimits',
)
