/*
 * Decides whether a player has wagered enough for an advertisement to show, and builds the
 * addresses of its picture and its target. `doBetCountsMeetAdCriteria` reads the wagering type,
 * bet type and needed count from the advertisement and picks one of three criteria. Each of them
 * reduces the bet counts to a single tally, for royale, for groups or for both added up, and
 * `isMetByTally` compares the part that the bet type names with the need.
 */
import {
  BetCountTypeVariants,
  type ClientAdSpots,
  WageringTypeVariants,
} from '@app/constants/variants'
import {sponsorDocuments} from '@app/store/documents/sponsors'
import type {CurrentConfig} from '@services/shared/RemoteConfig'

type SponsorAsset = {
  /** Under the address of the advertisements' pictures. */
  path?: string
  labels?: string[]
  type?: string
  placeholderImage?: string
  repeat?: boolean
}

/** An advertisement. */
export type SponsorPlacement = {
  advertisementKind?: string
  data?: {
    assets?: SponsorAsset[]
    /** Under the API's address. */
    targetPath?: string
    extendedFields?: {
      wageringType?: string
      betType?: string
      countNeededToShowAd?: number
      backgroundColor?: string
      closeButtonColor?: string
    } & Record<string, unknown>
  }
  /** Where a carousel shows it among its cards; -1 is after the last one. */
  adPlacementArrayIndex?: number
}

export type BetKind = 'matchups' | 'props' | 'winner'
type Tally = Record<BetKind, number>

/** Wagers of royale entries and of league entries. */
export type BetCounts = {royale: Tally; group: Tally}

type Ad = SponsorPlacement | undefined
type Config = CurrentConfig | null | undefined

const sum = ({props, winner, matchups}: Tally) => props + winner + matchups

const ofBothSides =
  (kind: BetKind) =>
  ({royale, group}: BetCounts): number =>
    royale[kind] + group[kind]

/**
 * Without a needed count the answer is no, while a need of 0 is met by a count of 0.
 */
const isMet = (needed: number | undefined, count: number): boolean =>
  needed !== undefined && needed <= count

const isMetByTally = (
  tally: Tally,
  betType: unknown,
  needed: number | undefined,
): boolean => {
  const {all, matchups, props, winner} = BetCountTypeVariants
  // `find` yields one of the three kinds or undefined, so an unchecked text from the advertisement
  // can't be used as a key of the tally.
  const kind = [matchups, props, winner].find(name => name === betType)
  if (kind) return isMet(needed, tally[kind])
  // "All" compares the sum of the three kinds; any other bet type fails, whatever the need.
  return betType === all && isMet(needed, sum(tally))
}

type Criterion = (
  betCounts: BetCounts,
  betType: unknown,
  needed: number | undefined,
) => boolean

/**
 * `asked` carries the bet type and the need on in the order that `isMetByTally` expects.
 */
const isCriteriaMetForRoyaleWagering: Criterion = ({royale}, ...asked) =>
  isMetByTally(royale, ...asked)

const isCriteriaMetForGroupWagering: Criterion = ({group}, ...asked) =>
  isMetByTally(group, ...asked)

/**
 * Adds the two sides kind by kind first: 5 royale props and 2 group props count as 7.
 * `SponsorUtil` is defined further down, which works because it is read only when this is called.
 */
const isCriteriaMetForAllWagering: Criterion = (betCounts, ...asked) =>
  isMetByTally(
    {
      matchups: SponsorUtil.tallyAllMatchupsBets(betCounts),
      props: SponsorUtil.tallyAllPropsBets(betCounts),
      winner: SponsorUtil.tallyAllWinnerBets(betCounts),
    },
    ...asked,
  )

export const SponsorUtil = {
  isCriteriaMetForRoyaleWagering,
  isCriteriaMetForGroupWagering,
  isCriteriaMetForAllWagering,

  /** Without a spot, or for one that it doesn't know: all of them. */
  getQueryAndOperationNameForPlacementVariant: (spot?: ClientAdSpots) =>
    (spot && sponsorDocuments.bySpot[spot]) ?? sponsorDocuments.all,

  // Takes the first asset unless the caller passes another. It puts the slash between base and
  // path itself, so the path should come without one.
  getImageUrlFromAd(
    ad: Ad,
    config: Config,
    asset = ad?.data?.assets?.[0],
  ): string {
    const base = config?.defaults?.urls?.adAssets
    return base && asset?.path ? `${base}/${asset.path}` : ''
  },

  // Joins the two parts without a slash, so the target path brings its own. If the API's address
  // is missing, the path is returned alone.
  getClickThroughUrlFromAd(ad: Ad, config: Config): string {
    const path = ad?.data?.targetPath
    return path ? (config?.defaults?.urls?.api ?? '') + path : ''
  },

  /** Whether enough was wagered to show the advertisement. */
  doBetCountsMeetAdCriteria(
    ad: Ad,
    betCounts: BetCounts,
    defaultCount?: number,
  ): boolean {
    const {wageringType, betType, countNeededToShowAd} =
      ad?.data?.extendedFields ?? {}
    // Only a missing count falls back to the default; a 0 from the advertisement stands.
    const needed = countNeededToShowAd ?? defaultCount
    switch (wageringType) {
      case WageringTypeVariants.all:
        return isCriteriaMetForAllWagering(betCounts, betType, needed)
      case WageringTypeVariants.groups:
        return isCriteriaMetForGroupWagering(betCounts, betType, needed)
      case WageringTypeVariants.royale:
        return isCriteriaMetForRoyaleWagering(betCounts, betType, needed)
      // An advertisement with a missing or unknown wagering type is not shown.
      default:
        return false
    }
  },

  tallyAllBets: ({royale, group}: BetCounts): number =>
    sum(royale) + sum(group),
  tallyAllGroupBets: ({group}: BetCounts): number => sum(group),
  tallyAllRoyaleBets: ({royale}: BetCounts): number => sum(royale),
  tallyAllMatchupsBets: ofBothSides('matchups'),
  tallyAllPropsBets: ofBothSides('props'),
  tallyAllWinnerBets: ofBothSides('winner'),
}
