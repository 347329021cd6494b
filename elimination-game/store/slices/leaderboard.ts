/*
 * Holds the players still in and those just out, as useGetLeaderboard reads them. Each setter
 * replaces its whole group; resetLeaderboard empties both together, so neither is left beside the
 * other's newer result.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {LeaderboardGroup} from '../records'

type Group = PayloadAction<{leaderboard: LeaderboardGroup}>

const nobody: LeaderboardGroup = {count: 0, users: [], winnings: 0}
const initialState = {winners: nobody, losers: nobody}

export const leaderboardSlice = createSlice({
  name: 'leaderboard',
  initialState,
  reducers: {
    setWinners(state, {payload}: Group) {
      state.winners = payload.leaderboard
    },
    setLosers(state, {payload}: Group) {
      state.losers = payload.leaderboard
    },
    resetLeaderboard: () => initialState,
  },
})

export const {setWinners, setLosers, resetLeaderboard} =
  leaderboardSlice.actions
