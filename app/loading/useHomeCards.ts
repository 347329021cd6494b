import {useConfig} from '@app/config/useConfig'
import {useGetURL} from '@app/config/useGetURL'
import {res} from '@app/constants/res'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {fetchSponsorPlacements} from '@app/store/thunks/sponsors'
import {start} from '@platform/async/start'
import {keepAskingAll} from '@platform/async/untilAnswered'
import {useEffect} from 'react'
import {sponsorsQuery} from './cardQueries'
import {
  reloadLeagueCards,
  reloadRoyaleCards,
  reloadTrifectaCards,
} from './cardReloads'
import {refreshExpiredSession} from './refreshExpiredSession'

/** Loads the home screen's cards and advertisements. */
export function useHomeCards(): void {
  const dispatch = useGolfDispatch()
  const config = useConfig()
  const {url} = useGetURL(res.LocalUrlTypes.GraphQL)
  const contestId = useRedux(selectCurrentContestId)

  useEffect(() => {
    start(refreshExpiredSession)
    if (!url) return
    return keepAskingAll([
      () => dispatch(reloadTrifectaCards()),
      () => dispatch(fetchSponsorPlacements(sponsorsQuery(config, url))),
    ])
  }, [dispatch, config, url])

  useEffect(() => {
    if (!config || !url || !contestId) return
    return keepAskingAll([
      () => dispatch(reloadRoyaleCards()),
      () => dispatch(reloadLeagueCards()),
    ])
  }, [dispatch, config, url, contestId])
}
