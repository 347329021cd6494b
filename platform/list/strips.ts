import {sameValue} from '@platform/store/sameValue'
import type {ListSection, Strip} from './types'

type Making<Row> = {
  rowKey: (row: Row, index: number) => string
  rowType?: (row: Row) => string
  hasHeaders: boolean
}

/**
 * All sections as one list. What hasn't changed since the `former` strips keeps its object, so
 * only changed rows are drawn again.
 */
export function stripsOf<Row, Section extends ListSection<Row>>(
  sections: readonly Section[],
  {rowKey, rowType, hasHeaders}: Making<Row>,
  former: readonly Strip<Row, Section>[] = [],
): Strip<Row, Section>[] {
  const known = new Map(former.map(strip => [strip.key, strip]))
  const kept = (strip: Strip<Row, Section>) => {
    const old = known.get(strip.key)
    return old && sameValue(old, strip) ? old : strip
  }
  return sections.flatMap(section => {
    const rows = section.rows.map((row, index) =>
      kept({
        key: `${section.key}/${rowKey(row, index)}`,
        type: `row/${rowType?.(row) ?? ''}`,
        row,
        index,
      }),
    )
    if (!hasHeaders) return rows
    return [kept({key: section.key, type: 'header', section}), ...rows]
  })
}

/** Where the row with this number stands among the strips. */
export function placeOfRow(
  strips: readonly Strip<unknown, unknown>[],
  row: number,
): number {
  let passed = -1
  return strips.findIndex(strip => {
    if (strip.type !== 'header') passed++
    return passed === row
  })
}
