import {PageFooter} from '@app/bets/data/PageFooter'
import {usePagedLoad} from '@app/bets/data/usePagedLoad'
import {useWagerCount} from '@app/bets/data/useWagerCount'
import {useWagerRecords} from '@app/bets/data/useWagerRecords'
import {useConfig} from '@app/config/useConfig'
import {useGolfSelected} from '@app/store'
import {selectContestById} from '@app/store/selectors'
import {FailedContent} from '@app/ui/FailedContent'
import {MissingContent} from '@app/ui/MissingContent'
import {Spinner} from '@app/ui/Spinner'
import {List} from '@platform/list'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import type {Wager} from '@services/shared/records'
import {isDefined} from '@services/shared/values'
import uniqBy from 'lodash/uniqBy'
import {useMemo} from 'react'
import {emptyList, wagerList} from './wagerList'
import {resolvedRow} from './wagerRows'

type ResolvedWagersProps = {contestId: string; groupId: string; userId: string}

const NO_WAGERS: Wager[] = []

/** A player's settled wagers in one contest and group. */
export function ResolvedWagers(props: ResolvedWagersProps) {
  const i18n = useI18n()
  const config = useConfig()
  const {wagers, ...list} = useResolvedMatchupWagers(props)
  const {questions, choices, players, isLoading} = useWagerRecords({
    ...props,
    wagers,
  })
  const rows = useMemo(() => {
    const given = {questions, choices, players, config, i18n}
    return wagers.map(wager => resolvedRow(wager, given)).filter(isDefined)
  }, [wagers, questions, choices, players, config, i18n])

  if (list.isLoading || (isLoading && rows.length === 0)) return <Spinner />
  if (list.hasFailed && rows.length === 0) {
    return <FailedContent isRetrying={list.isReloading} onRetry={list.reload} />
  }
  return (
    <List
      rows={rows}
      {...wagerList}
      empty={
        <MissingContent
          {...emptyList}
          message={i18n.t('leagueMatchup.resultsTab.noResolvedBets')}
        />
      }
      footer={<PageFooter {...list} isPaging={list.isPaging || isLoading} />}
      onEndReached={list.loadMore}
      onRefresh={list.reload}
      isRefreshing={list.isReloading}
    />
  )
}

function useResolvedMatchupWagers({
  contestId,
  groupId,
  userId,
}: ResolvedWagersProps) {
  const count = useWagerCount()
  const pass = useGolfSelected(selectContestById, contestId)?.lastCompletedPass
  const isComplete = [contestId, groupId, userId, pass].every(Boolean)

  const {rows: wagers, ...list} = usePagedLoad({
    subject: isComplete ? [contestId, groupId, userId].join() : undefined,
    version: pass,
    none: NO_WAGERS,
    load: page =>
      managers.get('wagerManager').getCompletedWagers({
        contestId,
        groupId,
        userId,
        pass: pass ?? '',
        page,
        count,
      }),
    merge: (held, page) => uniqBy([...held, ...(page.wagers ?? [])], '_id'),
    mayLoadMore: (held, last) => held.length >= count && !!last.wagers?.length,
  })
  return {wagers, ...list}
}
