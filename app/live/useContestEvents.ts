/*
 * Turns live contest events into store changes and card reads. The local wrapper `on` fits a thunk
 * creator to a callback: it calls the creator with the event, dispatches the thunk and starts it
 * without waiting. `callbacksFor` receives two sets of callbacks, a short one for the trifecta ids
 * and a fuller one. The two sets handle a status change alike, but each passes its own cards to be
 * read.
 */
import {royaleCards, trifectaCards} from '@app/loading/cardReloads'
import {questionUpdated} from '@app/loading/questionUpdated'
import {type GolfThunk, useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import type {ContestCallbacks} from '@platform/liveEvents/events'
import {readSoon} from '@platform/reads'
import {callbacksFor} from './contestCallbacks'
import {
  type ContestEvent,
  contestStatusUpdated,
  contestUpdated,
  entriesCountUpdated,
  scoreboardUpdated,
} from './contestEvents'
import {leaderboardCreated} from './leaderboardCreated'

/** What each event of the week's contest changes. Of the trifecta contests only cards tell. */
export function useContestEvents(
  trifectaIds: readonly string[],
): ContestCallbacks {
  const dispatch = useGolfDispatch()
  // An event without a payload becomes an empty object, so a change can read its fields without a
  // check.
  const on =
    (change: (event: ContestEvent) => GolfThunk) => (event?: ContestEvent) =>
      start(dispatch(change(event ?? {})))

  return callbacksFor(
    trifectaIds,
    {
      onContestStatusUpdated: on(event =>
        contestStatusUpdated(event, trifectaCards),
      ),
      // Needs no dispatch: the subject's own `ask` dispatches to the store.
      onContestUpdated: () => start(readSoon(trifectaCards())),
    },
    {
      onContestStatusUpdated: on(event =>
        contestStatusUpdated(event, royaleCards),
      ),
      onContestUpdated: on(contestUpdated),
      onEntriesCountUpdated: on(entriesCountUpdated),
      onLeaderboardCreated: on(leaderboardCreated),
      onQuestionUpdated: on(questionUpdated),
      onScoreboardUpdated: on(scoreboardUpdated),
    },
  )
}
