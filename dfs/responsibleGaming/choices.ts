/*
 * Makes the choices for the responsible gaming limits. One factory takes the values and a way to
 * pick the label's key, and returns a function that turns texts and the limit now held into a
 * list, with no limit first.
 */
import type {I18nService} from '@dfs/i18n/I18nService'
import sortBy from 'lodash/sortBy'

/** Null is no limit. */
export type LimitValue = number | null

export type Choice<Value extends number = number> = {
  label: string
  value: Value | null
}

type Texts = Pick<I18nService, 't'>

const LABELS = 'profile.responsibleGaming.labels'

/** In cents. */
const DEPOSITS = Array.from({length: 20}, (_, index) => (index + 1) * 50_000)
const ENTRY_FEES = [500, 1000, 2000, 5000, 10_000]
const ENTRIES = [5, 10, 20, 50, 100]
const YEARS = [1, 2, 3] as const

const choicesOf =
  <Value extends number>(
    values: readonly Value[],
    keyOf: (value: number) => string,
  ) =>
  /** The server may hold a limit that nobody can choose here. */
  (texts: Texts, held: Value | null = null): Choice<Value>[] => {
    // With 30 held, entries become 5, 10, 20, 30, 50, 100, so the selector finds a row for it.
    // Sorting works on a copy.
    const isOffered = held === null || values.includes(held)
    const offered = isOffered ? values : sortBy([...values, held])
    return [
      {label: texts.t(`${LABELS}.noLimit`), value: null},
      ...offered.map(limit => ({
        label: texts.t(`${LABELS}.${keyOf(limit)}`, {limit}),
        value: limit,
      })),
    ]
  }

export const depositLimits = choicesOf(DEPOSITS, () => 'currencyLimit')
export const entryFeeLimits = choicesOf(ENTRY_FEES, () => 'currencyLimit')
export const entryLimits = choicesOf(ENTRIES, () => 'limit')
export const exclusionYears = choicesOf(YEARS, years =>
  years === 1 ? 'exclusionLimit' : 'exclusionLimits',
)
