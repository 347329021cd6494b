/*
 * Stops and restarts the event streams and the analytics heartbeat as a pair.
 */
import type {GolfThunk} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {managers} from '@services/registry/managers'
import {eventSubscriptionManager} from '@services/sse/streams'

/** Nobody looks at the app. */
export function pauseLiveUpdates(): void {
  eventSubscriptionManager.pauseUpdates()
  managers.get('analyticsManager').clearHeartbeat()
}

/**
 * A thunk, unlike the pause, because the heartbeat needs the user id that the store holds at that
 * moment.
 */
export const resumeLiveUpdates = (): GolfThunk => async (_, getState) => {
  eventSubscriptionManager.resumeUpdates()
  managers
    .get('analyticsManager')
    .setHeartbeat({userId: selectUserId(getState())})
}
