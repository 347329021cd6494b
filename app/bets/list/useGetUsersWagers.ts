/*
 * Reads wagers grouped by question, page by page, and folds the pages into one map. It also tells
 * which scoring the rows are of, so that the read of newer wagers can start from that same point.
 */
import {useWagerCount} from '@app/bets/data/useWagerCount'
import {useReduxWith} from '@app/store'
import {selectContestById} from '@app/store/selectors'
import {mayHaveMore} from '@app/ui/mayHaveMore'
import {usePages} from '@platform/reads/usePages'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {WagerGrouping} from '@services/wagers/WagerService'
import {useMemo, useState} from 'react'
import {addGroupings, type WagersByQuestion} from './wagersByQuestion'

/** The players' wagers as of the last scoring, by question. */
export function useGetUsersWagers({
  userIds,
  contestId,
  groupId,
  getAllWagersForGroup,
}: {
  userIds: readonly string[]
  contestId: string
  groupId: string
  getAllWagersForGroup: boolean
}) {
  const count = useWagerCount()
  const pass = useReduxWith(selectContestById, contestId)?.lastCompletedPass
  // Keeps the value of the first render, whatever the store says later.
  const [firstPass] = useState(pass)

  // A request without users would bring everybody's wagers.
  const isAsked = getAllWagersForGroup || userIds.length > 0
  // The scoring is in `refresh` and not in the key: a new one renews the same list rather than
  // opening another.
  const {pages, ...list} = usePages({
    key:
      isAsked && pass && contestId && groupId
        ? ['golf', 'wagers by question', contestId, groupId, ...userIds]
        : undefined,
    refresh: pass,
    ask: async page => {
      const answer = await answered(
        managers.get('wagerManager').getGroupedWagers({
          contestId,
          groupId,
          pass: pass ?? '',
          page,
          count,
          userIds: getAllWagersForGroup ? [] : [...userIds],
        }),
      )
      // Each page remembers the scoring it was asked for. While the store is at 4 and the rows are
      // still those of 3, the hook returns 3.
      return {...answer, pass}
    },
    // Counts questions, not wagers; one that comes on two pages counts once.
    hasMore: (last, pages) =>
      mayHaveMore(last, {shown: Object.keys(questionsOf(pages)).length, count}),
  })
  return {
    ...list,
    rows: useMemo(() => questionsOf(pages), [pages]),
    /** The scoring that the rows are of; before there are any, the one at which the list opened. */
    pass: pages[0]?.pass ?? firstPass,
  }
}

const questionsOf = (
  pages: readonly {wagerGroupings?: WagerGrouping[]}[],
): WagersByQuestion =>
  pages.reduce<WagersByQuestion>(
    (held, page) => addGroupings(held, page.wagerGroupings),
    {},
  )
