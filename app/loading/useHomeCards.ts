/*
 * Starts the home screen's reads: three sets of cards and the sponsor placements. A new current
 * contest renders the hook again, so that the card reads are built anew, and each read also takes
 * the config as its refresh value.
 */
import {useConfig} from '@app/config/useConfig'
import {useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {fetchSponsorPlacements} from '@app/store/thunks/sponsors'
import {useRead} from '@platform/reads/useRead'
import {sponsorsQuery} from './cardQueries'
import {leagueCards, royaleCards, trifectaCards} from './cardReloads'
import {load} from './load'

/** Loads the home screen's cards and advertisements. */
export function useHomeCards(): void {
  const config = useConfig()
  const url = config?.defaults?.urls?.graphql ?? ''
  // The cards are those of the current contest.
  useRedux(selectCurrentContestId)

  useRead({...trifectaCards(), refresh: config})
  useRead({...royaleCards(), refresh: config})
  useRead({...leagueCards(), refresh: config})
  // The key holds only the address while the query uses the whole config.
  useRead({
    ...load('sponsors', [url], () =>
      fetchSponsorPlacements(sponsorsQuery(config, url)),
    ),
    refresh: config,
  })
}
