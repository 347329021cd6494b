import {useSSE} from '@app/bets/wagers/useSSE'
import {keepAsking} from '@platform/async/untilAnswered'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {ServerSideEvents} from '@services/shared/enums'
import {useCallback, useEffect, useState} from 'react'

/** How many play in a group, kept up to date; nothing until the server has told. */
export function useEntryCount({
  groupId,
  contestId,
}: {
  groupId: string
  contestId: string
}): number | undefined {
  const key = `${contestId}/${groupId}`
  const [told, setTold] = useState<{key?: string; count?: number}>({})
  const hear = useCallback(
    (counts: Record<string, number> | undefined) => {
      const count = counts?.[groupId]
      if (count !== undefined) setTold({key, count})
    },
    [key, groupId],
  )

  useSSE({
    eventName: ServerSideEvents.ENTRIES_COUNT_UPDATED,
    callback: useCallback(
      (body: unknown) => {
        const event = body as RealtimeEventPayload | null
        if (event?.contestId === contestId) hear(event.entriesCountByGroup)
      },
      [contestId, hear],
    ),
  })

  useEffect(() => {
    if (!groupId) return
    return keepAsking(async () => {
      const answer = await answered(
        managers
          .get('contestManager')
          .getEntriesCountsForGroups({contestId, groupIds: [groupId]}),
      )
      hear(answer.entriesCountByGroup)
    })
  }, [contestId, groupId, hear])

  return told.key === key ? told.count : undefined
}
