import {useLeagueRepeatCheck} from '@app/config/useLeagueRepeatCheck'
import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {fetchAllUsersMemberships} from '@app/store/thunks/memberships'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'

const {Active, Registration, SeasonCompleted} = res.Groups.Status

export function useLeagueMemberships({
  userId,
}: {
  userId: string | null | undefined
}): void {
  const dispatch = useGolfDispatch()
  // A finished league counts as long as it can go on for another season.
  const canRepeat = useLeagueRepeatCheck()

  useEffect(() => {
    if (!userId) return
    const groupStatuses = [
      Active,
      Registration,
      ...(canRepeat ? [SeasonCompleted] : []),
    ]
    return keepAsking(() =>
      dispatch(fetchAllUsersMemberships({userId, groupStatuses})),
    )
  }, [dispatch, userId, canRepeat])
}
