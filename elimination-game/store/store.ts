import {createBatching} from '@platform/store/batching'
import {createStoreContext} from '@platform/store/createStoreContext'
import {combineReducers, configureStore} from '@reduxjs/toolkit'
import {answerSlice} from './slices/answer'
import {applicationSlice} from './slices/application'
import {authSlice} from './slices/auth'
import {configReducer} from './slices/config'
import {contestsSlice} from './slices/contests'
import {entriesSlice} from './slices/entries'
import {exampleSlice} from './slices/example'
import {gameSlice} from './slices/game'
import {leaderboardSlice} from './slices/leaderboard'
import {liveStreamSlice} from './slices/liveStream'
import {questionSlice} from './slices/question'
import {userReducer} from './slices/user'

const reducer = combineReducers({
  answer: answerSlice.reducer,
  application: applicationSlice.reducer,
  auth: authSlice.reducer,
  config: configReducer,
  contests: contestsSlice.reducer,
  entries: entriesSlice.reducer,
  example: exampleSlice.reducer,
  game: gameSlice.reducer,
  liveStream: liveStreamSlice.reducer,
  question: questionSlice.reducer,
  leaderboard: leaderboardSlice.reducer,
  user: userReducer,
})

const {enhancer, batch} = createBatching()

/** In memory only; it lives as long as the app and is never emptied as a whole. */
export const store = configureStore({
  reducer,
  // The host's configuration is large, and its own business.
  middleware: defaults =>
    defaults({immutableCheck: false, serializableCheck: false}),
  enhancers: defaults => defaults({autoBatch: false}).concat(enhancer),
})
export {batch}

export type GameState = ReturnType<typeof reducer>

/** Of its own: host screens stand inside the game's surroundings too. */
export const {StoreProvider, useAppDispatch, useStoreSelector, useSelected} =
  createStoreContext(store)
