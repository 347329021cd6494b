const PARTS = /^([a-z][a-z\d+.-]*:)\/\/([^/?#]*)([^?#]*)(\?[^#]*)?/i

/**
 * Where a link of the payments page leads outside the app: to the Venmo app, or to a
 * bank's own page for signing in. Nothing for a link that stays in the page.
 */
export function outsideLink(url: string): string | undefined {
  const [, scheme = '', host = '', path, query = ''] = PARTS.exec(url) ?? []
  const isVenmo =
    scheme.toLowerCase() === 'venmo:' || host.toLowerCase().includes('venmo')
  if (isVenmo) return url

  const isBank = scheme.toLowerCase() === 'mx:' && path === '/oauthRequested'
  if (!isBank || !query.includes('metadata')) return undefined
  try {
    const text = decodeURIComponent(query.replace('?metadata=', ''))
    const {url: bank} = JSON.parse(text) as {url?: unknown}
    return typeof bank === 'string' ? bank : undefined
  } catch {
    return undefined
  }
}
