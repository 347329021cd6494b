/*
 * Asks a GraphQL address for sponsor placements and for rewards, and keeps each answer in its own
 * slice. Both thunks send a query, take one field from the answer and dispatch it if it is there.
 */
import type {ClientAdSpots} from '@app/constants/variants'
import {SponsorUtil} from '@app/domain/sponsors'
import {rewardPlacements} from '../documents/sponsors'
import {
  type RewardsAnswer,
  setPlacements as setRewardPlacements,
} from '../slices/reward'
import {type SponsorPlacementsAnswer, setPlacements} from '../slices/sponsor'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

/** Of one spot, or without one of all. */
export const fetchSponsorPlacements =
  ({
    graphQlUrl,
    sponsorPlacement,
    ...limits
  }: {
    graphQlUrl: string
    sponsorPlacement?: ClientAdSpots
    /**
     * This and the two below are gathered in limits and sent as the query's variables under these
     * very names, so renaming one changes the request.
     */
    ondrelCarouselMaxAds: number
    leaguesCarouselMaxAds: number
    royaleCarouselMaxAds: number
  }): GolfThunk =>
  async dispatch => {
    const {SponsorPlacements} = await askGraphQL<{
      SponsorPlacements: SponsorPlacementsAnswer
    }>(graphQlUrl, {
      ...SponsorUtil.getQueryAndOperationNameForPlacementVariant(
        sponsorPlacement,
      ),
      variables: limits,
    })
    // An answer without placements leaves the slice as it is, and the thunk still resolves.
    if (SponsorPlacements) dispatch(setPlacements(SponsorPlacements))
  }

export const fetchRewards =
  (url: string): GolfThunk =>
  async dispatch => {
    const {Rewards} = await askGraphQL<{Rewards: RewardsAnswer}>(url, {
      query: rewardPlacements,
      operationName: 'rewardPlacements',
    })
    if (Rewards) dispatch(setRewardPlacements(Rewards))
  }
