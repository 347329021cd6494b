/*
 * Reads the lobby slice: sections and heroes fall back to the shared NO_ITEMS, the deposit picture
 * to null, while absent contests stay undefined.
 */
import {NO_ITEMS, type StoreState} from './state'

export const selectLobbyContests = (state: StoreState) => state.lobby?.contests
export const selectLobbyContestSections = (state: StoreState) =>
  state.lobby?.sections ?? NO_ITEMS
export const selectLobbyHeroes = (state: StoreState) =>
  state.lobby?.heroes || NO_ITEMS
export const selectDepositCtaImage = (state: StoreState) =>
  state.lobby?.depositCtaImage || null
