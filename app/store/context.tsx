/*
 * Binds the shared store context to the golf store, under golf names.
 */
import {createStoreContext} from '@platform/store/createStoreContext'
import {store} from './store'

export const {
  StoreProvider: GolfStoreProvider,
  useAppDispatch: useGolfDispatch,
  useStoreSelector: useRedux,
  useSelected: useReduxWith,
} = createStoreContext(store)
