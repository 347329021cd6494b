import {res} from '@app/constants/res'
import {currentConfig} from '@app/loading/currentConfig'
import type {GolfThunk} from '@app/store'
import {
  GetContestForContestSSE,
  GetUpdatedContest,
} from '@app/store/documents/contests'
import {selectCurrentContestId} from '@app/store/selectors'
import {
  updateContest,
  updateContestStatus,
  updateScoreboardPass,
} from '@app/store/slices/contests'
import {updateEntryCounts} from '@app/store/slices/counts'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import type {RealtimeEventPayload} from '@dfs/live-events/streamEvents'
import type {GolfContest} from '@services/shared/records'

export type ContestEvent = RealtimeEventPayload

const {Active, Closed} = res.Status

const readAgain =
  (
    contestId: string,
    document: {query: string; operationName: string},
  ): GolfThunk =>
  async dispatch => {
    const {contests} = await askGraphQL<{contests: GolfContest[]}>(
      currentConfig()?.defaults?.urls?.graphql ?? '',
      {...document, variables: {ids: [contestId]}},
    )
    const [contest] = contests ?? []
    if (contest) dispatch(updateContest({contest}))
  }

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
    if (changesOnlyStatus(event)) {
      dispatch(updateContestStatus({contestId, newStatus}))
    } else if (contestId) {
      await dispatch(
        readAgain(contestId, {
          query: GetUpdatedContest,
          operationName: 'GetUpdatedContest',
        }),
      )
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
    if (contestId && pass) dispatch(updateScoreboardPass({contestId, pass}))
  }

export const entriesCountUpdated =
  (data: ContestEvent, royaleIds: readonly string[]): GolfThunk =>
  async (dispatch, getState) => {
    if (data.contestId === selectCurrentContestId(getState())) {
      dispatch(updateEntryCounts({royaleIds, data}))
    }
  }
