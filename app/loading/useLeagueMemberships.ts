/*
 * Reads the player's memberships, and again under another key when the repeat check changes,
 * though the request itself doesn't use that value.
 */
import {useLeagueRepeatCheck} from '@app/config/useLeagueRepeatCheck'
import {useRead} from '@platform/reads/useRead'
import {load} from './load'
import {fetchMyMemberships} from './myLeagues'

export function useLeagueMemberships({
  userId,
}: {
  userId: string | null | undefined
}): void {
  const canRepeat = useLeagueRepeatCheck()
  useRead(
    load('my memberships', [userId, canRepeat], () =>
      fetchMyMemberships(userId ?? ''),
    ),
  )
}
