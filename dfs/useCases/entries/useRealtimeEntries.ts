import {
  defaultFinalEntryStatuses,
  liveEntryStatuses,
} from '@dfs/entries/entryLists'
import {pickedQuestions} from '@dfs/entries/pickedQuestions'
import {EntryStatus} from '@dfs/enums/entries'
import {getUserId} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectEntries} from '@dfs/store/selectors'
import {triggerRefreshHistory} from '@dfs/store/slices/ui'
import {forEachAtMost} from '@platform/async/forEachAtMost'
import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {useState} from 'react'
import {useCatchUp} from '../signals/useCatchUp'
import {useSSEListener} from '../signals/useSSEListener'
import {useFetchWalletBalance} from '../wallet/useFetchWalletBalance'
import {useFetchEntries} from './useFetchEntries'

const {active, open} = EntryStatus
const AT_A_TIME = 4
const GATHER_MS = 500

const ownEntries = (statuses: readonly EntryStatus[]) =>
  selectEntries({statuses: [...statuses], userId: getUserId() ?? ''})(
    store.getState(),
  )

const entriesWith = (questionId: string, status: EntryStatus) =>
  ownEntries([status]).filter(entry =>
    pickedQuestions(entry).includes(questionId),
  )

/** Keeps the player's running entries as the server has them. */
export function useRealtimeEntries(): void {
  const {fetchEntry} = useFetchEntries()
  const {fetchWalletBalance} = useFetchWalletBalance()
  const [changed] = useState(() => new Set<string>())

  /** One that has ended belongs to the history, and its prize to the wallet. */
  const reload = async (entries: readonly FantasyEntry[]) => {
    const results = await forEachAtMost(
      AT_A_TIME,
      entries,
      ({_id, contestId = ''}) => fetchEntry({entryId: _id, contestId}),
    )
    const hasEnded = results.some(
      result =>
        result.status === 'fulfilled' &&
        'status' in result.value &&
        !!result.value.status &&
        defaultFinalEntryStatuses.includes(result.value.status),
    )
    if (!hasEnded) return
    store.dispatch(triggerRefreshHistory())
    start(fetchWalletBalance())
  }

  /** A game changes many questions at once. However many of them an entry holds, it is read once. */
  const reloadSoon = async (entries: readonly FantasyEntry[]) => {
    const isGathering = changed.size > 0
    for (const {_id} of entries) changed.add(_id)
    if (isGathering || changed.size === 0) return
    await sleep(GATHER_MS)
    const own = ownEntries(liveEntryStatuses)
    const due = own.filter(({_id}) => changed.has(_id))
    changed.clear()
    await reload(due)
  }

  useSSEListener(
    'entriesStatusesUpdated',
    ({questionId, potentialNewEntryStatuses}) => {
      if (!questionId) return
      const mayStart = potentialNewEntryStatuses?.includes(active)
      return reloadSoon(entriesWith(questionId, mayStart ? open : active))
    },
  )
  useSSEListener('contestStatusUpdated', ({contestId}) => {
    if (!contestId) return
    const own = ownEntries(liveEntryStatuses)
    return reloadSoon(own.filter(entry => entry.contestId === contestId))
  })
  useSSEListener('leaderboardCreatedEvent', ({changedQuestionIds = []}) =>
    reloadSoon(changedQuestionIds.flatMap(id => entriesWith(id, active))),
  )
  useCatchUp(() => reload(ownEntries(liveEntryStatuses)))
}
