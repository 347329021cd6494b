/*
 * Combines the player's place and picks in a squad contest with the contest's record. The squad
 * slice is keyed by the bare contest id, the record by id and render type. activeLeague is an
 * index into the sections, and activeStatistic holds an index for each league: with league 1 and
 * {1: 2}, the view is sections[1].statistics[2].
 */
import {getContestKey} from '@dfs/contests/contestKey'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {NO_FIELDS, type StoreState} from './state'

type Squad = {contestId: string}

const squadOf = (state: StoreState, {contestId}: Squad) =>
  state.squad?.[contestId]

/** The league on view, as the contest describes it. */
function activeSection(state: StoreState, {contestId}: Squad) {
  const key = getContestKey({
    contestId,
    contestRenderType: ContestRenderTypes.squad,
  })
  // Until the player switches leagues, the first one is on view. An index beyond the sections
  // gives undefined, which callers must allow for.
  const league = squadOf(state, {contestId})?.activeLeague ?? 0
  return state.contests?.[key]?.sections?.[league]
}

export const selectSquadSelections = (squad: Squad) => (state: StoreState) =>
  squadOf(state, squad)?.selections

export const selectSquadQuestionAnswer =
  ({contestId, questionId}: Squad & {questionId: string}) =>
  (state: StoreState) =>
    squadOf(state, {contestId})?.selections?.[questionId]

/**
 * Counts the keys, so an empty selections object is the same as having none.
 */
export const selectHasMadeSquadSelection =
  (squad: Squad) => (state: StoreState) =>
    Object.keys(squadOf(state, squad)?.selections ?? {}).length > 0

export const selectSquadActiveLeagueIndex =
  (squad: Squad) => (state: StoreState) =>
    squadOf(state, squad)?.activeLeague ?? 0

export const selectSquadActiveStatisticIndex =
  (squad: Squad) => (state: StoreState) => {
    const {activeLeague, activeStatistic} = squadOf(state, squad) ?? {}
    return activeStatistic?.[activeLeague ?? -1] ?? 0
  }

/**
 * The whole map from league index to statistic index, where selectSquadActiveStatisticIndex gives
 * a single number.
 */
export const selectSquadActiveStatistics =
  (squad: Squad) => (state: StoreState) =>
    squadOf(state, squad)?.activeStatistic ?? NO_FIELDS

export const selectSquadActiveLeague = (squad: Squad) => (state: StoreState) =>
  activeSection(state, squad)?.league

/**
 * The labels and limits of the statistic on view. Each field falls back separately: a statistic
 * with just minLegs 2 and maxEntryFee 900 still gets 3 for maxLegs and 1 for minEntryFee. The
 * object is new on every call.
 */
export const selectSquadActiveStatisticProperties =
  (squad: Squad) => (state: StoreState) => {
    const {activeLeague = 0, activeStatistic} = squadOf(state, squad) ?? {}
    const statistic = activeSection(state, squad)?.statistics?.[
      activeStatistic?.[activeLeague] ?? 0
    ]
    return {
      statLabel: statistic?.statLabel ?? NO_FIELDS,
      minEntryFee: statistic?.minEntryFee ?? 1,
      maxEntryFee: statistic?.maxEntryFee ?? 0,
      maxLegs: statistic?.maxLegs ?? 3,
      minLegs: statistic?.minLegs ?? 3,
    }
  }
