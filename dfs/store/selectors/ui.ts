/*
 * Reads single values from the `ui` slice and gives undefined while that slice is absent from the
 * state.
 */
import type {StoreState} from './state'

export const selectPreparedXpoint = (state: StoreState) =>
  state.ui?.preparedXpoint
export const selectXpointToken = (state: StoreState) => state.ui?.xpointToken
export const selectRefreshHistoryTrigger = (state: StoreState) =>
  state.ui?.refreshHistoryTrigger
export const selectIsLoadingGlobal = (state: StoreState) =>
  state.ui?.isLoadingGlobal
/** As JSON text. */
export const selectLaunchURL = (state: StoreState) => state.ui?.launchURL

/**
 * Called first without arguments, like `selectIsViewingPickEm`; the function that comes back is
 * the selector. Passing the state to the outer call would give a function, which is truthy.
 */
export const selectIsViewingWheel = () => (state: StoreState) =>
  state.ui?.viewingWheel
export const selectIsViewingPickEm = () => (state: StoreState) =>
  state.ui?.viewingPickEmLobby

/** True once the player has seen that this entry won. */
export const selectViewedWin =
  ({entryId}: {entryId: string}) =>
  (state: StoreState) =>
    state.ui?.viewedWins?.[entryId]
