import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import type {GolfThunk} from '@app/store'
import {setRoyaleInitialized} from '@app/store/slices/homeScreen'
import {fetchContests} from '@app/store/thunks/contests'
import type {GolfContest} from '@services/shared/records'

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

/** Their live questions follow once one of them is the current contest. */
export const reloadContests = (): GolfThunk => async dispatch => {
  await dispatch(fetchOpenContests(configNow()?.defaults?.urls?.graphql))
}
