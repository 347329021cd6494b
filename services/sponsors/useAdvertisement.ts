// No screen uses it.

import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {ENUMS, QueryKeys} from '@services/shared/enums'
import {type UseQueryOptions, useQuery} from '@tanstack/react-query'
import {useEffect} from 'react'
import type {SponsorsService} from './SponsorsService'

type Answer = Awaited<ReturnType<SponsorsService['getAdvertisement']>>

/** Loads the advertisement of a placement and reports how often it was shown. */
export function useAdvertisement({
  placementId,
  impressions = 0,
  queryOptions,
}: {
  placementId: string
  impressions?: number
  /**
   * The key and the loader stay out of the options, as the hook sets them itself.
   */
  queryOptions?: Omit<UseQueryOptions<Answer>, 'queryKey' | 'queryFn'>
}) {
  const sponsorsManager = managers.get('sponsorsManager')
  const {data, error, isLoading} = useQuery({
    ...queryOptions,
    queryKey: [QueryKeys.advertisement, placementId],
    queryFn: () => sponsorsManager.getAdvertisement({placementId}),
  })
  const advertisement = data?.ad

  // Runs again when the number changes, and sends one report whatever the step: from 0 to 5 is one
  // POST.
  useEffect(() => {
    if (!advertisement) return
    const isCountedHere =
      advertisement.impressionOwner === ENUMS.AD_IMPRESSION_OWNERS.CLIENT
    // Where the client counts, the first impression is reported; otherwise reports begin with the
    // second. At 1, 1 > 0 sends one and 1 > 1 doesn't.
    if (impressions > (isCountedHere ? 0 : 1)) {
      start(sponsorsManager.countImpression({placementId}))
    }
  }, [advertisement, impressions, placementId, sponsorsManager])

  // A refusal is an answer, not a throw, so it lies in the data.
  return {isLoading, advertisement, error: error ?? data?.error}
}
