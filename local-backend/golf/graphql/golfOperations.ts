/*
 * Wraps the golf operations so that what each one answers is cut down to the fields that the
 * request's document selects, and reads variables whose types can't be relied on.
 */
import type {Backend} from '../../Backend'
import type {GraphQLOperation} from '../../graphql/operations'
import {selected} from './selected'

/** Operations of the golf game: they answer what their document selects. */
export function addGolfOperations(
  backend: Backend,
  operations: Record<
    string,
    (...given: Parameters<GraphQLOperation>) => object
  >,
): void {
  backend.operations.add(
    Object.fromEntries(
      Object.entries(operations).map(([name, operation]) => [
        name,
        asked => selected(asked.query, operation(asked)),
      ]),
    ),
  )
}

/**
 * Anything but an array gives an empty list, and items that aren't strings are dropped: `['a', 1]`
 * becomes `['a']`.
 */
export function textsIn(variables: Record<string, unknown>, name: string) {
  const value = variables[name]
  const texts = Array.isArray(value) ? value : []
  return texts.filter(text => typeof text === 'string')
}

export function textIn(variables: Record<string, unknown>, name: string) {
  const value = variables[name]
  return typeof value === 'string' ? value : ''
}
