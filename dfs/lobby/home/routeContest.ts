/*
 * Names the route for a contest without navigating; `useGoToContest` holds an opener for each
 * name.
 */
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'

export type ContestRequest = {
  _id: string
  type?: string
  title?: string
  renderType?: string
  /** Of squads only. */
  league?: string | null
  statistic?: string | null
}

export type ContestRoute =
  'squad' | 'gameScore' | 'multiSport' | 'wheels' | 'pickEmTab' | 'invalid'

/** Where a contest of the lobby is played. */
export function routeContest({type, renderType}: ContestRequest): ContestRoute {
  // The order matters: a squad wins over its render type, while `gameScore` and `multiSport` win
  // over the remaining types. A missing type can therefore still find a route.
  if (type === ContestTypes.squad) return 'squad'
  if (renderType === ContestRenderTypes.gameScore) return 'gameScore'
  if (renderType === ContestRenderTypes.multiSport) return 'multiSport'
  if (type !== ContestTypes.multiLine) return 'invalid'
  return renderType === ContestRenderTypes.wheels ? 'wheels' : 'pickEmTab'
}
