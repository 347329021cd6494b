import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {resetAllStateAction} from '../resetAllState'
import {replaceFields} from './fields'

/** Flags of the running session. */
type UiState = {
  /** The geolocation check has its keys and is logged in. */
  preparedXpoint: boolean
  xpointToken?: string
  /** Flipped to have the entry history fetched again; its value means nothing. */
  refreshHistoryTrigger: boolean
  isLoadingGlobal?: boolean
  /** What is kept of the link that opened the app, as JSON. */
  launchURL?: string | null
  viewedWins: Record<string, true>
  viewingWheel?: boolean
  viewingPickEmLobby?: boolean
}

const initialState: UiState = {
  preparedXpoint: false,
  xpointToken: '',
  refreshHistoryTrigger: false,
  isLoadingGlobal: true,
  launchURL: null,
  viewedWins: {},
  viewingWheel: false,
  viewingPickEmLobby: true,
}

type Setting<Field extends keyof UiState> = PayloadAction<Pick<UiState, Field>>

export const uiSlice = createSlice({
  name: 'ui',
  initialState,
  reducers: {
    setPreparedXpoint(state) {
      state.preparedXpoint = true
    },
    setXpointToken(state, {payload}: Setting<'xpointToken'>) {
      replaceFields(state, {xpointToken: payload.xpointToken})
    },
    /** A check of a visitor's place says nothing of the player who signs in. */
    forgetXpoint(state) {
      state.preparedXpoint = false
      state.xpointToken = ''
    },
    triggerRefreshHistory(state) {
      state.refreshHistoryTrigger = !state.refreshHistoryTrigger
    },
    setIsLoadingGlobal(state, {payload}: PayloadAction<{isLoading?: boolean}>) {
      replaceFields(state, {isLoadingGlobal: payload.isLoading})
    },
    setLaunchURL(
      state,
      {payload}: PayloadAction<{initialURL?: string | null}>,
    ) {
      replaceFields(state, {launchURL: payload.initialURL})
    },
    setViewedWin(state, {payload}: PayloadAction<{entryId: string}>) {
      state.viewedWins[payload.entryId] = true
    },
    setViewingWheel(state, {payload}: Setting<'viewingWheel'>) {
      replaceFields(state, {viewingWheel: payload.viewingWheel})
    },
    setViewingPickEmLobby(state, {payload}: Setting<'viewingPickEmLobby'>) {
      replaceFields(state, {viewingPickEmLobby: payload.viewingPickEmLobby})
    },
  },
  extraReducers: builder => {
    builder.addCase(resetAllStateAction, ({launchURL = null}) => ({
      ...initialState,
      launchURL,
    }))
  },
})

export const {
  setPreparedXpoint,
  setXpointToken,
  forgetXpoint,
  triggerRefreshHistory,
  setIsLoadingGlobal,
  setLaunchURL,
  setViewedWin,
  setViewingWheel,
  setViewingPickEmLobby,
} = uiSlice.actions
