import {clock} from '@platform/clock'
import {session} from '@platform/session'
import {storage} from '@platform/storage'
import {windows} from '@platform/windows'
import {createLedger} from './createLedger'

export type {UnderWay} from './createLedger'

/** What the player has sent and nobody knows the end of. */
export const ledger = createLedger({
  place: storage,
  windows,
  player: () => session.now()?.userId,
  now: clock.now,
})
