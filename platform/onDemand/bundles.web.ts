import {within} from '@platform/async/within'
import {NamedListeners} from '@platform/listeners/NamedListeners'
import {lateCode} from './lateCode'

/** In milliseconds; then the player may ask for another try. */
const LONGEST_WAIT = 15_000

type Loader = (address: string) => Promise<void>

const underWay = new Map<string, Promise<void>>()
/** How often each has been asked for. */
const tries = new Map<string, number>()
/** Those that somebody has waited for in vain. */
const missed = new Set<string>()
const arrivals = new NamedListeners<void>()

function handleArrival(address: string): void {
  arrivals.tell(address)
  arrivals.removeAll(address)
  if (missed.delete(address)) lateCode.tell()
}

/** Whichever request brings the code: an earlier one may still be on its way. */
function fetchScript(address: string): Promise<void> {
  const before = tries.get(address) ?? 0
  tries.set(address, before + 1)
  const script = document.createElement('script')
  // A Wi-Fi's own page may have come in its place, and the browser keeps it under the address.
  script.src = before ? `${address}?${before}` : address
  return new Promise<void>((resolve, reject) => {
    arrivals.add(address, resolve)
    script.onload = () => {
      script.remove()
      handleArrival(address)
    }
    script.onerror = () => {
      script.remove()
      reject(new Error(`${address} couldn't be loaded`))
    }
    document.head.append(script)
  })
}

async function fetchInTime(address: string): Promise<void> {
  try {
    await within(LONGEST_WAIT, fetchScript(address))
  } catch (failure) {
    missed.add(address)
    throw failure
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
