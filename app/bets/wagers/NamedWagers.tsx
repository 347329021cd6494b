import {useWagerRecords} from '@app/bets/data/useWagerRecords'
import {useConfig} from '@app/config/useConfig'
import {FailedContent} from '@app/ui/FailedContent'
import {MissingContent} from '@app/ui/MissingContent'
import {PageFooter} from '@app/ui/PageFooter'
import {Spinner} from '@app/ui/Spinner'
import {start} from '@platform/async/start'
import {List} from '@platform/list'
import type {usePages} from '@platform/reads/usePages'
import {isDefined} from '@platform/values/isDefined'
import {useI18n} from '@services/i18n/useI18n'
import type {Wager} from '@services/shared/records'
import {useMemo} from 'react'
import {emptyList, wagerList} from './wagerList'
import type {pendingRow, resolvedRow} from './wagerRows'

type NamedWagersProps = {
  contestId: string
  list: Omit<ReturnType<typeof usePages>, 'pages'> & {rows: Wager[]}
  toRow: typeof pendingRow | typeof resolvedRow
  emptyText: string
}

/** Wagers on their own, once it is known what each of them is on. */
export function NamedWagers({
  contestId,
  list: {rows: wagers, ...list},
  toRow,
  emptyText,
}: NamedWagersProps) {
  const i18n = useI18n()
  const config = useConfig()
  const {questions, choices, players, ...names} = useWagerRecords({
    contestId,
    wagers,
  })
  const rows = useMemo(() => {
    const given = {questions, choices, players, config, i18n}
    return wagers.map(wager => toRow(wager, given)).filter(isDefined)
  }, [wagers, toRow, questions, choices, players, config, i18n])

  const isNaming = names.isLoading && !names.hasFailed
  const hasFailed = list.hasFailed || names.hasFailed
  const retry = () => {
    if (list.hasFailed) start(list.readNow())
    if (names.hasFailed) names.retry()
  }
  const isAnyWhole = rows.some(({title, subtitle}) => title && subtitle)
  if (list.isLoading || (isNaming && !isAnyWhole)) return <Spinner />
  if (hasFailed && !rows.some(({title, subtitle}) => title || subtitle)) {
    return <FailedContent isRetrying={list.isReading} onRetry={retry} />
  }
  return (
    <List
      rows={rows}
      {...wagerList}
      empty={<MissingContent {...emptyList} message={emptyText} />}
      footer={
        <PageFooter
          isPaging={list.isPaging || isNaming}
          isReading={list.isReading}
          hasFailed={hasFailed}
          readNow={retry}
        />
      }
      onEndReached={list.readMore}
      onRefresh={list.readNow}
      isRefreshing={list.isReading && !list.isPaging}
    />
  )
}
