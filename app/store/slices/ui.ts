import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

export type GolfUiState = {
  /** Shown by the league home, the play tab and the bets. */
  currentLeagueId: string | undefined
  /** The player has, not the app for them. */
  hasChosenLeague: boolean
  /** Whose matchup is open. */
  currentMatchupUserId: string
  profile: Record<string, unknown>
  /** Shown by the play tab and the home screen. */
  currentContestId: string
  leagueHome?: {selectedContestId?: string}
  /**
   * For those who open invites and referrals. Which screens there are follows
   * from the tokens alone.
   */
  isSignedIn: boolean
  hideToast: boolean
  hasLoadedAllLeagues: boolean
  hasLoadedHomeMatchups: boolean
  /** By `subjects`: all that there is of them is stored. */
  answered: Record<string, true>
  /** The stakes of wagers that may not be in the entry yet, in cents, by choice. */
  underWay: Record<string, number>
}

const initialState: GolfUiState = {
  currentLeagueId: '',
  hasChosenLeague: false,
  currentMatchupUserId: '',
  profile: {},
  currentContestId: '',
  leagueHome: {selectedContestId: ''},
  isSignedIn: false,
  hideToast: false,
  hasLoadedAllLeagues: false,
  hasLoadedHomeMatchups: false,
  answered: {},
  underWay: {},
}

type Setting<Name extends keyof GolfUiState> = PayloadAction<
  Pick<GolfUiState, Name>
>

export const uiSlice = createSlice({
  name: 'ui',
  initialState,
  reducers: {
    setCurrentLeagueId(
      state,
      {
        payload,
      }: PayloadAction<{currentLeagueId?: string; isAutomatic?: boolean}>,
    ) {
      state.currentLeagueId = payload.currentLeagueId
      state.hasChosenLeague = !payload.isAutomatic
    },
    setCurrentMatchupUserId(
      state,
      {payload}: PayloadAction<{currentMatchupUserId?: string}>,
    ) {
      state.currentMatchupUserId = payload.currentMatchupUserId ?? ''
    },
    setCurrentContestId(
      state,
      {payload}: PayloadAction<{currentContestId?: string}>,
    ) {
      state.currentContestId = payload.currentContestId ?? ''
    },
    setIsSignedIn(state, {payload}: Setting<'isSignedIn'>) {
      state.isSignedIn = payload.isSignedIn
    },
    setSelectedLeagueHomeContest(
      state,
      {payload}: PayloadAction<{contestId?: string}>,
    ) {
      state.leagueHome = {
        ...state.leagueHome,
        selectedContestId: payload.contestId,
      }
    },
    setHasLoadedAllLeagues(state, {payload}: Setting<'hasLoadedAllLeagues'>) {
      state.hasLoadedAllLeagues = payload.hasLoadedAllLeagues
    },
    setHasLoadedHomeMatchups(
      state,
      {payload}: Setting<'hasLoadedHomeMatchups'>,
    ) {
      state.hasLoadedHomeMatchups = payload.hasLoadedHomeMatchups
    },
    noteAnswered(state, {payload}: PayloadAction<readonly string[]>) {
      for (const subject of payload) state.answered[subject] = true
    },
    beginWager(
      state,
      {payload}: PayloadAction<{choiceId: string; amountRisked: number}>,
    ) {
      state.underWay[payload.choiceId] = payload.amountRisked
    },
    finishWager(state, {payload}: PayloadAction<{choiceId: string}>) {
      delete state.underWay[payload.choiceId]
    },
    resetIsSignedIn(state) {
      state.isSignedIn = false
    },
  },
})

export const {
  setCurrentLeagueId,
  setCurrentMatchupUserId,
  setCurrentContestId,
  setIsSignedIn,
  setSelectedLeagueHomeContest,
  setHasLoadedAllLeagues,
  setHasLoadedHomeMatchups,
  noteAnswered,
  beginWager,
  finishWager,
  resetIsSignedIn,
} = uiSlice.actions
