/*
 * Reads a player's settled wagers page by page and hands them to the shared list. The contest
 * comes first, since its last completed pass is part of each request; until there is a contest,
 * the state of its read stands in for that of the list.
 */
import {useContest} from '@app/bets/data/useContest'
import {useWagerCount} from '@app/bets/data/useWagerCount'
import {usePages} from '@platform/reads/usePages'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import uniqBy from 'lodash/uniqBy'
import {useMemo} from 'react'
import {NamedWagers} from './NamedWagers'
import {resolvedRow} from './wagerRows'

type ResolvedWagersProps = {contestId: string; groupId: string; userId: string}

/** A player's settled wagers in one contest and group. */
export function ResolvedWagers(of: ResolvedWagersProps) {
  return (
    <NamedWagers
      contestId={of.contestId}
      list={useResolvedMatchupWagers(of)}
      toRow={resolvedRow}
      emptyText={useI18n().t('leagueMatchup.resultsTab.noResolvedBets')}
    />
  )
}

function useResolvedMatchupWagers({
  contestId,
  groupId,
  userId,
}: ResolvedWagersProps) {
  const count = useWagerCount()
  const {contest, ...contestRead} = useContest(contestId)
  const pass = contest?.lastCompletedPass
  // A pass of 0 is falsy as well, so nothing is keyed before a first pass is completed.
  const isComplete = [contestId, groupId, userId, pass].every(Boolean)

  const {pages, ...list} = usePages({
    key: isComplete
      ? ['golf', 'resolved wagers', contestId, groupId, userId]
      : undefined,
    refresh: pass,
    ask: page =>
      answered(
        managers.get('wagerManager').getCompletedWagers({
          contestId,
          groupId,
          userId,
          pass: pass ?? '',
          page,
          count,
        }),
      ),
    // With a count of 10, a first page of 7 ends the list. After a full first page, reading goes
    // on until a page comes back empty.
    hasMore: (last, [first]) =>
      (first?.wagers?.length ?? 0) >= count && !!last.wagers?.length,
  })
  // Pages may overlap when wagers are settled between two requests; the first occurrence of an id
  // is kept, in page order.
  const rows = useMemo(
    () =>
      uniqBy(
        pages.flatMap(({wagers = []}) => wagers),
        '_id',
      ),
    [pages],
  )
  return {...list, ...(!contest && contestRead), rows}
}
