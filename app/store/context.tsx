import {sameValue} from '@dfs/store/sameValue'
import {createContext, type ReactNode} from 'react'
import {
  createDispatchHook,
  createSelectorHook,
  type EqualityFn,
  Provider,
  type ReactReduxContextValue,
} from 'react-redux'
import type {GolfRootState} from './rootReducer'
import {type GolfDispatch, store} from './store'

// The fantasy store sits in the same tree and has a context of its own too.
const GolfStoreContext = createContext<ReactReduxContextValue | null>(null)

export function GolfStoreProvider({children}: {children: ReactNode}) {
  return (
    <Provider store={store} context={GolfStoreContext}>
      {children}
    </Provider>
  )
}

export const useGolfDispatch =
  createDispatchHook(GolfStoreContext).withTypes<GolfDispatch>()

const useSelector =
  createSelectorHook(GolfStoreContext).withTypes<GolfRootState>()

/** The screen is drawn again when the selected value shows something else. */
export const useRedux = <Selected,>(
  selector: (state: GolfRootState) => Selected,
  isSame: EqualityFn<Selected> = sameValue,
): Selected => useSelector(selector, isSame)
