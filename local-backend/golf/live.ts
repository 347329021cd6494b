/*
 * Publishes golf events to the backend's streams. The contest or group id goes out both in the
 * data and as the interest; a contest's event is published a second time, without an interest, as
 * an update.
 */
import type {Backend} from '../Backend'
import {entriesCountByGroup} from './wagers/entries'

/** To who follows the contest, and to the golf game's own stream. */
export function tellContest(
  backend: Backend,
  event: string,
  contestId: string,
  more: Record<string, unknown> = {},
): void {
  const data = {contestId, ...more}
  backend.streams.publish({
    kind: 'contest',
    event,
    data,
    interest: contestId,
  })
  backend.streams.publish({kind: 'updates', event, data})
}

export function tellGroup(
  backend: Backend,
  event: string,
  groupId: string,
  more: Record<string, unknown> = {},
): void {
  const data = {groupId, ...more}
  backend.streams.publish({kind: 'group', event, data, interest: groupId})
}

/**
 * Counts at the moment of the call, so entries must be changed first.
 */
export const tellEntriesCount = (backend: Backend, contestId: string) =>
  tellContest(backend, 'entriesCountUpdated', contestId, {
    entriesCountByGroup: entriesCountByGroup(backend.world.golf, contestId),
  })
