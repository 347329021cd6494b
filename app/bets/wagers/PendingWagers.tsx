import {PageFooter} from '@app/bets/data/PageFooter'
import {usePagedLoad} from '@app/bets/data/usePagedLoad'
import {useWagerRecords} from '@app/bets/data/useWagerRecords'
import {useConfig} from '@app/config/useConfig'
import {FailedContent} from '@app/ui/FailedContent'
import {MissingContent} from '@app/ui/MissingContent'
import {Spinner} from '@app/ui/Spinner'
import {appState} from '@platform/appState'
import {List} from '@platform/list'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {ServerSideEvents} from '@services/shared/enums'
import type {Wager} from '@services/shared/records'
import {useCallback, useEffect, useMemo, useRef} from 'react'
import {useSSE} from './useSSE'
import {emptyList, wagerList} from './wagerList'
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
  const i18n = useI18n()
  const config = useConfig()
  const {wagers, ...list} = usePendingMatchupWagers(of)
  useReloadOnScoring(list.reload, disableSSE)
  const {questions, choices, players, isLoading, hasFailed} = useWagerRecords({
    ...of,
    wagers,
  })
  const rows = useMemo(() => {
    const given = {questions, choices, players, config, i18n}
    return wagers.map(wager => pendingRow(wager, given))
  }, [wagers, questions, choices, players, config, i18n])

  if (list.isLoading || (isLoading && !hasFailed)) return <Spinner />
  if (list.hasFailed && rows.length === 0) {
    return <FailedContent isRetrying={list.isReloading} onRetry={list.reload} />
  }
  return (
    <List
      rows={rows}
      {...wagerList}
      contentStyle={[wagerList.contentStyle, {paddingBottom: 16}]}
      empty={
        <MissingContent
          {...emptyList}
          message={i18n.t('leagueMatchup.pendingTab.noPendingBets')}
        />
      }
      footer={<PageFooter {...list} isPaging={hasFailed} />}
      onRefresh={list.reload}
      isRefreshing={list.isReloading}
    />
  )
}

/** All of them come at once. */
function usePendingMatchupWagers(of: Omit<PendingWagersProps, 'disableSSE'>) {
  const {contestId, groupId, userId} = of
  const ids = [contestId, groupId, userId]
  const {rows: wagers, ...list} = usePagedLoad({
    subject: ids.every(Boolean) ? ids.join() : undefined,
    none: NO_WAGERS,
    load: () => managers.get('wagerManager').getPendingWagersForUser(of),
    merge: (_, page) => page.wagers ?? NO_WAGERS,
    mayLoadMore: () => false,
  })
  return {wagers, ...list}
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
