import {
  defaultFinalEntryStatuses,
  liveEntryStatuses,
} from '@dfs/entries/entryLists'
import {pickedQuestions} from '@dfs/entries/pickedQuestions'
import {readEntry} from '@dfs/entries/readEntries'
import {EntryStatus} from '@dfs/enums/entries'
import {getUserId} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectEntries} from '@dfs/store/selectors'
import {triggerRefreshHistory} from '@dfs/store/slices/ui'
import {readBalance} from '@dfs/wallet/readBalance'
import {forEachAtMost} from '@platform/async/forEachAtMost'
import {start} from '@platform/async/start'
import {readSoon} from '@platform/reads/readNow'
import {wasRefused} from '@platform/reads/refusal'
import {useCatchUp} from '../signals/useCatchUp'
import {useSSEListener} from '../signals/useSSEListener'

const {active, open} = EntryStatus
const AT_A_TIME = 4

const ownEntries = (statuses: readonly EntryStatus[] = liveEntryStatuses) =>
  selectEntries({statuses: [...statuses], userId: getUserId() ?? ''})(
    store.getState(),
  )

const entriesWith = (questionId: string, status: EntryStatus) =>
  ownEntries([status]).filter(entry =>
    pickedQuestions(entry).includes(questionId),
  )

const changed = new Set<string>()

/** One that has ended belongs to the history, and its prize to the wallet. */
async function readChanged(): Promise<void> {
  const due = ownEntries().filter(({_id}) => changed.has(_id))
  changed.clear()
  const results = await forEachAtMost(AT_A_TIME, due, async entry => {
    const {_id, contestId = ''} = entry
    try {
      return await readEntry({entryId: _id, contestId})
    } catch (failure) {
      if (!wasRefused(failure)) changed.add(_id)
      throw failure
    }
  })
  const hasEnded = results.some(
    result =>
      result.status === 'fulfilled' &&
      defaultFinalEntryStatuses.includes(result.value?.status as EntryStatus),
  )
  if (hasEnded) {
    store.dispatch(triggerRefreshHistory())
    start(readBalance())
  }
  if (changed.size > 0) throw new Error('Some entries got no answer')
}

/** A game changes many questions at once. However many of them an entry holds, it is read once. */
async function reload(entries: readonly FantasyEntry[]): Promise<void> {
  for (const {_id} of entries) changed.add(_id)
  if (entries.length === 0) return
  await readSoon({key: ['changed entries'], ask: readChanged})
}

/** Keeps the player's running entries as the server has them. */
export function useRealtimeEntries(): void {
  useSSEListener(
    'entriesStatusesUpdated',
    ({questionId, potentialNewEntryStatuses}) => {
      if (!questionId) return
      const mayStart = potentialNewEntryStatuses?.includes(active)
      return reload(entriesWith(questionId, mayStart ? open : active))
    },
  )
  useSSEListener('contestStatusUpdated', ({contestId}) => {
    if (!contestId) return
    return reload(ownEntries().filter(entry => entry.contestId === contestId))
  })
  useSSEListener('leaderboardCreatedEvent', ({changedQuestionIds = []}) =>
    reload(changedQuestionIds.flatMap(id => entriesWith(id, active))),
  )
  useCatchUp(() => reload(ownEntries()))
}
