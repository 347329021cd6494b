import {createBatching} from '@dfs/store/batching'
import {persist, restorable} from '@platform/persistence'
import {configureStore} from '@reduxjs/toolkit'
import {rootReducer} from './rootReducer'

const reducer = restorable(rootReducer)

/** The app has one; another one finds what the first has saved. */
export function createGolfStore() {
  const {enhancer, batch} = createBatching()
  const store = configureStore({
    reducer,
    middleware: defaults =>
      defaults({immutableCheck: false, thunk: {extraArgument: {batch}}}),
    enhancers: defaults => defaults({autoBatch: false}).concat(enhancer),
  })
  const persistor = persist(store, {
    key: 'root',
    slices: ['settings'],
    secretSlices: ['authentication'],
  })
  return {store, persistor, batch}
}

/** `batch` runs several dispatches that the screens see as one change. */
export const {store, persistor, batch} = createGolfStore()

export type GolfDispatch = typeof store.dispatch

/** Work for the store's own dispatch, which hands back what it returns. */
export type GolfThunk<Result = void> = (
  dispatch: GolfDispatch,
  getState: typeof store.getState,
  using: {batch: typeof batch},
) => Promise<Result>
