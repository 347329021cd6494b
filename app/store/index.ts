export {
  GolfStoreProvider,
  useGolfDispatch,
  useRedux,
  useReduxWith,
} from './context'
export {type GolfRootState, resetAllStateAction} from './rootReducer'
export {
  batch,
  type GolfDispatch,
  type GolfThunk,
  persistor,
  store,
} from './store'
