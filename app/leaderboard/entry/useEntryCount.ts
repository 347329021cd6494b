/*
 * Keeps one group's player count from two sources, a read and a live event. Both end in hear, so
 * whichever arrives last is the one returned, and the stream's opening asks for a read as well.
 */
import {useSSE} from '@app/bets/wagers/useSSE'
import {readEntryCounts, tellEntryCounts} from '@app/store/thunks/entries'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import {useRead} from '@platform/reads/useRead'
import {ServerSideEvents} from '@services/shared/enums'
import {useCallback, useState} from 'react'

/** How many play in a group, kept up to date; nothing until the server has told. */
export function useEntryCount({
  groupId,
  contestId,
}: {
  groupId: string
  contestId: string
}): number | undefined {
  const [told, setTold] = useState<{groupId?: string; count?: number}>({})
  const hear = useCallback(
    (counts: Record<string, number> | undefined) => {
      // Counts that don't mention this group leave the earlier one standing, while a count of 0 is
      // taken.
      const count = counts?.[groupId]
      if (count !== undefined) setTold({groupId, count})
    },
    [groupId],
  )
  const {readSoon} = useRead({
    key: groupId ? ['golf', 'entry count', contestId, groupId] : undefined,
    ask: () => readEntryCounts({contestId, groupIds: [groupId]}),
    take: hear,
  })
  useSSE({
    eventName: ServerSideEvents.ENTRIES_COUNT_UPDATED,
    callback: useCallback(
      (body: unknown) => {
        const event = body as RealtimeEventPayload | null
        if (event?.contestId !== contestId) return
        tellEntryCounts(event.entriesCountByGroup)
        hear(event.entriesCountByGroup)
      },
      [contestId, hear],
    ),
    onOpened: readSoon,
  })
  // The count is stored with its group, so after a change of groupId the old number isn't passed
  // off as the new group's.
  return told.groupId === groupId ? told.count : undefined
}
