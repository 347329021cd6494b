import {makeListeners} from '@platform/listeners/makeListeners'
import {
  createContext,
  type ReactNode,
  useContext,
  useState,
  useSyncExternalStore,
} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'

/** What the app's one popup shows; a part without content isn't drawn. */
export type PopupContent = {
  title?: ReactNode
  body?: ReactNode
  bodyStyle?: StyleProp<TextStyle>
  modalStyle?: StyleProp<ViewStyle>
  okButtonLabel?: ReactNode
  okPressed?: () => void
  altOkButtonLabel?: ReactNode
  altOkPressed?: () => void
  dismissX?: boolean
}

type PopupState = {visible: boolean; content: PopupContent}
type TogglePopup = (visible: boolean, content?: PopupContent) => void

/** The state of one popup, for all who show it or draw it. */
export type Popup = {
  current: () => PopupState
  watch: (watcher: () => void) => () => void
  togglePopup: TogglePopup
}

export function createPopup(): Popup {
  let state: PopupState = {visible: false, content: {}}
  const watchers = makeListeners()
  return {
    current: () => state,
    watch: watchers.add,
    togglePopup(visible, content = {}) {
      // A popup that fades out still shows its content.
      state = {visible, content: visible ? content : state.content}
      watchers.tell()
    },
  }
}

const PopupContext = createContext(createPopup())

/** Gives everything inside its popup; the app draws it in one place. */
export function PopupProvider({
  popup,
  children,
}: {
  /** When the popup is drawn by another tree of elements, both are given the same. */
  popup?: Popup
  children: ReactNode
}) {
  const [own] = useState(createPopup)
  return <PopupContext value={popup ?? own}>{children}</PopupContext>
}

export function usePopupState(): PopupState {
  const {watch, current} = useContext(PopupContext)
  return useSyncExternalStore(watch, current)
}

export const usePopupToggle = (): {togglePopup: TogglePopup} =>
  useContext(PopupContext)
