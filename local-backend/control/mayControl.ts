import {isIP} from 'node:net'

const THIS_COMPUTER = /^(localhost|127\.0\.0\.1|\[::1\])$/

function hostnameOf(address: string): string | undefined {
  try {
    return new URL(address).hostname
  } catch {
    return undefined
  }
}

/**
 * Any page in a browser can send requests here. Only the app's own, served at another port of
 * the same host, and programs outside of browsers may use the control routes.
 */
export function mayControl({
  host,
  origin,
}: {
  host?: string
  origin?: string
}): boolean {
  const own = hostnameOf(`http://${host}`) ?? ''
  // A name could be a stranger's that leads to this computer.
  if (!THIS_COMPUTER.test(own) && !isIP(own)) return false
  if (origin === undefined) return true
  const asking = hostnameOf(origin) ?? ''
  return THIS_COMPUTER.test(asking) || asking === own
}
