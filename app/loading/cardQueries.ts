/*
 * Turns the configuration into the arguments of the card and sponsor requests. Both builders
 * accept a missing configuration and fall back value by value, so a partly filled one works too.
 */
import {res} from '@app/constants/res'
import type {CurrentConfig} from '@services/shared/RemoteConfig'

type Config = CurrentConfig | null

const {Min} = res.Groups.LeagueTournaments.RegularSeason

/** What the league cards, and the whole home screen, are asked for with. */
export const leagueCardsQuery = (
  config: Config,
  graphQlUrl: string,
  currentContestId: string,
) => ({
  graphQlUrl,
  currentContestId,
  minGameCount:
    config?.defaults?.settings?.minimumRegularSeasonTournaments ?? Min,
  shouldShowRepeatedGroups: false,
  avatarBaseUrl: config?.defaults?.urls?.userContent ?? '',
})

export function sponsorsQuery(config: Config, graphQlUrl: string) {
  // These defaults replace only undefined. A configured 0 stays: with just `royaleCarouselMaxAds:
  // 0` the three limits are 1, 0 and 1.
  const {
    ondrelCarouselMaxAds = 1,
    royaleCarouselMaxAds = 1,
    leaguesCarouselMaxAds = 1,
  } = config?.defaults?.settings?.ads ?? {}
  return {
    graphQlUrl,
    ondrelCarouselMaxAds,
    royaleCarouselMaxAds,
    leaguesCarouselMaxAds,
  }
}
