import {refreshExpiredSession} from '@app/loading/refreshExpiredSession'
import {start} from '@platform/async/start'
import {network} from '@platform/network'
import {readMissed} from '@platform/reads'

/** In milliseconds, as a rule. */
export const STREAMS_OPEN_WITHIN = 3000

let waiting: ReturnType<typeof setTimeout> | undefined

/** Anything may have begun, changed or ended unheard. */
export async function catchUp(): Promise<void> {
  clearTimeout(waiting)
  await refreshExpiredSession()
  await readMissed('golf')
}

/**
 * On return. The live events are followed again within moments, which calls for the same; what is
 * read before may be out of date at once. So this is only for when they can't be followed.
 */
export function catchUpSoon(): void {
  clearTimeout(waiting)
  waiting = setTimeout(() => start(read), STREAMS_OPEN_WITHIN)

  async function read() {
    // They are followed as soon as the connection is back.
    const {isConnected} = await network.fetch()
    if (isConnected !== false) await catchUp()
  }
}
