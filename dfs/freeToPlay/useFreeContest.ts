import {handleNetworkError} from '@dfs/errors/failures'
import {titleOverride} from '@dfs/navigation/titles'
import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {store, useSelected} from '@dfs/store'
import type {FantasyContest} from '@dfs/store/records'
import {selectContestEntry} from '@dfs/store/selectors'
import {setContest} from '@dfs/store/slices/contests'
import {setEntry} from '@dfs/store/slices/entries'
import {useClientBackendService} from '@dfs/useCases/useService'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {useEffect, useEffectEvent, useState} from 'react'

export type FreeContestProps = {
  contestId: string
  /** What the top bar says already. */
  title?: string
}

/** A free contest together with the one entry that the player may have in it. */
export function useFreeContest<Contest extends FantasyContest>({
  contestId,
  title,
  fetchContest,
  onLoaded,
}: FreeContestProps & {
  fetchContest: () => Promise<{contest?: Contest | null}>
  onLoaded?: (contest: Contest) => void
}) {
  const clientBackendService = useClientBackendService()
  const latest = useLatest()
  const {mergeOptions} = useNavigation()
  const entry = useSelected(selectContestEntry, {contestId})
  const [contest, keepContest] = useState<Contest>()
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>('loading')

  /** Free entries aren't loaded at the start, and a second one would be refused. */
  const findEntry = async () => {
    if (selectContestEntry({contestId})(store.getState())) return
    const isSamePlayer = rememberPlayer()
    const {entries} = await clientBackendService.getFTPEntryHistoryRest({
      userId: getUserId() ?? '',
    })
    const own = entries.find(found => found.contestId === contestId)
    if (own && isSamePlayer()) store.dispatch(setEntry({entry: own}))
  }

  const load = async () => {
    setState('loading')
    const answer = await latest(async () => {
      try {
        const [found] = await Promise.all([fetchContest(), findEntry()])
        return found
      } catch (failure) {
        handleNetworkError(failure)
        return {contest: undefined}
      }
    })
    if (!answer) return
    if (answer.contest) {
      keepContest(answer.contest)
      store.dispatch(setContest({contest: answer.contest}))
      onLoaded?.(answer.contest)
    }
    setState(answer.contest ? 'ready' : 'failed')
  }
  const loadAtFirst = useEffectEvent(load)
  useEffect(() => start(loadAtFirst()), [])

  const ownTitle = title ? undefined : contest?.title
  useEffect(() => {
    const options = titleOverride(ownTitle)
    if (options) start(mergeOptions(options))
  }, [mergeOptions, ownTitle])

  return {
    contest: state === 'ready' ? contest : undefined,
    entry,
    hasFailed: state === 'failed',
    reload: () => start(load()),
    findEntry,
  }
}
