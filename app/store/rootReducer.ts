/*
 * Joins the golf slices into one state tree and adds the one action that concerns the whole tree.
 * Ordinary actions go straight to the combined reducer, which hands each slice its own part. A
 * reset goes there too, but with a cut-down state in place of the current one, so the slices left
 * out of it start again from their initial state.
 */
import {
  combineReducers,
  createAction,
  type UnknownAction,
} from '@reduxjs/toolkit'
import {authenticationSlice} from './slices/authentication'
import {betsTabSlice} from './slices/betsTab'
import {choicesSlice} from './slices/choices'
import {componentSlice} from './slices/component'
import {contestsSlice} from './slices/contests'
import {countsSlice} from './slices/counts'
import {entriesSlice} from './slices/entries'
import {homeScreenSlice} from './slices/homeScreen'
import {inviteSlice} from './slices/invite'
import {leaderboardsSlice} from './slices/leaderboards'
import {leagueMembershipsSlice} from './slices/leagueMemberships'
import {leaguesSlice} from './slices/leagues'
import {matchupsSlice} from './slices/matchups'
import {onboardingSlice} from './slices/onboarding'
import {pgaLeaderboardsSlice} from './slices/pgaLeaderboards'
import {playersSlice} from './slices/players'
import {questionsSlice} from './slices/questions'
import {rewardSlice} from './slices/reward'
import {settingsSlice} from './slices/settings'
import {sponsorSlice} from './slices/sponsor'
import {uiSlice} from './slices/ui'
import {userSlice} from './slices/user'

const slices = combineReducers({
  authentication: authenticationSlice.reducer,
  betsTab: betsTabSlice.reducer,
  choices: choicesSlice.reducer,
  contests: contestsSlice.reducer,
  entries: entriesSlice.reducer,
  counts: countsSlice.reducer,
  homeScreen: homeScreenSlice.reducer,
  invite: inviteSlice.reducer,
  leaderboards: leaderboardsSlice.reducer,
  pgaLeaderboards: pgaLeaderboardsSlice.reducer,
  leagueMemberships: leagueMembershipsSlice.reducer,
  leagues: leaguesSlice.reducer,
  matchups: matchupsSlice.reducer,
  players: playersSlice.reducer,
  questions: questionsSlice.reducer,
  component: componentSlice.reducer,
  settings: settingsSlice.reducer,
  sponsor: sponsorSlice.reducer,
  ui: uiSlice.reducer,
  user: userSlice.reducer,
  reward: rewardSlice.reducer,
  onboarding: onboardingSlice.reducer,
})

/**
 * Taken from the combined slices and not from `rootReducer`, whose own signature needs this type.
 */
export type GolfRootState = ReturnType<typeof slices>

/** Signs the golf side out: only what belongs to the device stays. */
export const resetAllStateAction = createAction('reset')

/**
 * Parts missing from the result reach their reducers as undefined and so begin anew. `settings`
 * and `authentication` do not: their reducers start from exactly these fields, with no initial
 * values filled in for the rest.
 */
function keptBySignOut(state: GolfRootState) {
  const {clientSettings, location, notification, continuePlay} = state.settings
  const {accessToken, refreshToken} = state.authentication
  return {
    settings: {clientSettings, location, notification, continuePlay},
    authentication: {accessToken, refreshToken},
  }
}

export function rootReducer(
  state: Partial<GolfRootState> | undefined,
  action: UnknownAction,
): GolfRootState {
  // Before there is any state, a reset has nothing to keep and runs as an ordinary action.
  // Otherwise `state` must already hold `settings` and `authentication`, although its type lets
  // them be absent: the cut reads fields of both and would throw.
  return resetAllStateAction.match(action) && state
    ? slices(keptBySignOut(state as GolfRootState), action)
    : slices(state, action)
}
