import type {GolfRouteName} from '@app/constants/routes'
import type {RootRoutes} from '@app/navigation/routes'
import {useProvided} from '@platform/values/useProvided'
import type {StackNavigationProp} from '@react-navigation/stack'
import {createContext, type ReactNode, useMemo, useState} from 'react'

export type ToastContent = {
  /** Of the tabs within the root stack. */
  navigation?: Pick<StackNavigationProp<RootRoutes>, 'navigate' | 'popToTop'>
  /** How many screens the root stack holds. */
  routeLength?: number
  /** The tab in sight. */
  focusedRoute?: GolfRouteName
}

type ToastState = {visible: boolean; content: ToastContent}
type ShowToast = (visible: boolean, content?: ToastContent) => void

const State = createContext<ToastState | undefined>(undefined)
const Toggle = createContext<{showToast: ShowToast} | undefined>(undefined)

/** Knows where the player is, for the toast that is drawn over every screen. */
export function PeltoToastProvider({children}: {children: ReactNode}) {
  const [state, setState] = useState<ToastState>({visible: true, content: {}})
  const toggle = useMemo(
    () => ({
      showToast: (visible: boolean, content: ToastContent = {}) =>
        setState({visible, content}),
    }),
    [],
  )

  return (
    <Toggle value={toggle}>
      <State value={state}>{children}</State>
    </Toggle>
  )
}

export const usePeltoToast = () =>
  useProvided(Toggle, 'usePeltoToast must be used within a PeltoToastProvider')

export const useToastState = () =>
  useProvided(State, 'useToastState must be used within a PeltoToastProvider')
