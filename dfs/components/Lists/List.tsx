/*
 * Draws menu sections by giving ListSections the ListButton as its row.
 */
import {ListButton} from './ListButton'
import {type ListSection, ListSections} from './ListSections'

/** A menu in sections. */
export function List({data}: {data: readonly ListSection[]}) {
  return <ListSections data={data} row={ListButton} />
}
