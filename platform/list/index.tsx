import {type ReactElement, useMemo} from 'react'
import {StripList} from './StripList'
import {stripsOf} from './strips'
import type {ListProps, ListSection, SectionedListProps, Strip} from './types'

/** Points that most of the app's rows have at least. */
const USUAL_SIZE = 64

/** Rows that can outgrow a screen. Only those in sight and a few around them are drawn. */
export function List<Row>({
  rows,
  rowKey,
  rowType,
  renderRow,
  estimatedRowSize = USUAL_SIZE,
  ...frame
}: ListProps<Row>) {
  const sections = useMemo(() => [{key: '', rows}], [rows])
  const strips = useStrips(sections, {rowKey, rowType, hasHeaders: false})
  const draw = useMemo(
    () => (strip: Strip<Row, ListSection<Row>>) =>
      strip.type === 'header' ? null : renderRow(strip.row, strip.index),
    [renderRow],
  )
  return (
    <StripList
      {...frame}
      strips={strips}
      draw={draw}
      estimatedSize={estimatedRowSize}
    />
  )
}

/** The same for rows in sections with headers. No screen uses it. @public */
export function SectionedList<Row, Section extends ListSection<Row>>({
  sections,
  rowKey,
  renderRow,
  renderSectionHeader,
  ...frame
}: SectionedListProps<Row, Section>) {
  const strips = useStrips(sections, {rowKey, hasHeaders: true})
  const draw = useMemo(
    () =>
      (strip: Strip<Row, Section>): ReactElement | null =>
        strip.type === 'header'
          ? renderSectionHeader(strip.section)
          : renderRow(strip.row, strip.index),
    [renderRow, renderSectionHeader],
  )
  return (
    <StripList
      {...frame}
      strips={strips}
      draw={draw}
      estimatedSize={USUAL_SIZE}
    />
  )
}

function useStrips<Row, Section extends ListSection<Row>>(
  sections: readonly Section[],
  making: Parameters<typeof stripsOf<Row, Section>>[1],
) {
  // Callers write the functions of `making` in place, and they say the same at each draw.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  return useMemo(() => stripsOf(sections, making), [sections])
}

export type {
  ListHandle,
  ListProps,
  ListSection,
  ScrollPlace,
} from './types'
