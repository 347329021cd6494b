import {EntryTypes} from '@dfs/enums/entries'
import {useStoreSelector} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectUserId} from '@dfs/store/selectors'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {usePages} from '../usePages'
import {useClientBackendService} from '../useService'

const {evergreen, squad, multiLine, pickEm} = EntryTypes
const PAID = [evergreen, squad, multiLine]
const NOTHING = {
  items: [] as FantasyEntry[],
  hasMoreResults: false,
  totalPages: 1,
}

/** The entries that are over, page by page; the free ones come all at once. */
export function useEntryHistory({
  page,
  count,
  userId,
  entryTypes,
  triggerRefresh,
}: {
  page?: number
  count?: number
  /** The signed-in player unless given. */
  userId?: string
  entryTypes?: readonly EntryTypes[]
  /** Any change of it reads the history again. */
  triggerRefresh?: unknown
}) {
  const clientBackendService = useClientBackendService()
  const isSignedIn = useIsSignedIn()
  const ownId = useStoreSelector(selectUserId)
  const player = userId || ownId
  const isFree = !!entryTypes?.includes(pickEm)

  const {
    items,
    totalPages = 1,
    ...list
  } = usePages<FantasyEntry>({
    owner:
      isSignedIn && count ? [ownId, player, count, isFree].join() : undefined,
    page,
    refresh: triggerRefresh,
    atFirst: NOTHING,
    read: async number => {
      if (isFree) {
        const {entries} = await clientBackendService.getFTPEntryHistoryRest({
          userId: player,
        })
        return {...NOTHING, items: entries}
      }
      const {entries = [], _metaData} =
        await clientBackendService.getEntryHistoryRest({
          userId: player,
          entryTypes: PAID,
          page: number,
          count,
        })
      return {
        items: entries,
        hasMoreResults: _metaData?.hasMoreResults ?? false,
        totalPages: Number(_metaData?.totalPages) || 1,
      }
    },
  })
  return {...list, totalPages, entries: items}
}
