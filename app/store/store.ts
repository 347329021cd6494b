import {createPersistedStore} from '@platform/store/createPersistedStore'
import {rootReducer} from './rootReducer'

/** The app has one; another one finds what the first has saved. */
export const createGolfStore = () =>
  createPersistedStore(rootReducer, {
    key: 'root',
    slices: ['settings'],
    secretSlices: ['authentication'],
  })

export const {store, persistor, batch} = createGolfStore()

export type GolfDispatch = typeof store.dispatch

/** Work for the store's own dispatch, which hands back what it returns. */
export type GolfThunk<Result = void> = (
  dispatch: GolfDispatch,
  getState: typeof store.getState,
  using: {batch: typeof batch},
) => Promise<Result>
