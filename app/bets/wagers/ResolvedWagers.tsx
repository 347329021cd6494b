import {useWagerCount} from '@app/bets/data/useWagerCount'
import {useReduxWith} from '@app/store'
import {selectContestById} from '@app/store/selectors'
import {usePagedLoad} from '@app/ui/usePagedLoad'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import type {Wager} from '@services/shared/records'
import uniqBy from 'lodash/uniqBy'
import {NamedWagers} from './NamedWagers'
import {resolvedRow} from './wagerRows'

type ResolvedWagersProps = {contestId: string; groupId: string; userId: string}

const NO_WAGERS: Wager[] = []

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
  const pass = useReduxWith(selectContestById, contestId)?.lastCompletedPass
  const isComplete = [contestId, groupId, userId, pass].every(Boolean)

  return usePagedLoad({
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
}
