import {useRedux, useReduxWith} from '@app/store'
import {selectEntriesByUserId, selectUserId} from '@app/store/selectors'
import {eventLogger} from '@platform/eventLogger'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Wager} from '@services/shared/records'
import {useEffect, useMemo} from 'react'

const NO_WAGERS: Wager[] = []

/** The player's own wagers that no scoring has seen yet; each new one brings them anew. */
export function useGetWagersSincePass({
  contestId,
  groupId,
  pass = 'none',
  enabled,
}: {
  contestId: string
  groupId: string
  pass?: string | number
  enabled: boolean
}) {
  const userId = useRedux(selectUserId) ?? ''
  const ownEntries = useReduxWith(selectEntriesByUserId, userId)
  const isAsked = enabled && !!contestId && !!groupId
  const isNamed = isAsked && !!userId

  useEffect(() => {
    if (!isAsked || userId) return
    const message =
      'useGetWagersSincePass has empty userId. Intercepting before it gets to the web service.'
    const params = {contestId, groupId, pass, userId}
    eventLogger.error({message, params})
  }, [isAsked, contestId, groupId, pass, userId])

  const {answer, ...read} = useRead({
    key: isNamed ? ['golf', 'newest wagers', contestId, groupId] : undefined,
    ask: () =>
      answered(
        managers
          .get('wagerManager')
          .getWagersSincePass({contestId, groupId, pass, userId}),
      ),
    // A wager changes the player's entry.
    refresh: useMemo(() => [pass, ownEntries], [pass, ownEntries]),
  })
  return {...read, wagers: answer?.wagers ?? NO_WAGERS}
}
