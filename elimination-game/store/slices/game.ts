/*
 * Holds the state of the game on the screen: where the player stands, what the countdown runs to
 * and what is shown. Most setters write one field, but those for the waiting room and the locked
 * question also decide whether a choice can be made. The state is one for all contests, apart from
 * the record of winner sounds.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

type Value = PayloadAction<{value: boolean}>

/**
 * A new game starts in the waiting room, yet with choices enabled: isChoiceDisabled follows only
 * once one of its setters runs.
 */
const initialState = {
  didAutoSelect: false,
  isActivePlayer: true,
  shouldShowEndModal: false,
  shouldShowDevMenu: false,
  round: 1,
  isChoiceDisabled: false,
  /** The player waits for the host to start. */
  isInWaitingRoom: true,
  shouldShowLiveStream: false,
  /** What every countdown runs to: the host's start, then each round's end. */
  lockTime: null as string | null,
  isQuestionLocked: false,
  isMuted: false,
  /** The contest whose screen is open. */
  activeContestId: '',
  /** By contest id. */
  didWinnerSoundPlay: {} as Record<string, boolean>,
}

export const gameSlice = createSlice({
  name: 'game',
  initialState,
  reducers: {
    setIsInWaitingRoom(state, {payload}: Value) {
      state.isInWaitingRoom = payload.value
      // setQuestionLocked writes this field too, and the later dispatch decides: unlocking a
      // question enables choices whatever isInWaitingRoom says.
      state.isChoiceDisabled = payload.value
    },
    setWaitingRoom(
      state,
      {
        payload: {isInWaitingRoom, lockTime},
      }: PayloadAction<{
        isInWaitingRoom: boolean
        lockTime: string | undefined
      }>,
    ) {
      // Room and time change in one dispatch, so no reader sees the new room with the old
      // countdown.
      state.isInWaitingRoom = isInWaitingRoom
      state.isChoiceDisabled = isInWaitingRoom
      // A missing time clears the countdown's end instead of keeping the last one.
      state.lockTime = lockTime ?? null
    },
    setLockTime(
      state,
      {payload}: PayloadAction<{lockTime: string | undefined}>,
    ) {
      state.lockTime = payload.lockTime ?? null
    },
    setActiveContestId(state, {payload}: PayloadAction<{contestId: string}>) {
      state.activeContestId = payload.contestId
    },
    setDidWinnerSoundPlay(
      state,
      {payload}: PayloadAction<{contestId: string; played: boolean}>,
    ) {
      // Kept by contest, so a sound played in one doesn't count as played in another.
      state.didWinnerSoundPlay[payload.contestId] = payload.played
    },
    setShouldShowEndModal(state, {payload}: Value) {
      state.shouldShowEndModal = payload.value
    },
    setQuestionLocked(state, {payload}: Value) {
      state.isQuestionLocked = payload.value
      state.isChoiceDisabled = payload.value
    },
    setAutoSelect(state, {payload}: Value) {
      state.didAutoSelect = payload.value
    },
    setIsActivePlayer(state, {payload}: Value) {
      state.isActivePlayer = payload.value
    },
    setShouldShowLiveStream(state, {payload}: Value) {
      state.shouldShowLiveStream = payload.value
    },
    setShouldShowDevMenu(state, {payload}: Value) {
      state.shouldShowDevMenu = payload.value
    },
    setMute(state, {payload}: PayloadAction<{shouldMute: boolean}>) {
      state.isMuted = payload.shouldMute
    },
    // Everything goes back, including the mute setting and the winner sounds of all contests.
    resetGame: () => initialState,
  },
})

export const {
  setIsInWaitingRoom,
  setWaitingRoom,
  setLockTime,
  setActiveContestId,
  setDidWinnerSoundPlay,
  setShouldShowEndModal,
  setQuestionLocked,
  setAutoSelect,
  setIsActivePlayer,
  setShouldShowLiveStream,
  setShouldShowDevMenu,
  setMute,
  resetGame,
} = gameSlice.actions
