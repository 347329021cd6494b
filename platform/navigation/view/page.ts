import type {ReactNode} from 'react'

/** One sheet in a pile of them: a screen of a stack, or a modal over the root. */
export type Page = {
  key: string
  presentation: 'push' | 'modal' | 'fullScreenModal' | 'transparentModal'
  /** Phones show it without a motion; a browser never moves the first page. */
  isStill?: boolean
  canSwipe: boolean
  /** It has come to rest. Only phones tell. */
  onAppeared?: () => void
  /** The phone has already taken the page away. */
  onSwiped: () => void
  onSwipeRefused?: () => void
  content: ReactNode
}

export type PagesProps = {pages: readonly Page[]}

export type OverlayLayerProps = {
  /** The key of the overlay that wants an answer before anything else. */
  question: string | undefined
  /** How many modals have come so far. */
  cards: number
  children: ReactNode
}

export type TabPagesProps = {
  pages: readonly {key: string; content: ReactNode}[]
  selected: string | undefined
}
