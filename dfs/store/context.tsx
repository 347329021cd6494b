import {createContext, type ReactNode} from 'react'
import {
  createDispatchHook,
  createSelectorHook,
  type EqualityFn,
  Provider,
  type ReactReduxContextValue,
} from 'react-redux'
import {sameValue} from './sameValue'
import {type AppDispatch, type RootState, store} from './store'

// The golf store sits in the same tree, so the binding's default context would
// hand one side the other side's state.
const StoreContext = createContext<ReactReduxContextValue | null>(null)

export function StoreProvider({children}: {children: ReactNode}) {
  return (
    <Provider store={store} context={StoreContext}>
      {children}
    </Provider>
  )
}

export const useAppDispatch =
  createDispatchHook(StoreContext).withTypes<AppDispatch>()

const useSelector = createSelectorHook(StoreContext).withTypes<RootState>()

/** The screen is drawn again when the selected value shows something else. */
export const useStoreSelector = <Selected,>(
  selector: (state: RootState) => Selected,
  isSame: EqualityFn<Selected> = sameValue,
): Selected => useSelector(selector, isSame)
