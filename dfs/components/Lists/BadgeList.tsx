// No screen uses it.

import {BadgeListButton} from './BadgeListButton'
import {type ListSection, ListSections} from './ListSections'

/** A menu in sections, each row with a large picture. */
export function BadgeList({data}: {data: readonly ListSection[]}) {
  return <ListSections data={data} row={BadgeListButton} />
}
