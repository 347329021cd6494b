import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {EntryViewTypes} from '@dfs/enums/entries'
import {openModalV2} from '@dfs/navigation/modals'
import type {EntryOwner, FantasyEntry} from '@dfs/store/records'
import {useCallback} from 'react'

/** Opens an entry over the list that it was chosen from. */
export function useExpandEntry({
  contestId,
  overrideEntry,
  forHistory,
  view,
  componentId,
}: {
  contestId: string
  /** Of a list that the store doesn't hold. */
  overrideEntry?: FantasyEntry
  forHistory?: boolean
  view?: EntryViewTypes
  componentId?: string
}) {
  return useCallback(
    ({entryId, user}: {entryId: string; user?: EntryOwner | null}): void => {
      const entry = {entryId, contestId, overrideEntry, user}
      const props = {...entry, forHistory, view, componentId}
      openModalV2({screen: NAVIGATION_SCREENS.ENTRIES.MODAL, props})
    },
    [contestId, overrideEntry, forHistory, view, componentId],
  )
}
