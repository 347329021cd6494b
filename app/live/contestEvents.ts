/*
 * Turns the live events of contests into thunks that tell contestNews, update the store or read
 * again from the server. What an event carries itself, such as a scoreboard pass, is stored
 * directly; a change that reaches further is read through readSoon. An event without the ids or
 * values a step needs skips that step.
 */
import {res} from '@app/constants/res'
import {load} from '@app/loading/load'
import type {GolfThunk} from '@app/store'
import {GetContestForContestSSE} from '@app/store/documents/contests'
import {contestNews} from '@app/store/news'
import {selectCurrentContestId} from '@app/store/selectors'
import {
  updateContestStatus,
  updateScoreboardPass,
} from '@app/store/slices/contests'
import {updateEntryCounts} from '@app/store/slices/counts'
import {fetchContest} from '@app/store/thunks/contests'
import {tellEntryCounts} from '@app/store/thunks/entries'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import {readSoon} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'
import type {GolfContest} from '@services/shared/records'
import {selectRoyaleCardGroupIds} from './groupInterests'

export type ContestEvent = RealtimeEventPayload

const {Active, Closed} = res.Status

/** With its questions' ids. */
export const wholeContest = (contestId: string) =>
  load('contest', [contestId], () => fetchContest(contestId))

/**
 * Unlike wholeContest, this names its own query, and it loads under a name of its own, so the two
 * reads are told apart.
 */
const contestContents = (contestId: string) =>
  load('contest contents', [contestId], () =>
    fetchContest(contestId, {
      query: GetContestForContestSSE,
      operationName: 'GetContestForContestSSE',
    }),
  )

/** A contest that starts or closes changes in more than its status. */
export const changesOnlyStatus = ({
  contestId,
  newStatus,
}: ContestEvent): boolean =>
  !!contestId && !!newStatus && newStatus !== Active && newStatus !== Closed

/**
 * A newStatus of Closed has the whole contest read again, while one that is neither Active nor
 * Closed is only written to the store. The cards come as a function, so their subject is made
 * after that step, not when the event arrives.
 */
export const contestStatusUpdated =
  (event: ContestEvent, cards: () => Subject<unknown>): GolfThunk =>
  async dispatch => {
    const {contestId, newStatus} = event
    if (contestId && newStatus) {
      const status = newStatus as GolfContest['status']
      contestNews.tell(contestId, {status})
    }
    if (changesOnlyStatus(event)) {
      dispatch(updateContestStatus({contestId, newStatus}))
    } else if (contestId) {
      // An event that has an id but no status ends up here as well.
      await readSoon(wholeContest(contestId))
    }
    // Read for every status event, even one without a contest id.
    await readSoon(cards())
  }

export const contestUpdated =
  ({contestId}: ContestEvent): GolfThunk =>
  async () => {
    if (contestId) await readSoon(contestContents(contestId))
  }

export const scoreboardUpdated =
  ({contestId, pass}: ContestEvent): GolfThunk =>
  async dispatch => {
    if (!contestId || !pass) return
    contestNews.tell(contestId, {lastScoreboardPass: pass})
    dispatch(updateScoreboardPass({contestId, pass}))
  }

export const entriesCountUpdated =
  (data: ContestEvent): GolfThunk =>
  async (dispatch, getState) => {
    const state = getState()
    // Counts of any other contest are dropped before they are told or stored.
    if (data.contestId !== selectCurrentContestId(state)) return
    const royaleIds = selectRoyaleCardGroupIds(state)
    tellEntryCounts(data.entriesCountByGroup)
    dispatch(updateEntryCounts({royaleIds, data}))
  }
