import {
  createContext,
  type ReactNode,
  useContext,
  useMemo,
  useState,
} from 'react'

const State = createContext({visible: false})
const Toggle = createContext<{toggleSpinner: (show: boolean) => void}>({
  toggleSpinner: () => {},
})

/** Holds whether the app is busy; the app draws the cover in one place. */
export function SpinnerProvider({children}: {children: ReactNode}) {
  const [visible, toggleSpinner] = useState(false)
  const state = useMemo(() => ({visible}), [visible])
  const toggle = useMemo(() => ({toggleSpinner}), [])

  return (
    <Toggle value={toggle}>
      <State value={state}>{children}</State>
    </Toggle>
  )
}

export const useSpinnerState = () => useContext(State)
export const useSpinnerToggle = () => useContext(Toggle)
