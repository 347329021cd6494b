import {readNewQuestions} from '@app/loading/fetchNewQuestions'
import {gathered} from '@app/loading/gathered'
import {reloadContests} from '@app/loading/reloadContests'
import type {GolfThunk} from '@app/store'
import {
  selectCurrentContest,
  selectCurrentContestId,
} from '@app/store/selectors'
import {updateQuestions} from '@app/store/slices/questions'
import {start} from '@platform/async/start'
import keyBy from 'lodash/keyBy'
import {readWholeContest} from './contestEvents'
import {reloadScored} from './leaderboardCreated'
import {
  reloadLeagueCardsSoon,
  reloadRoyaleSoon,
  reloadTrifectaSoon,
} from './liveReloads'

/** Questions that were locked or answered unheard would still take picks. */
const reloadHeldQuestions =
  (contestId: string): GolfThunk =>
  async (dispatch, getState) => {
    const {questions: held, contests} = getState()
    const questionIds = contests[contestId]?.questionIds?.filter(
      id => id in held,
    )
    if (!questionIds?.length) return
    const questions = await readNewQuestions({contestId, questionIds})
    dispatch(updateQuestions({questions: keyBy(questions, '_id')}))
  }

/** What has happened in the current contest while no stream was open. */
export const catchUp = gathered(
  (): GolfThunk => async (dispatch, getState) => {
    start(dispatch(reloadTrifectaSoon()))
    start(dispatch(reloadRoyaleSoon()))
    start(dispatch(reloadLeagueCardsSoon()))

    const contestId = selectCurrentContestId(getState())
    await dispatch(reloadContests())
    if (!contestId) return
    // It may have closed, and then it isn't among the open ones.
    await dispatch(readWholeContest(contestId))
    await dispatch(reloadHeldQuestions(contestId))
    const pass = selectCurrentContest(getState())?.lastCompletedPass
    if (pass) {
      await dispatch(reloadScored({contestId, pass, scoreboardUpdated: true}))
    }
  },
)
