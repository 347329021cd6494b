const IN_APP = ['http:', 'https:']
const TO_SYSTEM = [
  ...IN_APP,
  'tel:',
  'mailto:',
  'market:',
  'itms-apps:',
  'itms-appss:',
]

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
  where: 'inApp' | 'system',
): address is string {
  const scheme = schemeOf(address)
  const allowed = where === 'inApp' ? IN_APP : TO_SYSTEM
  return !!scheme && allowed.includes(scheme)
}
