import {useConfig} from '@app/config/useConfig'
import {useGolfDispatch} from '@app/store'
import {fetchStandingGroupMemberships} from '@app/store/thunks/memberships'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect, useState} from 'react'

/** Reads who is in the league: friends may have joined since the start. */
export function useMembersLoad(groupId: string) {
  const dispatch = useGolfDispatch()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const [doneFor, setDoneFor] = useState<string>()

  useEffect(() => {
    let isCurrent = true
    const end = keepAsking(async () => {
      try {
        await dispatch(fetchStandingGroupMemberships({graphQlUrl, groupId}))
      } finally {
        // After a failure too: what is stored is shown meanwhile.
        if (isCurrent) setDoneFor(groupId)
      }
    })
    return () => {
      isCurrent = false
      end()
    }
  }, [dispatch, graphQlUrl, groupId])

  return {isLoading: doneFor !== groupId}
}
