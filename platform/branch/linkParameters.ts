import {fromJSON} from '@platform/values/fromJSON'

const CLICKED = '+clicked_branch_link'

export type LinkParameters = Record<string, unknown>

const readValue = (text: string): unknown =>
  /^[[{]|^(true|false)$/.test(text) ? fromJSON(text) : text

/**
 * What a marketing link carries in its query; nothing for any other address.
 * Ids stay texts.
 */
export function linkParameters(address: string): LinkParameters | undefined {
  const query = address.split('#')[0]?.split('?').slice(1).join('?')
  const parameters = new URLSearchParams(query)
  if (!parameters.get(CLICKED)) return undefined
  return Object.fromEntries(
    [...parameters].map(([name, text]) => [name, readValue(text)]),
  )
}
