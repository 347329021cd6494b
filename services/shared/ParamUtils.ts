import isNil from 'lodash/isNil'

export type Id = string | number
export type QueryParams = Record<string, string | number | boolean>

export const ParamUtils = {
  /** The distinct values in their first order, joined with commas. */
  getUniqueIdentifiers: (values: readonly Id[]): string =>
    [...new Set(values)].join(','),
}

/** The entries that hold a value: not null, missing, empty, zero or false. */
export function filled<Entries extends object>(
  entries: Entries,
): Partial<Entries> {
  return select(entries, Boolean)
}

/** The entries that are neither null, missing nor an empty text: 0 counts. */
export function nonEmpty<Entries extends object>(
  entries: Entries,
): Partial<Entries> {
  return select(entries, value => !isNil(value) && value !== '')
}

/** The entries that are neither null nor missing. */
export function present<Entries extends object>(
  entries: Entries,
): Partial<Entries> {
  return select(entries, value => !isNil(value))
}

function select<Entries extends object>(
  entries: Entries,
  isKept: (value: unknown) => boolean,
): Partial<Entries> {
  return Object.fromEntries(
    Object.entries(entries).filter(([, value]) => isKept(value)),
  ) as Partial<Entries>
}

type Lists = Record<string, readonly Id[] | null | undefined>

/** Each given list as its distinct values; an empty one goes out as "". */
export function lists(entries: Lists): QueryParams {
  return joined(entries, () => true)
}

/** Each list that holds something, as its distinct values. */
export function filledLists(entries: Lists): QueryParams {
  return joined(entries, list => list.length > 0)
}

function joined(
  entries: Lists,
  isSent: (list: readonly Id[]) => boolean,
): QueryParams {
  const params: QueryParams = {}
  for (const [name, list] of Object.entries(entries)) {
    if (Array.isArray(list) && isSent(list)) {
      params[name] = ParamUtils.getUniqueIdentifiers(list)
    }
  }
  return params
}
