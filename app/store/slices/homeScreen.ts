/*
 * Keeps the cards of the home screen in three groups: leagues, royale and trifecta. One function
 * for each group copies the server's controls into the state, used both when the whole screen
 * arrives and when a single group does. Only the whole screen also sets the three flags; after a
 * single group they are set by actions of their own.
 */
import {HomeGroupCardControlDisplayVariant} from '@app/constants/variants'
import type {
  HomeGroupCard,
  HomeRoyaleCard,
  HomeScreenControls,
  HomeTrifectaCard,
} from '@app/domain/homeCards'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

export type GolfHomeScreenState = {
  /** Whether these cards have ever arrived. */
  trifectaInitialized: boolean
  royaleInitialized: boolean
  leaguesInitialized: boolean
  homeGroupControl: {left: {enabled: boolean}; right: {enabled: boolean}}
  homeGroupCardControl: {
    cardDisplayVariant: HomeGroupCardControlDisplayVariant
    groupCards: HomeGroupCard[]
  }
  homeRoyaleControl: {royaleCards: HomeRoyaleCard[]}
  /** Spelled as the server spells it. */
  HomeTrifectaCardControl: {cards: HomeTrifectaCard[]}
}

const initialState: GolfHomeScreenState = {
  trifectaInitialized: false,
  royaleInitialized: false,
  leaguesInitialized: false,
  homeGroupControl: {left: {enabled: false}, right: {enabled: false}},
  homeGroupCardControl: {
    cardDisplayVariant: HomeGroupCardControlDisplayVariant.welcomeVideo,
    groupCards: [],
  },
  homeRoyaleControl: {royaleCards: []},
  HomeTrifectaCardControl: {cards: []},
}

type LeagueCards = Pick<
  HomeScreenControls,
  'HomeGroupCardControl' | 'HomeGroupControl'
>
type RoyaleCards = Pick<HomeScreenControls, 'HomeRoyaleControl'>
type TrifectaCards = Pick<HomeScreenControls, 'HomeTrifectaCardControl'>

/**
 * The two league controls are handled apart, so one can be updated while the other keeps its old
 * value. Both objects have to be in the payload, as they are destructured unchecked.
 */
function putLeagueCards(
  state: GolfHomeScreenState,
  {HomeGroupControl, HomeGroupCardControl}: LeagueCards,
): void {
  const {left, right} = HomeGroupControl
  // The sides change only as a pair: if just one arrives, both stored sides stay.
  if (left && right) state.homeGroupControl = {left, right}
  const {cardDisplayVariant, groupCards} = HomeGroupCardControl
  // Without a variant the cards that came along are ignored too. With a variant but no cards, the
  // list becomes empty.
  if (cardDisplayVariant) {
    state.homeGroupCardControl = {
      cardDisplayVariant,
      groupCards: groupCards ?? [],
    }
  }
}

function putRoyaleCards(
  state: GolfHomeScreenState,
  {HomeRoyaleControl}: RoyaleCards,
): void {
  // Unlike the league cards, a missing list clears the stored ones; trifecta cards do the same.
  state.homeRoyaleControl.royaleCards = HomeRoyaleControl.homeRoyaleCards ?? []
}

function putTrifectaCards(
  state: GolfHomeScreenState,
  {HomeTrifectaCardControl}: TrifectaCards,
): void {
  state.HomeTrifectaCardControl.cards = HomeTrifectaCardControl.cards ?? []
}

export const homeScreenSlice = createSlice({
  name: 'homeScreenSlice',
  initialState,
  reducers: {
    setHomeScreen(state, {payload}: PayloadAction<HomeScreenControls>) {
      putLeagueCards(state, payload)
      putRoyaleCards(state, payload)
      putTrifectaCards(state, payload)
      // The flags are set even if the lists are empty, so an empty screen can be told from one
      // that hasn't loaded.
      state.trifectaInitialized = true
      state.royaleInitialized = true
      state.leaguesInitialized = true
    },
    // leaguesInitialized stays as it is; setLeaguesInitialized changes it.
    setHomeLeagueCards(state, {payload}: PayloadAction<LeagueCards>) {
      putLeagueCards(state, payload)
    },
    setHomeRoyaleCards(state, {payload}: PayloadAction<RoyaleCards>) {
      putRoyaleCards(state, payload)
    },
    setHomeTrifectaCards(state, {payload}: PayloadAction<TrifectaCards>) {
      putTrifectaCards(state, payload)
    },
    setTrifectaInitialized(state, {payload}: PayloadAction<boolean>) {
      state.trifectaInitialized = payload
    },
    setRoyaleInitialized(state, {payload}: PayloadAction<boolean>) {
      state.royaleInitialized = payload
    },
    setLeaguesInitialized(state, {payload}: PayloadAction<boolean>) {
      state.leaguesInitialized = payload
    },
    // This also turns the three flags back to false and the variant back to the welcome video.
    reset: () => initialState,
  },
})

export const {
  setHomeScreen,
  setHomeLeagueCards,
  setHomeRoyaleCards,
  setHomeTrifectaCards,
  setTrifectaInitialized,
  setRoyaleInitialized,
  setLeaguesInitialized,
  reset: resetHomeScreen,
} = homeScreenSlice.actions
