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
import {useCatchUp} from '../signals/useCatchUp'
import {useSSEListener} from '../signals/useSSEListener'
import {useFetchWalletBalance} from '../wallet/useFetchWalletBalance'
import {useFetchEntries} from './useFetchEntries'

const {active, open} = EntryStatus
const AT_A_TIME = 4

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

  const reload = (entries: readonly FantasyEntry[]) =>
    forEachAtMost(AT_A_TIME, entries, ({_id, contestId = ''}) =>
      fetchEntry({entryId: _id, contestId}),
    )

  /** One that has ended belongs to the history, and its prize to the wallet. */
  const reloadEnding = async (entries: readonly FantasyEntry[]) => {
    const results = await reload(entries)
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

  useSSEListener(
    'entriesStatusesUpdated',
    ({contestId, questionId, potentialNewEntryStatuses}) => {
      if (!contestId || !questionId) return
      const mayStart = potentialNewEntryStatuses?.includes(active)
      return reloadEnding(entriesWith(questionId, mayStart ? open : active))
    },
  )
  useCatchUp(() => reloadEnding(ownEntries(liveEntryStatuses)))

  useSSEListener('contestStatusUpdated', ({contestId}) => {
    if (!contestId) return
    const own = ownEntries(liveEntryStatuses)
    return reload(own.filter(entry => entry.contestId === contestId))
  })

  useSSEListener(
    'leaderboardCreatedEvent',
    async ({contestId, changedQuestionIds = []}) => {
      if (!contestId) return
      const changed = changedQuestionIds.flatMap(id => entriesWith(id, active))
      await Promise.all(
        changed.map(({_id}) => fetchEntry({entryId: _id, contestId})),
      )
    },
  )
}
