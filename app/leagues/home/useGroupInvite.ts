import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {fetchGroupInvites} from '@app/store/thunks/leagues'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {useEffect, useState} from 'react'

/** The league does without its invite, so it isn't waited for any longer. */
const LONGEST_WAIT_MS = 5000

/** Loads what the members of a league pass on to their friends. */
export function useGroupInvite({groupId}: {groupId: string | undefined}) {
  const dispatch = useGolfDispatch()
  const [doneFor, setDoneFor] = useState<string>()

  useEffect(() => {
    if (!groupId) return
    let isCurrent = true
    const groupType = res.Groups.Invite.Public
    const loading = dispatch(fetchGroupInvites({groupId, groupType}))
    start(
      inTime(loading, LONGEST_WAIT_MS, undefined).finally(() => {
        if (isCurrent) setDoneFor(groupId)
      }),
    )
    return () => {
      isCurrent = false
    }
  }, [dispatch, groupId])

  return {isLoading: !!groupId && doneFor !== groupId}
}
