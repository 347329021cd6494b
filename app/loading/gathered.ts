import type {GolfThunk} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {jitter, sleep} from '@platform/async/timing'
import {refreshExpiredSession} from './refreshExpiredSession'
import {untilRead} from './untilRead'

const GATHER_MS = 500
/** So that not every phone asks the back-end at the same moment. */
const SPREAD_MS = 500

/** Before a request that a live event makes every phone send. */
export const spread = () => jitter(SPREAD_MS)

/**
 * For loads that live events ask for again and again: what comes within about a
 * second is loaded once, with all that was asked for.
 */
export function gathered<Wanted = void>(load: (all: Wanted[]) => GolfThunk) {
  let gathering: {userId: unknown; all: Wanted[]} | undefined

  return (wanted: Wanted): GolfThunk =>
    async (dispatch, getState) => {
      const userId = selectUserId(getState())
      if (gathering?.userId === userId) {
        gathering?.all.push(wanted)
        return
      }
      const own = {userId, all: [wanted]}
      gathering = own
      await sleep(GATHER_MS)
      await spread()
      if (gathering === own) gathering = undefined
      // Another player's by now; at a launch the player is only being read.
      if (userId && selectUserId(getState()) !== userId) return
      await refreshExpiredSession()
      await untilRead(() => dispatch(load(own.all)))
    }
}
