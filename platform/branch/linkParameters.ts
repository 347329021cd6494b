const CLICKED = '+clicked_branch_link'

export type LinkParameters = Record<string, unknown>

function value(text: string): unknown {
  if (!/^[[{]|^(true|false)$/.test(text)) return text
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/**
 * What a marketing link carries in its query; nothing for any other address.
 * Ids stay texts.
 */
export function linkParameters(address: string): LinkParameters | undefined {
  const query = address.split('#')[0]?.split('?').slice(1).join('?')
  const parameters = new URLSearchParams(query)
  if (!parameters.get(CLICKED)) return undefined
  return Object.fromEntries(
    [...parameters].map(([name, text]) => [name, value(text)]),
  )
}
