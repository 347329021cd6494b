/*
 * Passes the host's settings to useAppStartup and its tokens to useTokenManagement, then returns
 * the children as they are, from the first render on and with no wrapper.
 */
import type {ReactNode} from 'react'
import {
  type HostTokens,
  useTokenManagement,
} from '../networking/useTokenManagement'
import {type HostSettings, useAppStartup} from './useAppStartup'

export type HostProps = HostTokens & HostSettings & {children: ReactNode}

/** Its content doesn't wait for the game's start. */
export function App({
  theme,
  config,
  translation,
  accessToken,
  anonToken,
  refreshToken,
  children,
}: HostProps) {
  useAppStartup({theme, config, translation})
  useTokenManagement({accessToken, anonToken, refreshToken})
  return children
}
