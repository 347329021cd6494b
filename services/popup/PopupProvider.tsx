import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useMemo,
  useState,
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

const State = createContext<PopupState>({visible: false, content: {}})
const Toggle = createContext<{togglePopup: TogglePopup}>({
  togglePopup: () => {},
})

/** Holds the popup for everything inside; the app draws it in one place. */
export function PopupProvider({children}: {children: ReactNode}) {
  const [state, setState] = useState<PopupState>({visible: false, content: {}})
  const togglePopup = useCallback<TogglePopup>((visible, content) => {
    // A popup that fades out still shows its content.
    setState(shown => ({
      visible,
      content: visible ? (content ?? {}) : shown.content,
    }))
  }, [])
  const toggle = useMemo(() => ({togglePopup}), [togglePopup])

  return (
    <Toggle value={toggle}>
      <State value={state}>{children}</State>
    </Toggle>
  )
}

export const usePopupState = () => useContext(State)
export const usePopupToggle = () => useContext(Toggle)
