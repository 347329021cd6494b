import type {Store} from '@reduxjs/toolkit'
import {createContext, type ReactNode, useState} from 'react'
import {
  createDispatchHook,
  createSelectorHook,
  type EqualityFn,
  Provider,
  type ReactReduxContextValue,
} from 'react-redux'
import {sameArguments, sameValue} from './sameValue'

/**
 * How components reach one store. Two stores sit in the same tree, so neither
 * may take the binding's default context.
 */
export function createStoreContext<AppStore extends Store>(store: AppStore) {
  type State = ReturnType<AppStore['getState']>
  const context = createContext<ReactReduxContextValue | null>(null)
  const useSelector = createSelectorHook(context).withTypes<State>()

  // biome-ignore lint/correctness/noComponentHookFactories: made once, as its module loads
  const StoreProvider = ({children}: {children: ReactNode}) => (
    <Provider store={store} context={context}>
      {children}
    </Provider>
  )

  const useAppDispatch =
    createDispatchHook(context).withTypes<AppStore['dispatch']>()

  /** The screen is drawn again when the selected value shows something else. */
  // biome-ignore lint/correctness/noComponentHookFactories: made once, as its module loads
  const useStoreSelector = <Selected,>(
    selector: (state: State) => Selected,
    isSame: EqualityFn<Selected> = sameValue,
  ): Selected => useSelector(selector, isSame)

  /**
   * For selectors with arguments: the selector, and what it has worked out, is kept
   * for as long as the arguments say the same.
   */
  // biome-ignore lint/correctness/noComponentHookFactories: made once, as its module loads
  function useSelected<Given, Selected>(
    makeSelector: (given: Given) => (state: State) => Selected,
    given: Given,
  ): Selected {
    const make = () => ({makeSelector, given, select: makeSelector(given)})
    const [kept, keep] = useState(make)
    let current = kept
    if (
      kept.makeSelector !== makeSelector ||
      !sameArguments(kept.given, given)
    ) {
      current = make()
      keep(current)
    }
    return useStoreSelector(current.select)
  }

  return {StoreProvider, useAppDispatch, useStoreSelector, useSelected}
}
