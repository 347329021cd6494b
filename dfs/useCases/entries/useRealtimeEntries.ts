/*
 * Listens for three server events and passes the running entries that each one concerns to
 * readAgain. The events name questions or a contest rather than entries, so the matches are looked
 * up first.
 */
import {pickedQuestions} from '@dfs/entries/pickedQuestions'
import {readAgain, runningEntries} from '@dfs/entries/readEntries'
import {EntryStatus} from '@dfs/enums/entries'
import {useSSEListener} from '../signals/useSSEListener'

const {active, open} = EntryStatus

const entriesWith = (questionId: string, status: EntryStatus) =>
  runningEntries([status]).filter(entry =>
    pickedQuestions(entry).includes(questionId),
  )

/** Keeps the player's running entries as the server has them. */
export function useRealtimeEntries(): void {
  useSSEListener(
    'entriesStatusesUpdated',
    ({questionId, potentialNewEntryStatuses}) => {
      if (!questionId) return
      // An entry that may become active is still held as open here, so the open ones are searched;
      // otherwise the active ones.
      const mayStart = potentialNewEntryStatuses?.includes(active)
      return readAgain(entriesWith(questionId, mayStart ? open : active))
    },
  )
  useSSEListener('contestStatusUpdated', ({contestId}) => {
    if (!contestId) return
    return readAgain(
      runningEntries().filter(entry => entry.contestId === contestId),
    )
  })
  useSSEListener('leaderboardCreatedEvent', ({changedQuestionIds = []}) =>
    readAgain(changedQuestionIds.flatMap(id => entriesWith(id, active))),
  )
}
