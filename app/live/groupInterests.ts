import {res} from '@app/constants/res'
import {ArrayUtil} from '@app/domain/lists'
import type {GolfRootState} from '@app/store'

/** News for every league. */
const GENERAL = 'general'

export const selectRoyaleCardGroupIds = (state: GolfRootState): string[] =>
  ArrayUtil.fastUniqMap(
    state.homeScreen.homeRoyaleControl.royaleCards,
    'groupId',
  )

/** What to follow for the leagues; nothing until they and a current one are there. */
export function selectLeagueInterests({
  leagues,
  ui,
}: GolfRootState): string[] | undefined {
  if (res.ReduxState.Initialized in leagues || !ui.currentLeagueId) return
  return [GENERAL, ...Object.keys(leagues)]
}

/** The same list when it lacks none. */
export function withGroups(interests: string[], groupIds: string[]): string[] {
  const missing = groupIds.filter(id => !interests.includes(id))
  return missing.length > 0 ? [...interests, ...missing] : interests
}
