/*
 * Loads a player's finished entries through usePages and flattens the pages into one list. The
 * entry types choose between two requests: the paid one passes page and count on, the free one
 * just the player. Signed out, there is no key to read under.
 */
import {EntryTypes} from '@dfs/enums/entries'
import type {EntryHistory} from '@dfs/services/clientBackend/ClientBackendService'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {usePages} from '@platform/reads/usePages'
import uniqBy from 'lodash/uniqBy'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {useClientBackendService} from '../useService'

const {evergreen, squad, multiLine, pickEm} = EntryTypes
const PAID = [evergreen, squad, multiLine]

/** The entries that are over, page by page; the free ones come all at once. */
export function useEntryHistory({
  count,
  userId,
  entryTypes,
  triggerRefresh,
}: {
  /**
   * Missing or 0 leaves the key undefined, as being signed out does.
   */
  count?: number
  /** The signed-in player unless given. */
  userId?: string
  /**
   * Just decides between free and paid: a list with pickEm asks for the free entries, no list or
   * another one for everything in PAID.
   */
  entryTypes?: readonly EntryTypes[]
  /** Any change of it reads the history again. */
  triggerRefresh?: unknown
}) {
  const clientBackendService = useClientBackendService()
  const isSignedIn = useIsSignedIn()
  const ownId = useStoreSelector(selectUserId)
  const player = userId || ownId
  const isFree = !!entryTypes?.includes(pickEm)

  const {pages, hasMore, ...list} = usePages<EntryHistory>({
    key:
      isSignedIn && count
        ? ['fantasy', 'entry history', player, count, isFree]
        : undefined,
    refresh: triggerRefresh,
    ask: page =>
      isFree
        ? clientBackendService.getFTPEntryHistoryRest({userId: player})
        : clientBackendService.getEntryHistoryRest({
            userId: player,
            entryTypes: PAID,
            page,
            count,
          }),
    hasMore: ({_metaData}) => !!_metaData?.hasMoreResults,
  })
  // Of entries with the same _id the first stays, should one turn up on two pages.
  return {
    ...list,
    entries: uniqBy(
      pages.flatMap(({entries = []}) => entries),
      '_id',
    ),
    hasMoreResults: hasMore,
    totalPages: Number(pages.at(-1)?._metaData?.totalPages) || 1,
  }
}
