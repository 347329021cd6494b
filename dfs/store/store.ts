/*
 * Joins the slices into one reducer and makes the app's store from it when the module is first
 * loaded. Settings are saved in plain storage and authentication in the secret one; the other
 * slices start afresh with each launch. followSession is then given the same store, persistor and
 * batch.
 */
import {createPersistedStore} from '@platform/store/createPersistedStore'
import {combineReducers} from '@reduxjs/toolkit'
import {followSession} from './followSession'
import {authenticationSlice} from './slices/authentication'
import {communitySlice} from './slices/community'
import {contestsSlice} from './slices/contests'
import {entriesSlice} from './slices/entries'
import {entryFeesSlice} from './slices/entryFees'
import {lobbySlice} from './slices/lobby'
import {pickEmSlice} from './slices/pickEm'
import {questionsSlice} from './slices/questions'
import {registrationSlice} from './slices/registration'
import {settingsSlice} from './slices/settings'
import {squadSlice} from './slices/squad'
import {uiSlice} from './slices/ui'
import {userSlice} from './slices/user'

/**
 * These keys are the names in the state. The two lists of saved slices below use them too, so a
 * renamed key has to change there as well.
 */
const reducer = combineReducers({
  authentication: authenticationSlice.reducer,
  user: userSlice.reducer,
  registration: registrationSlice.reducer,
  community: communitySlice.reducer,
  ui: uiSlice.reducer,
  settings: settingsSlice.reducer,
  pickEm: pickEmSlice.reducer,
  questions: questionsSlice.reducer,
  contests: contestsSlice.reducer,
  entries: entriesSlice.reducer,
  entryFees: entryFeesSlice.reducer,
  lobby: lobbySlice.reducer,
  squad: squadSlice.reducer,
})

/** The app has one; another one finds what the first has saved. */
export const createFantasyStore = () =>
  createPersistedStore(reducer, {
    key: 'rootDFS',
    slices: ['settings'],
    secretSlices: ['authentication'],
  })

export const {store, persistor, batch} = createFantasyStore()
followSession(store, persistor, batch)

export type RootState = ReturnType<typeof store.getState>
export type AppDispatch = typeof store.dispatch
