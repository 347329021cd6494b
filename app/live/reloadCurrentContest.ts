import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import {untilRead} from '@app/loading/untilRead'
import type {GolfThunk} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {fetchQuestionsByLabels} from '@app/store/thunks/questions'
import {readWholeContest} from './contestEvents'

/** The contest with its live questions, in which a moment counts. */
export const reloadCurrentContest =
  (): GolfThunk => async (dispatch, getState) => {
    const contestId = selectCurrentContestId(getState())
    if (!contestId) return
    const liveQuestions = {
      graphQLUrl: configNow()?.defaults?.urls?.graphql,
      contestIds: [contestId],
      labels: [res.Wagering.live],
    }
    await Promise.all([
      dispatch(readWholeContest(contestId)),
      untilRead(() => dispatch(fetchQuestionsByLabels(liveQuestions))),
    ])
  }
