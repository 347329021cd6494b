/*
 * Pairs the names of group callbacks with their handlers and wraps each event in a thunk that runs
 * the right one. The thunk gathers the user, group ids and config from the store and configNow, so
 * the handlers needn't read the state themselves.
 */
import {configNow} from '@app/config/configNow'
import {selectAllGroupIds} from '@app/loading/playersGroups'
import type {GolfThunk} from '@app/store'
import {
  selectPopulatedLeaderboardGroupIds,
  selectUserId,
} from '@app/store/selectors'
import type {
  GroupCallbacks,
  GroupEventPayload,
} from '@platform/liveEvents/events'
import {
  groupCreatedSSE,
  groupStatusUpdatedSSE,
  groupUpdatedSSE,
  membershipCreatedSSE,
  membershipDeletedSSE,
  membershipUpdatedSSE,
  processContestClosedSSE,
} from './groupHandlers'

type GroupCallback = keyof GroupCallbacks

/**
 * satisfies checks the names against GroupCallbacks but keeps the exact keys, from which
 * HandledGroupEvent and the list below are derived. A handler added here joins both.
 */
const handlers = {
  onGroupCreated: groupCreatedSSE,
  onGroupUpdated: groupUpdatedSSE,
  onGroupStatusUpdated: groupStatusUpdatedSSE,
  onMembershipCreated: membershipCreatedSSE,
  onMembershipUpdated: membershipUpdatedSSE,
  onMembershipDeleted: membershipDeletedSSE,
  onProcessContestClosed: processContestClosedSSE,
} as const satisfies Partial<Record<GroupCallback, unknown>>

export type HandledGroupEvent = keyof typeof handlers
export const handledGroupEvents = Object.keys(handlers) as HandledGroupEvent[]

/** Each handler takes what it needs of the player's groups as they are now. */
export const groupEvent =
  (kind: HandledGroupEvent, event: GroupEventPayload): GolfThunk =>
  async (dispatch, getState) => {
    // Read once, before the handler starts: a handler that waits for a request goes on with the
    // ids of this moment.
    const state = getState()
    await handlers[kind]({
      dispatch,
      data: {...event, groupId: event.groupId ?? ''},
      currentUserId: selectUserId(state),
      leaderboardGroupIds: selectPopulatedLeaderboardGroupIds(state),
      allGroupIds: selectAllGroupIds(state),
      config: configNow() ?? {},
    })
  }
