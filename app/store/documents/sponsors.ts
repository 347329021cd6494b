/*
 * Builds the sponsor queries from one table of slots, so a slot read alone has the same fields as
 * in the query for all of them. Each query travels with its operation name, which must match the
 * name in its text; sponsorQuery writes both from one argument. The reward query shares the basic
 * placement fields.
 */
import {ClientAdSpots} from '@app/constants/variants'

const placement = `
  advertisementKind
  data {
    assets { path labels type placeholderImage repeat }
    targetPath
    extendedFields
  }
`
const carouselPlacement = `${placement} adPlacementArrayIndex`

const slots = {
  appHeader: placement,
  profile: placement,
  ondrelCards: carouselPlacement,
  leaguesCards: carouselPlacement,
  royaleCards: carouselPlacement,
  postPick: placement,
}

type SponsorQuery = {query: string; operationName: string}

/**
 * The three maximums are required arguments of SponsorPlacements itself, so even a query for the
 * profile slot alone must be sent with them.
 */
const sponsorQuery = (
  operationName: string,
  selection: string,
): SponsorQuery => ({
  operationName,
  query: `query ${operationName}(
    $ondrelCarouselMaxAds: Float!
    $royaleCarouselMaxAds: Float!
    $leaguesCarouselMaxAds: Float!
  ) {
    SponsorPlacements(
      ondrelCarouselMaxAds: $ondrelCarouselMaxAds
      royaleCarouselMaxAds: $royaleCarouselMaxAds
      leaguesCarouselMaxAds: $leaguesCarouselMaxAds
    ) { ${selection} }
  }`,
})

/**
 * With the slot 'profile' the selection becomes "profile { ... }", filled from the table.
 */
const oneSlot = (operationName: string, slot: keyof typeof slots) =>
  sponsorQuery(operationName, `${slot} { ${slots[slot]} }`)

export const sponsorDocuments: {
  all: SponsorQuery
  /**
   * A member of ClientAdSpots without a query here fails the type check.
   */
  bySpot: Record<ClientAdSpots, SponsorQuery>
} = {
  all: sponsorQuery(
    'SponsorPlacements',
    Object.entries(slots)
      .map(([slot, selection]) => `${slot} { ${selection} }`)
      .join(' '),
  ),
  bySpot: {
    [ClientAdSpots.Profile]: oneSlot('getProfileSponsorPlacement', 'profile'),
    [ClientAdSpots.TitleBar]: oneSlot(
      'getAppHeaderSponsorPlacement',
      'appHeader',
    ),
    [ClientAdSpots.OndrelCards]: oneSlot(
      'getOndrelCardsSponsorPlacements',
      'ondrelCards',
    ),
    [ClientAdSpots.LeaguesCards]: oneSlot(
      'getLeaguesCardsSponsorPlacements',
      'leaguesCards',
    ),
    [ClientAdSpots.RoyaleCards]: oneSlot(
      'getRoyaleCardsSponsorPlacements',
      'royaleCards',
    ),
    [ClientAdSpots.PostPick]: oneSlot(
      'getPostPickSponsorPlacement',
      'postPick',
    ),
  },
}

export const rewardPlacements = `query rewardPlacements {
  Rewards {
    header { ${placement} }
    list { ${placement} }
  }
}`
