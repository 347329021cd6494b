import {refreshExpiredSession} from '@app/loading/refreshExpiredSession'
import type {GolfThunk} from '@app/store'
import {countCatchUp} from '@app/store/slices/ui'
import {start} from '@platform/async/start'
import {network} from '@platform/network'
import {readSoon} from '@platform/reads/readNow'

/** In milliseconds. */
const STREAMS_OPEN_WITHIN = 3000

let waiting: ReturnType<typeof setTimeout> | undefined

/** All that the launch loads is loaded again: anything may have begun, changed or ended unheard. */
export const catchUp = (): GolfThunk => async dispatch => {
  await readSoon({
    key: ['golf', 'everything'],
    ask: async () => {
      await refreshExpiredSession()
      clearTimeout(waiting)
      dispatch(countCatchUp())
    },
  })
}

/**
 * On return. The live events are followed again within moments, which calls for the same; what is
 * loaded before may be out of date at once. So this is only for when they can't be followed.
 */
export const catchUpSoon = (): GolfThunk => async dispatch => {
  clearTimeout(waiting)
  waiting = setTimeout(() => start(load), STREAMS_OPEN_WITHIN)

  async function load() {
    // They are followed as soon as the connection is back.
    const {isConnected} = await network.fetch()
    if (isConnected !== false) await dispatch(catchUp())
  }
}
