import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import type {GolfThunk} from '@app/store'
import {setRoyaleInitialized} from '@app/store/slices/homeScreen'
import {fetchContests} from '@app/store/thunks/contests'
import type {GolfContest} from '@services/shared/records'
import {load} from './load'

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
export function openContests() {
  const url = configNow()?.defaults?.urls?.graphql
  return load('open contests', [url], () => fetchOpenContests(url))
}
