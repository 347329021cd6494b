import {wagerIdsIn} from '@app/play/questions/findWager'
import {useRedux, useReduxWith} from '@app/store'
import {selectEntriesByUserId} from '@app/store/selectors'
import {eventLogger} from '@platform/eventLogger'
import {useRead} from '@platform/reads/useRead'
import {useSession} from '@platform/session/useSession'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Wager} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import {useEffect, useState} from 'react'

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
  const userId = useSession()?.userId ?? ''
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

  const pickCount = wagerIdsIn(ownEntries).length
  const isPlacing = !isEmpty(useRedux(({ui}) => ui.underWay))
  const {answer, ...read} = useRead({
    key: isNamed
      ? ['golf', 'newest wagers', contestId, groupId, pass]
      : undefined,
    ask: async () => {
      const {wagers = NO_WAGERS} = await answered(
        managers
          .get('wagerManager')
          .getWagersSincePass({contestId, groupId, pass, userId}),
      )
      return {wagers, pickCount}
    },
    // A wager changes the player's entry.
    refresh: ownEntries,
  })
  // Those since the scoring before stay until the next ones are there.
  const [newest, setNewest] = useState(answer)
  if (answer && answer !== newest) setNewest(answer)

  return {
    ...read,
    /** An earlier answer can't know that there is none: the player has picked since. */
    isLoading:
      isNamed &&
      !read.hasFailed &&
      (isPlacing || newest?.pickCount !== pickCount),
    wagers: newest?.wagers ?? NO_WAGERS,
  }
}
