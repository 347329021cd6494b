import {useLeagueRepeatCheck} from '@app/config/useLeagueRepeatCheck'
import {useGolfDispatch} from '@app/store'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'
import {fetchMyMemberships} from './myLeagues'

export function useLeagueMemberships({
  userId,
}: {
  userId: string | null | undefined
}): void {
  const dispatch = useGolfDispatch()
  const canRepeat = useLeagueRepeatCheck()

  // biome-ignore lint/correctness/useExhaustiveDependencies: it decides what is asked for
  useEffect(() => {
    if (userId) return keepAsking(() => dispatch(fetchMyMemberships(userId)))
  }, [dispatch, userId, canRepeat])
}
