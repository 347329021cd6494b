const IN_APP = ['http:', 'https:']
const TO_SYSTEM = [
  ...IN_APP,
  'tel:',
  'mailto:',
  'market:',
  'itms-apps:',
  'itms-appss:',
]

/** Where a payments page sends a player: to the provider's site or app. */
const TO_PAY = ['https:', 'venmo:']

const LISTS = {inApp: IN_APP, system: TO_SYSTEM, payment: TO_PAY}

function schemeOf(address: unknown): string | undefined {
  if (typeof address !== 'string') return undefined
  // Browsers skip control characters and blanks inside a scheme.
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are the point
  const clean = address.replace(/[\u0000-\u0020]/g, '')
  return /^([a-z][a-z\d+.-]*:)/i.exec(clean)?.[1]?.toLowerCase()
}

/**
 * Whether an address from a text, a push message, a link or the configuration
 * may be opened. Anything else leads nowhere.
 */
export function mayOpen(
  address: unknown,
  where: keyof typeof LISTS,
): address is string {
  const scheme = schemeOf(address)
  return !!scheme && LISTS[where].includes(scheme)
}

/** With its scheme: a token that may go there encrypted must not travel in the clear. */
export const originOf = (url: unknown): string | undefined =>
  /^https?:\/\/[^/?#\\]+/i.exec(String(url))?.[0].toLowerCase()

const PARTS = /^(https?):\/\/([^/?#]*)([^?#]*)(\?[^#]*)?/i

function parsed(address: string): string | undefined {
  const [, scheme = '', host = '', path, query = ''] = PARTS.exec(address) ?? []
  if (!scheme) return undefined
  const usualPort = scheme.toLowerCase() === 'https' ? /:443$/ : /:80$/
  const server = host.toLowerCase().replace(usualPort, '')
  return `${scheme.toLowerCase()}://${server}${path || '/'}${query}`
}

/** Whether both lead to one page: a browser writes an address in its own way. */
export function isSamePage(one: string, other: string): boolean {
  const page = parsed(one)
  return page !== undefined && page === parsed(other)
}
