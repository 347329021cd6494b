import type {GolfRootState} from '../rootReducer'

export type Selector<Selected> = (state: GolfRootState) => Selected

type ById<Item> = Readonly<Record<string, Item>>

// One for all selectors: a new one at every call would count as a change.
export const NO_ITEMS = Object.freeze([]) as unknown as never[]
export const NO_FIELDS = Object.freeze({}) as Record<string, never>

/** The records of these ids in their order, those that are stored. */
export const storedOf = <Item>(
  records: ById<Item>,
  ids: readonly string[] | undefined,
): Item[] => (ids ?? []).flatMap(id => records[id] ?? [])

/** The same with an empty place for each missing record. */
export const placesOf = <Item>(
  records: ById<Item>,
  ids: readonly string[] | undefined,
): (Item | undefined)[] => (ids ?? []).map(id => records[id])
