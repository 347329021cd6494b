import * as v from 'valibot'
import {Refusal} from './Refusal'

/** What a request brought, in the shape that the route needs, or a refusal. */
export function read<Schema extends v.GenericSchema>(
  schema: Schema,
  input: unknown,
): v.InferOutput<Schema> {
  const result = v.safeParse(schema, input)
  if (result.success) return result.output
  const issue = result.issues[0]
  const place = v.getDotPath(issue) ?? 'body'
  throw new Refusal(
    400,
    'core.6',
    `Validation failed: ${place}: ${issue.message}`,
  )
}

/** A list in a query: `ids=a,b`, `ids[]=a&ids[]=b` or `ids=a&ids=b`. */
export function listOf(query: unknown, name: string): string[] {
  const record = (query ?? {}) as Record<string, unknown>
  return [record[name], record[`${name}[]`]]
    .flat()
    .filter(value => typeof value === 'string')
    .flatMap(text => text.split(','))
    .filter(text => text !== '')
}

/** An empty list asks for everything. */
export const asksFor = (wanted: string[], ...values: (string | undefined)[]) =>
  wanted.length === 0 || values.some(value => !!value && wanted.includes(value))

export function textOf(query: unknown, name: string): string | undefined {
  const value = ((query ?? {}) as Record<string, unknown>)[name]
  return typeof value === 'string' && value !== '' ? value : undefined
}

/** Pages count from 1. */
export function pageOf(
  query: unknown,
  defaultCount: number,
): {page: number; count: number} {
  const whole = (name: string, fallback: number) => {
    const number = Number(textOf(query, name))
    return Number.isInteger(number) && number > 0 ? number : fallback
  }
  return {page: whole('page', 1), count: whole('count', defaultCount)}
}
