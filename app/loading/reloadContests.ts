import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import {ContestUtils} from '@app/domain/contests'
import type {GolfThunk} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {setRoyaleInitialized} from '@app/store/slices/homeScreen'
import {addQuestions} from '@app/store/slices/questions'
import {fetchContests} from '@app/store/thunks/contests'
import type {GolfContest} from '@services/shared/records'
import {readNewQuestions} from './fetchNewQuestions'

const {Active, Upcoming, Shell} = res.Status

/** Every contest that the app may show as the current one. */
export const fetchOpenContests =
  (graphQlUrl: string | undefined): GolfThunk<GolfContest[] | undefined> =>
  async dispatch => {
    const contests = await dispatch(
      fetchContests({
        graphQlUrl,
        contestStatuses: [Active, Upcoming, Shell],
      }),
    )
    // Without a tournament there is no royale to wait for.
    if (
      contests &&
      !contests.some(({type}) => type === res.Contests.type.wagering)
    )
      dispatch(setRoyaleInitialized(true))
    return contests
  }

/** The contests anew, and what can be answered live in the first of them. */
export const reloadContests = (): GolfThunk => async (dispatch, getState) => {
  const graphQlUrl = configNow()?.defaults?.urls?.graphql
  const contests = await dispatch(fetchOpenContests(graphQlUrl))
  const [first] = ContestUtils.sortContestsByPriority(contests)
  const contestId = first?._id ?? selectCurrentContestId(getState())
  if (!contestId) return

  const questions = await readNewQuestions({
    contestId,
    questionLabels: [res.Wagering.live],
    questionStatuses: [res.Questions.Status.Available],
  })
  if (questions.length > 0) dispatch(addQuestions({questions}))
}
