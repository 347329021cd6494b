import {Leagues} from '@dfs/enums/sports'

type League = string | undefined

/** No pictures of college players are shown: their jersey or helmet stands for them. */
export const isBasketball = (league: League) =>
  league === Leagues.ncaam || league === Leagues.ncaaw

export const isFootball = (league: League) => league === Leagues.ncaafb

export const isGolf = (league: League) => league === Leagues.pga
