import type {ReactElement, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export type ListHandle = {
  scrollToTop(): void
  /** Counted from the first row of all; headers of sections don't count. */
  scrollToRow(index: number): void
}

/** In points along a vertical list. */
export type ScrollPlace = {
  offset: number
  contentHeight: number
  visibleHeight: number
}

/** What every list may have around its rows. */
type ListFrame = {
  header?: ReactElement | null
  footer?: ReactElement | null
  /** In place of the rows when there are none. */
  empty?: ReactElement | null
  /** Points between two rows. */
  gap?: number
  /** Once for each length of the list, half a screen before its end. */
  onEndReached?: () => void
  /** At each step of the scrolling. */
  onScroll?: (place: ScrollPlace) => void
  /** Pulling the list down calls it. */
  onRefresh?: () => void
  isRefreshing?: boolean
  /** Of the sign that turns meanwhile. */
  refreshColor?: string
  /**
   * What a search or a filter has chosen the rows by. While it stays the same, the row in sight
   * stays where it is when others come or go before it.
   */
  choice?: string
  /** The list itself; it fills its parent unless told otherwise. */
  style?: StyleProp<ViewStyle>
  /** Around everything that scrolls. */
  contentStyle?: StyleProp<ViewStyle>
  ref?: Ref<ListHandle>
}

export type ListProps<Row> = ListFrame & {
  rows: readonly Row[]
  /** Unique in the list. */
  rowKey: (row: Row, index: number) => string
  /**
   * An element that leaves the screen is used again for another row of its type. What it holds in
   * a state of its own goes with it, unless the element has the row's `key`.
   */
  renderRow: (row: Row, index: number) => ReactElement | null
  /** Needed when rows are of several makes. */
  rowType?: (row: Row) => string
  /** About how many points a row takes along the list, until it has been drawn. */
  estimatedRowSize?: number
}

export type ListSection<Row> = {key: string; rows: readonly Row[]}

export type SectionedListProps<
  Row,
  Section extends ListSection<Row>,
> = ListFrame & {
  sections: readonly Section[]
  /** Unique in its section. */
  rowKey: (row: Row, index: number) => string
  renderRow: (row: Row, index: number) => ReactElement | null
  renderSectionHeader: (section: Section) => ReactElement | null
}

/** What the drawing list gets: rows, and the headers of sections. */
export type Strip<Row, Section> =
  | {type: 'header'; key: string; section: Section}
  | {type: `row/${string}`; key: string; row: Row; index: number}

export type StripListProps<Row, Section> = ListFrame & {
  strips: readonly Strip<Row, Section>[]
  /** A new function draws every strip in sight anew. */
  draw: (strip: Strip<Row, Section>) => ReactElement | null
  estimatedSize: number
}
