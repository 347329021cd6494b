/*
 * Scoreboards from each answer are added to a map by game id, and those of games that the answer
 * doesn't mention stay.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {GolfScoreboard} from '@services/shared/records'

/** The real tournaments' scoreboards, by game id. */
export type GolfPgaLeaderboardsState = Record<string, GolfScoreboard>

export const pgaLeaderboardsSlice = createSlice({
  name: 'pgaLeaderboard',
  initialState: {} as GolfPgaLeaderboardsState,
  reducers: {
    addLeaderboards(
      state: GolfPgaLeaderboardsState,
      {payload}: PayloadAction<{leaderboards?: GolfScoreboard[]}>,
    ) {
      for (const scoreboard of payload.leaderboards ?? []) {
        // One without a game id has no key and is skipped. A newer scoreboard replaces the older
        // one whole, with no merging of fields.
        if (scoreboard.gameId) state[scoreboard.gameId] = scoreboard
      }
    },
  },
})

export const {addLeaderboards} = pgaLeaderboardsSlice.actions
