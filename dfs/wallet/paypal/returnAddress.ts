/*
 * Reads the end of an approval from an address by comparing its origin and path with those in the
 * order. PayPal's own origin means waiting, then success is tested before cancelling, and whatever
 * is left is an error.
 */
import {PayPalErrors} from '@dfs/enums/payments'

export type Approval = {orderId: string} | {errorCode: string} | 'cancelled'

const PARTS = /^(https?):\/\/([^/?#]+)([^?#]*)(?:\?([^#]*))?/i

function partsOf(address: string) {
  const found = PARTS.exec(address)
  if (!found) return undefined
  const [, scheme = '', host = '', path = '', query = ''] = found
  // Under https, `PAY.test:443` and `pay.test` become the same origin.
  const usualPort = scheme.toLowerCase() === 'https' ? /:443$/ : /:80$/
  const origin = `${scheme}://${host}`.toLowerCase().replace(usualPort, '')
  return {origin, path: path || '/', query}
}

function tokenIn(query: string): string | undefined {
  // The name must begin the query or follow `&`: `a=1&token=A%2F1` gives `A/1`, while `xtoken=1`
  // gives nothing.
  const found = /(?:^|&)token=([^&]+)/.exec(query)?.[1]
  try {
    return found && decodeURIComponent(found)
  } catch {
    return undefined
  }
}

/**
 * What an address that the approval page has moved to means; nothing while the player
 * is still at PayPal. Only the way back that the order names brings an approval.
 */
export function returnAddress(
  address: string,
  order: {paypalAuthURI: string; successURL: string; cancelURL: string},
): Approval | undefined {
  const page = partsOf(address)
  if (!page || page.origin === partsOf(order.paypalAuthURI)?.origin) return
  const leadsTo = (way: string) => {
    const wanted = partsOf(way)
    // The `!!way` keeps an empty way from matching, since every path includes an empty text.
    if (!wanted) return !!way && page.path.includes(way)
    return wanted.origin === page.origin && page.path.includes(wanted.path)
  }
  if (leadsTo(order.successURL)) {
    const orderId = tokenIn(page.query)
    return orderId ? {orderId} : {errorCode: PayPalErrors.PAGE_LOAD_FAILURE}
  }
  if (leadsTo(order.cancelURL)) return 'cancelled'
  return {
    errorCode: page.path.includes('/error')
      ? PayPalErrors.ERROR_REDIRECT
      : PayPalErrors.PAGE_LOAD_FAILURE,
  }
}
