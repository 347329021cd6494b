/*
 * Holds the theme and whether the texts are set up. useAppStartup writes both: the theme when the
 * host's changes, the flag when initI18n reports that it is done.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

export type GameTheme = 'dark' | 'light'

const initialState: {isInitialized: boolean; theme: GameTheme} = {
  isInitialized: false,
  theme: 'dark',
}

export const applicationSlice = createSlice({
  name: 'application',
  initialState,
  reducers: {
    setTheme(state, {payload}: PayloadAction<{theme: GameTheme}>) {
      state.theme = payload.theme
    },
    setIsInitialized(
      state,
      {payload}: PayloadAction<{isInitialized: boolean}>,
    ) {
      state.isInitialized = payload.isInitialized
    },
  },
})

export const {setTheme, setIsInitialized} = applicationSlice.actions
