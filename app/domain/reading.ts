import {res} from '@app/constants/res'
import get from 'lodash/get'
import {TypingUtil} from './typing'

/** The list at a path such as "data.groups[0].matchups", or an empty one. */
export function getArrayFrom<Item>(value: unknown, path?: string): Item[] {
  const found = path ? get(value, path) : value
  return Array.isArray(found) ? found : []
}

/** The number that a text begins with; any other value as it is. */
export function getNumber<Value>(
  value: Value,
): Value extends string ? number : Value {
  return (typeof value === 'string' ? Number.parseFloat(value) : value) as never
}

export function formatLabelsAsArray(
  labels: string | readonly string[] | null | undefined,
): readonly string[] | undefined {
  if (TypingUtil.isStringWithLength(labels)) return [labels]
  return TypingUtil.isArrayWithLength<string>(labels) ? labels : undefined
}

/** Whether a group id can be asked for. */
export const isFilteredString = (value: unknown): value is string =>
  TypingUtil.isStringWithLength(value) && value !== res.ReduxState.Initialized
