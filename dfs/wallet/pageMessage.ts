import {fromJSON} from '@platform/values/fromJSON'

/** What a page has posted, if it is a record at all; nothing in it can be relied on. */
export function pageMessage(text: string): Record<string, unknown> | undefined {
  const message = fromJSON(text)
  return typeof message === 'object' && message !== null
    ? (message as Record<string, unknown>)
    : undefined
}

/** One member of a value that may be anything. */
export const memberOf = (value: unknown, name: string): unknown =>
  (value as Record<string, unknown> | null | undefined)?.[name]

/** Only a text with something in it counts as an identifier or a reason. */
export const textIn = (value: unknown, name: string): string | undefined => {
  const text = memberOf(value, name)
  return typeof text === 'string' && text ? text : undefined
}
