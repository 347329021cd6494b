import type {GolfThunk} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {queryClient} from '@services/cache/queryClient'
import {managers} from '@services/registry/managers'
import {eventSubscriptionManager} from '@services/sse/streams'
import {reloadContests} from './reloadContests'

/** Nobody looks at the app. */
export function pauseLiveUpdates(): void {
  eventSubscriptionManager.pauseUpdates()
  managers.get('analyticsManager').clearHeartbeat()
  start(queryClient.cancelQueries())
}

/** Goes on, and catches up with what was missed. */
export const resumeLiveUpdates =
  (): GolfThunk => async (dispatch, getState) => {
    eventSubscriptionManager.resumeUpdates()
    managers
      .get('analyticsManager')
      .setHeartbeat({userId: selectUserId(getState())})
    await dispatch(reloadContests())
  }
