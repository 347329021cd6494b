import {usePagedLoad} from '@app/ui/usePagedLoad'
import {appState} from '@platform/appState'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {ServerSideEvents} from '@services/shared/enums'
import type {Wager} from '@services/shared/records'
import {useCallback, useEffect, useRef} from 'react'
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

const NO_WAGERS: Wager[] = []

/** A player's open wagers in one contest and group. */
export function PendingWagers({disableSSE = false, ...of}: PendingWagersProps) {
  const list = usePendingMatchupWagers(of)
  useReloadOnScoring(list.reload, disableSSE)
  return (
    <NamedWagers
      contestId={of.contestId}
      list={list}
      toRow={pendingRow}
      emptyText={useI18n().t('leagueMatchup.pendingTab.noPendingBets')}
    />
  )
}

/** All of them come at once. */
function usePendingMatchupWagers(of: Omit<PendingWagersProps, 'disableSSE'>) {
  const {contestId, groupId, userId} = of
  const ids = [contestId, groupId, userId]
  return usePagedLoad({
    subject: ids.every(Boolean) ? ids.join() : undefined,
    none: NO_WAGERS,
    load: () => managers.get('wagerManager').getPendingWagersForUser(of),
    merge: (_, page) => page.wagers ?? NO_WAGERS,
    mayLoadMore: () => false,
  })
}

function useReloadOnScoring(reload: () => void, isDisabled: boolean): void {
  const newest = useRef(reload)
  useEffect(() => {
    newest.current = reload
  })
  const onScoring = useCallback(() => newest.current(), [])
  useSSE({
    callback: isDisabled ? undefined : onScoring,
    eventName: ServerSideEvents.LEADERBOARD_CREATED_EVENT,
  })
  useEffect(() => {
    if (isDisabled) return
    // No event is heard while the app is away.
    return appState.onChange(phase => {
      if (phase === 'active') newest.current()
    })
  }, [isDisabled])
}
