import type {RefreshOverride} from '@dfs/services/SportsbookService'

/** The leagues whose sportsbook updates run, and the overrides that stop others. */
export function leagueUpdates(
  tasks: readonly {league: string}[],
  overrides: readonly RefreshOverride[],
) {
  const stopped = new Set(overrides.map(({league}) => league))
  const leagues = new Set(tasks.map(({league}) => league))
  return {
    activeLeagues: [...leagues].filter(league => !stopped.has(league)),
    disabledLeagues: [...overrides],
  }
}
