import {within} from '@platform/async/within'

/** In milliseconds; then the player may ask for another try. */
const LONGEST_WAIT = 15_000

type Loader = (address: string) => Promise<void>

const underWay = new Map<string, Promise<void>>()
/** How often each has been asked for. */
const tries = new Map<string, number>()

function fetchScript(address: string): Promise<void> {
  const before = tries.get(address) ?? 0
  tries.set(address, before + 1)
  const script = document.createElement('script')
  // A Wi-Fi's own page may have come in its place, and the browser keeps it under the address.
  script.src = before ? `${address}?${before}` : address
  return new Promise<void>((resolve, reject) => {
    script.onload = () => resolve()
    script.onerror = () => reject(new Error(`${address} couldn't be loaded`))
    document.head.append(script)
  }).finally(() => script.remove())
}

async function fetchInTime(address: string): Promise<void> {
  let isLate = false
  const fetching = fetchScript(address).then(() => {
    // Whoever waits for another try needs none any more.
    if (isLate) window.dispatchEvent(new Event('online'))
  })
  try {
    await within(LONGEST_WAIT, fetching)
  } finally {
    isLate = true
  }
}

const load: Loader = address => {
  const fetching =
    underWay.get(address) ??
    fetchInTime(address).finally(() => underWay.delete(address))
  underWay.set(address, fetching)
  return fetching
}

/**
 * The bundler's own loader waits for ever, and takes whatever has come for the code: another
 * try would never fetch it. It asks only for code that isn't there.
 */
export function fetchBundlesAnew(): void {
  // In development it also tells what the bundler has to say.
  if (__DEV__) return
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => load,
    // The bundler's own comes later.
    set() {},
  })
}
