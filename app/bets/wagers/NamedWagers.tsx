/*
 * Turns a list of wagers into drawn rows, shared by the open and the settled wagers. The caller
 * brings the read of the wagers and the function that makes a row; the records that name question,
 * choice and player are read here. Both reads are merged, so loading and failure of either reach
 * the same wrapper and footer.
 */
import {useWagerRecords} from '@app/bets/data/useWagerRecords'
import {useConfig} from '@app/config/useConfig'
import {MissingContent} from '@app/ui/MissingContent'
import {OnceRead} from '@app/ui/OnceRead'
import {PageFooter} from '@app/ui/PageFooter'
import {together} from '@app/ui/together'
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
  // The row function may return undefined, and such wagers are dropped here. That can leave no
  // rows although wagers have arrived.
  const rows = useMemo(() => {
    const given = {questions, choices, players, config, i18n}
    return wagers.map(wager => toRow(wager, given)).filter(isDefined)
  }, [wagers, toRow, questions, choices, players, config, i18n])

  const read = together(list, names)
  // A row normally needs both texts to count as named. Once reading the names has failed, one of
  // them is enough, so partly named rows aren't held back.
  const isAnyNamed = rows.some(({title, subtitle}) =>
    names.hasFailed ? title || subtitle : title && subtitle,
  )
  // With one named row the wrapper gets an empty list of reads and has nothing to wait for. Paging
  // is left out of the refresh indicator, as the footer shows it.
  return (
    <OnceRead of={isAnyNamed ? [] : read}>
      <List
        rows={rows}
        {...wagerList}
        empty={<MissingContent {...emptyList} message={emptyText} />}
        footer={
          <PageFooter {...read} isPaging={list.isPaging || names.isLoading} />
        }
        onEndReached={list.readMore}
        onRefresh={list.readNow}
        isRefreshing={list.isReading && !list.isPaging}
      />
    </OnceRead>
  )
}
