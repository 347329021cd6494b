import type {RootState} from '../store'

/** A selector looks only at its own slices, and a saved one may lack fields. */
export type StoreState = Partial<RootState>

// One of each for all selectors: a new one at every call would count as a change.
export const NO_ITEMS = Object.freeze([]) as unknown as never[]
export const NO_FIELDS = Object.freeze({}) as Record<string, never>

export const dateOf = (text: string | number | null | undefined) =>
  text ? new Date(text) : undefined
