/*
 * Keeps one season-long leaderboard for each group, replaced whole when a new one arrives.
 */
import {TypingUtil} from '@app/domain/typing'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {SeasonLongLeaderboard} from '@services/shared/records'

export type GolfLeaderboardsState = {
  /** By group id. */
  groups: Record<string, SeasonLongLeaderboard>
}

export const leaderboardsSlice = createSlice({
  name: 'leaderboards',
  initialState: {groups: {}} as GolfLeaderboardsState,
  reducers: {
    setGroupLeaderboard(
      state: GolfLeaderboardsState,
      {
        payload: {groupId, leaderboard},
      }: PayloadAction<{groupId: string; leaderboard?: SeasonLongLeaderboard}>,
    ) {
      // Both checks must pass before anything is written, so an answer without a leaderboard
      // leaves the last one in place.
      if (
        TypingUtil.isStringWithLength(groupId) &&
        TypingUtil.isNonNullDefinedObject(leaderboard)
      ) {
        state.groups[groupId] = leaderboard
      }
    },
  },
})

export const {setGroupLeaderboard} = leaderboardsSlice.actions
