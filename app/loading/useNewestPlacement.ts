/*
 * Fetches the sponsor placements of one spot each time its screen gains focus. The query is the
 * shared sponsor query, built from the configuration, with the given spot added last; the hook
 * itself returns nothing.
 */
import {useConfig} from '@app/config/useConfig'
import type {ClientAdSpots} from '@app/constants/variants'
import {useGolfDispatch} from '@app/store'
import {fetchSponsorPlacements} from '@app/store/thunks/sponsors'
import {start} from '@platform/async/start'
import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {sponsorsQuery} from './cardQueries'

/** Asks for a spot's advertisements whenever the screen comes into view. */
export function useNewestPlacement(sponsorPlacement: ClientAdSpots): void {
  const dispatch = useGolfDispatch()
  const config = useConfig()
  const url = config?.defaults?.urls?.clientBackend
  useFocusEffect(
    useCallback(() => {
      // Without a backend address nothing is asked. When the configuration brings one, the
      // callback changes, and a screen already in focus asks then.
      if (!url) return
      const query = {...sponsorsQuery(config, url), sponsorPlacement}
      start(dispatch(fetchSponsorPlacements(query)))
    }, [dispatch, config, url, sponsorPlacement]),
  )
}
