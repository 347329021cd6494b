import {useRedux, useReduxWith} from '@app/store'
import {selectEntriesByUserId, selectUserId} from '@app/store/selectors'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {managers} from '@services/registry/managers'
import type {Wager} from '@services/shared/records'
import {useCallback, useEffect, useState} from 'react'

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
  const latest = useLatest()
  const userId = useRedux(selectUserId) ?? ''
  const ownEntries = useReduxWith(selectEntriesByUserId, userId)
  const [wagers, setWagers] = useState(NO_WAGERS)
  const [state, setState] = useState<'loading' | 'done' | 'failed'>('loading')
  const isAsked = enabled && !!contestId && !!groupId

  const load = useCallback(async () => {
    if (!isAsked) return
    const asked = {contestId, groupId, pass, userId}
    if (!userId) {
      const message =
        'useGetWagersSincePass has empty userId. Intercepting before it gets to the web service.'
      eventLogger.error({message, params: asked})
      setState('done')
      return
    }
    try {
      const answer = await latest(() =>
        managers.get('wagerManager').getWagersSincePass(asked),
      )
      if (!answer) return
      if (!answer.error) setWagers(answer.wagers ?? NO_WAGERS)
      setState(answer.error ? 'failed' : 'done')
    } catch {
      setState('failed')
    }
  }, [latest, contestId, groupId, pass, userId, isAsked])

  // biome-ignore lint/correctness/useExhaustiveDependencies: a wager changes the player's entry
  useEffect(() => start(load), [load, ownEntries])

  return {
    wagers: enabled ? wagers : NO_WAGERS,
    isLoading: isAsked && state === 'loading',
    hasFailed: isAsked && state === 'failed',
    reload: () => {
      setState('loading')
      start(load)
    },
  }
}
