import type {ReactNode} from 'react'

export type ProgressiveEliminationWrapperProps = {
  accessToken: string | null | undefined
  anonToken: string | null | undefined
  refreshToken: string | null | undefined
  /** The host's remote configuration. */
  config: unknown
  theme: 'dark' | 'light'
  /** The host's texts. */
  translation: unknown
  children: ReactNode
}

/** What the game's screens stand in. */
export function ProgressiveEliminationWrapper({
  children,
}: ProgressiveEliminationWrapperProps) {
  return children
}
