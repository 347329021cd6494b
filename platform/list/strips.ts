import type {ListSection, Strip} from './types'

/** Within this many points of its start, a list shows what is added there. */
export const NEAR_START = 20

type Making<Row> = {
  rowKey: (row: Row, index: number) => string
  rowType?: (row: Row) => string
  hasHeaders: boolean
}

/** All sections as one list. */
export function stripsOf<Row, Section extends ListSection<Row>>(
  sections: readonly Section[],
  {rowKey, rowType, hasHeaders}: Making<Row>,
): Strip<Row, Section>[] {
  return sections.flatMap((section): Strip<Row, Section>[] => {
    const rows = section.rows.map(
      (row, index) =>
        ({
          key: `${section.key}/${rowKey(row, index)}`,
          type: `row/${rowType?.(row) ?? ''}`,
          row,
          index,
        }) as const,
    )
    if (!hasHeaders) return rows
    return [{key: section.key, type: 'header', section}, ...rows]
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
