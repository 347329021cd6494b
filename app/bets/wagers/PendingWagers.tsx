/*
 * Reads a player's open wagers in a single page and hands them to the shared list with the row
 * maker for pending ones. The same read is asked for again when a leaderboard event is heard and
 * when the event stream opens, unless the caller has disabled that.
 */
import {usePages} from '@platform/reads/usePages'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {ServerSideEvents} from '@services/shared/enums'
import type {Wager} from '@services/shared/records'
import {NamedWagers} from './NamedWagers'
import {useSSE} from './useSSE'
import {pendingRow} from './wagerRows'

type PendingWagersProps = {
  userId: string
  contestId: string
  groupId: string
  /** Then a new scoring doesn't reload the list. */
  disableSSE?: boolean
}

/**
 * One shared array keeps its identity between draws; a fresh [] each time would make the memoised
 * rows of NamedWagers be computed again.
 */
const NO_WAGERS: Wager[] = []

/** A player's open wagers in one contest and group. */
export function PendingWagers({disableSSE = false, ...of}: PendingWagersProps) {
  const list = usePendingMatchupWagers(of)
  useSSE({
    callback: disableSSE ? undefined : list.readSoon,
    eventName: ServerSideEvents.LEADERBOARD_CREATED_EVENT,
    onOpened: list.readSoon,
  })
  return (
    <NamedWagers
      contestId={of.contestId}
      list={list}
      toRow={pendingRow}
      emptyText={useI18n().t('leagueMatchup.pendingTab.noPendingBets')}
    />
  )
}

function usePendingMatchupWagers(of: Omit<PendingWagersProps, 'disableSSE'>) {
  const {contestId, groupId, userId} = of
  const ids = [contestId, groupId, userId]
  // The key stays undefined while one of the three ids is empty.
  const {pages, ...list} = usePages({
    key: ids.every(Boolean) ? ['golf', 'pending wagers', ...ids] : undefined,
    ask: () =>
      answered(managers.get('wagerManager').getPendingWagersForUser(of)),
    // All of them come at once.
    hasMore: () => false,
  })
  return {...list, rows: pages[0]?.wagers ?? NO_WAGERS}
}
