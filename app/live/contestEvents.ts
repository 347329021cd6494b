import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import {spread} from '@app/loading/gathered'
import {untilRead} from '@app/loading/untilRead'
import type {GolfThunk} from '@app/store'
import {
  GetContestForContestSSE,
  GetUpdatedContest,
} from '@app/store/documents/contests'
import {newestContests} from '@app/store/newest'
import {selectCurrentContestId} from '@app/store/selectors'
import {
  updateContest,
  updateContestStatus,
  updateScoreboardPass,
} from '@app/store/slices/contests'
import {updateEntryCounts} from '@app/store/slices/counts'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import type {GolfContest} from '@services/shared/records'
import {selectRoyaleCardGroupIds} from './groupInterests'

export type ContestEvent = RealtimeEventPayload

const {Active, Closed} = res.Status

const readAgain =
  (
    contestId: string,
    document: {query: string; operationName: string},
  ): GolfThunk =>
  async dispatch => {
    await spread()
    const contests = await untilRead(() =>
      newestContests.read(async () => {
        const answer = await askGraphQL<{contests: GolfContest[]}>(
          configNow()?.defaults?.urls?.graphql ?? '',
          {...document, variables: {ids: [contestId]}},
        )
        return answer.contests
      }),
    )
    const contest = contests?.[0]
    if (contest) dispatch(updateContest({contest}))
  }

/** With its questions' ids. */
export const readWholeContest = (contestId: string): GolfThunk =>
  readAgain(contestId, {
    query: GetUpdatedContest,
    operationName: 'GetUpdatedContest',
  })

/** A contest that starts or closes changes in more than its status. */
export const changesOnlyStatus = ({
  contestId,
  newStatus,
}: ContestEvent): boolean =>
  !!contestId && !!newStatus && newStatus !== Active && newStatus !== Closed

export const contestStatusUpdated =
  (event: ContestEvent, reloadCards: () => GolfThunk): GolfThunk =>
  async dispatch => {
    const {contestId, newStatus} = event
    if (contestId && newStatus) {
      const status = newStatus as GolfContest['status']
      newestContests.tell(contestId, {status})
    }
    if (changesOnlyStatus(event)) {
      dispatch(updateContestStatus({contestId, newStatus}))
    } else if (contestId) {
      await dispatch(readWholeContest(contestId))
    }
    await dispatch(reloadCards())
  }

export const contestUpdated =
  ({contestId}: ContestEvent): GolfThunk =>
  async dispatch => {
    if (!contestId) return
    await dispatch(
      readAgain(contestId, {
        query: GetContestForContestSSE,
        operationName: 'GetContestForContestSSE',
      }),
    )
  }

export const scoreboardUpdated =
  ({contestId, pass}: ContestEvent): GolfThunk =>
  async dispatch => {
    if (!contestId || !pass) return
    newestContests.tell(contestId, {lastScoreboardPass: pass})
    dispatch(updateScoreboardPass({contestId, pass}))
  }

export const entriesCountUpdated =
  (data: ContestEvent): GolfThunk =>
  async (dispatch, getState) => {
    const state = getState()
    if (data.contestId !== selectCurrentContestId(state)) return
    const royaleIds = selectRoyaleCardGroupIds(state)
    dispatch(updateEntryCounts({royaleIds, data}))
  }
