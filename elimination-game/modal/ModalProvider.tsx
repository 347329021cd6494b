/*
 * Keeps the state of a single modal and hands it out through two contexts, one for reading and one
 * for changing. Callers change it through the toggle functions, which send changes to the reducer;
 * Modal reads the result, runs the animations and reports back through the same functions. Each
 * provider has a state of its own, so nested or neighbouring providers don't affect each other's
 * modal.
 */
import {useProvided} from '@platform/values/useProvided'
import {createContext, type ReactNode, useMemo, useReducer} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

type AnimationType = 'slide' | 'none'

type Shown = {
  visible: boolean
  content: ReactNode
  /** A touch beside the content closes it. */
  dismissable: boolean
  animationType: AnimationType
  style: StyleProp<ViewStyle>
}

/**
 * animatingOut is independent of visible: during the exit both are true, and visible turns false
 * only when the slide is over.
 */
export type ModalState = Shown & {
  /** Somebody has asked to close it. */
  animatingOut: boolean
  animatingOutComplete: boolean
}

type ModalChange =
  | ({type: 'toggleModal'} & Shown)
  | {type: 'startAnimationOut'; animatingOut: boolean}
  | {type: 'startAnimationOutComplete'; animatingOutComplete: boolean}
  | {type: 'resetAnimatingOut'}

const initialState: ModalState = {
  animatingOut: false,
  animatingOutComplete: false,
  animationType: 'slide',
  content: null,
  dismissable: true,
  style: undefined,
  visible: false,
}

function changed(state: ModalState, change: ModalChange): ModalState {
  switch (change.type) {
    case 'toggleModal': {
      // Takes the tag off, so that only the fields of Shown are merged into the state.
      const {type: _, ...shown} = change
      // The exit flags are kept on purpose of the merge: opening new content during an exit leaves
      // animatingOut true until Modal resets it.
      return {...state, ...shown}
    }
    case 'startAnimationOut':
      return {...state, animatingOut: change.animatingOut}
    case 'startAnimationOutComplete':
      return {...state, animatingOutComplete: change.animatingOutComplete}
    case 'resetAnimatingOut':
      return {...state, animatingOut: false, animatingOutComplete: false}
    default:
      return state
  }
}

/**
 * Every argument after visible has a default, so toggleModal(false) also sets content to null,
 * dismissable to true and the animation back to 'slide'.
 */
const operations = (change: (change: ModalChange) => void) => ({
  toggleModal: (
    visible: boolean,
    content: ReactNode = null,
    dismissable = true,
    animationType: AnimationType = 'slide',
    style?: StyleProp<ViewStyle>,
  ) =>
    change({
      type: 'toggleModal',
      visible,
      content,
      dismissable,
      animationType,
      style,
    }),
  startAnimatingOut: () =>
    change({type: 'startAnimationOut', animatingOut: true}),
  endAnimatingOut: () =>
    change({type: 'startAnimationOutComplete', animatingOutComplete: true}),
  resetAnimationOut: () => change({type: 'resetAnimatingOut'}),
})

/**
 * Null marks the absence of a provider, which useProvided reports with the message given below.
 */
const StateContext = createContext<ModalState | null>(null)
const ToggleContext = createContext<ReturnType<typeof operations> | null>(null)

/** Holds the game's one modal. */
export function ModalProvider({children}: {children: ReactNode}) {
  const [state, change] = useReducer(changed, initialState)
  // dispatch is stable, so these functions are made once. They can be effect dependencies, and
  // components that only use the toggle aren't rendered again when the modal state changes.
  const toggle = useMemo(() => operations(change), [])
  return (
    <ToggleContext value={toggle}>
      <StateContext value={state}>{children}</StateContext>
    </ToggleContext>
  )
}

export const useModalState = () =>
  useProvided(StateContext, 'useModalState must be used within a ModalProvider')

export const useModalToggle = () =>
  useProvided(
    ToggleContext,
    'useModalToggle must be used within a ModalProvider',
  )
