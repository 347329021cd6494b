export {
  StoreProvider,
  useAppDispatch,
  useSelected,
  useStoreSelector,
} from './context'
export {resetAllStateAction} from './resetAllState'
export {setAnonToken, setTokens, setUserId} from './slices/authentication'
export {
  type AppDispatch,
  batch,
  persistor,
  store,
} from './store'
