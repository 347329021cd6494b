import {persist, restorable, type Saved} from '@platform/persistence'
import {
  configureStore,
  type Reducer,
  type Store,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit'
import {type Batch, createBatching} from './batching'

type PersistedStore<State> = Store<State> & {
  dispatch: ThunkDispatch<State, {batch: Batch}, UnknownAction>
}

/** A store whose chosen slices come back at the next launch. */
export function createPersistedStore<State extends object, Preloaded>(
  reducer: Reducer<State, UnknownAction, Preloaded>,
  saved: Saved<NoInfer<State>>,
) {
  const {enhancer, batch} = createBatching()
  const store: PersistedStore<State> = configureStore({
    reducer: restorable(reducer),
    middleware: defaults =>
      defaults({immutableCheck: false, thunk: {extraArgument: {batch}}}),
    enhancers: defaults => defaults({autoBatch: false}).concat(enhancer),
  })
  return {store, persistor: persist(store, saved), batch}
}
