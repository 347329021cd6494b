import {useSSE} from '@app/bets/wagers/useSSE'
import {readEntryCounts, tellEntryCounts} from '@app/store/thunks/entries'
import {start} from '@platform/async/start'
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
      const count = counts?.[groupId]
      if (count !== undefined) setTold({groupId, count})
    },
    [groupId],
  )
  const {again} = useRead({
    key: groupId ? ['golf', 'entry count', contestId, groupId] : undefined,
    ask: () => readEntryCounts({contestId, groupIds: [groupId]}),
    take: hear,
  })
  useSSE({
    eventName: ServerSideEvents.ENTRIES_COUNT_UPDATED,
    callback: useCallback(
      (body: unknown) => {
        const event = body as RealtimeEventPayload | null
        // The stream was broken.
        if (!event) start(again())
        if (event?.contestId !== contestId) return
        tellEntryCounts(event.entriesCountByGroup)
        hear(event.entriesCountByGroup)
      },
      [contestId, hear, again],
    ),
  })
  return told.groupId === groupId ? told.count : undefined
}
