import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {GolfPlayer} from '@services/shared/records'

/**
 * Golfers by id. The map also says whether they have arrived: `initialized`
 * is a flag and no golfer, so skip it on a walk.
 */
export type GolfPlayersState = Record<string, GolfPlayer>

const withFlag = (
  players: GolfPlayersState | undefined,
  initialized: boolean,
) => ({...players, initialized}) as unknown as GolfPlayersState

const initialState = withFlag({}, false)

export const playersSlice = createSlice({
  name: 'players',
  initialState,
  reducers: {
    setPlayers: (
      _: GolfPlayersState,
      {payload}: PayloadAction<{players?: GolfPlayersState}>,
    ) => withFlag(payload.players, true),
    reset: () => initialState,
  },
})

export const {setPlayers, reset: resetPlayers} = playersSlice.actions
