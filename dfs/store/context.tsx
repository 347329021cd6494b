/*
 * Binds the provider and the hooks to the library's one store.
 */
import {createStoreContext} from '@platform/store/createStoreContext'
import {store} from './store'

export const {StoreProvider, useAppDispatch, useStoreSelector, useSelected} =
  createStoreContext(store)
