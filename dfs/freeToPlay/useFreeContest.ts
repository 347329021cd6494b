import {titleOverride} from '@dfs/navigation/titles'
import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {store, useSelected} from '@dfs/store'
import type {FantasyContest} from '@dfs/store/records'
import {selectContestEntry} from '@dfs/store/selectors'
import {setContest} from '@dfs/store/slices/contests'
import {setEntry} from '@dfs/store/slices/entries'
import {useClientBackendService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'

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
}: FreeContestProps & {
  fetchContest: () => Promise<{contest?: Contest; error: Error | null}>
}) {
  const clientBackendService = useClientBackendService()
  const {mergeOptions} = useNavigation()
  const entry = useSelected(selectContestEntry, {contestId})

  /** It may have been made or changed elsewhere, or by a press that got no answer. */
  const readEntry = async () => {
    const isSamePlayer = rememberPlayer()
    const {entries} = await clientBackendService.getFTPEntryHistoryRest({
      userId: getUserId() ?? '',
    })
    const own = entries.find(found => found.contestId === contestId)
    if (own && isSamePlayer()) store.dispatch(setEntry({entry: own}))
  }

  const {answer, hasFailed, again} = useRead({
    key: ['free contest', contestId],
    ask: async () => {
      const [{contest, error}] = await Promise.all([
        fetchContest(),
        readEntry(),
      ])
      if (!contest) throw error ?? new Error('No such free contest')
      return contest
    },
    take: contest => store.dispatch(setContest({contest})),
  })

  const ownTitle = title ? undefined : answer?.title
  useEffect(() => {
    const options = titleOverride(ownTitle)
    if (options) start(mergeOptions(options))
  }, [mergeOptions, ownTitle])

  return {
    contest: answer,
    entry,
    hasFailed: hasFailed && !answer,
    reload: again,
    readEntry,
  }
}
