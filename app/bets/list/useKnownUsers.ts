import {eventLogger} from '@platform/eventLogger'
import {useEffect, useMemo} from 'react'

/** A league may have members whose user nobody knows; they are reported and left out. */
export function useKnownUsers(
  userIds: readonly string[],
  /** For the report. */
  context: {
    contestId: string
    groupId: string
    page: number
    count: number
    getAllWagersForGroup: boolean
  },
): string[] {
  const known = useMemo(() => userIds.filter(Boolean), [userIds])
  const isIncomplete = known.length < userIds.length
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => {
    if (!isIncomplete) return
    eventLogger.error({
      message:
        'useGetUsersWagers has empty userId Array. Intercepting before it gets to the web service.',
      params: {userIds, ...context},
    })
  }, [isIncomplete])
  return known
}
