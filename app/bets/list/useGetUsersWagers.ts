import {useWagerCount} from '@app/bets/data/useWagerCount'
import {useReduxWith} from '@app/store'
import {selectContestById} from '@app/store/selectors'
import {mayHaveMore, usePagedLoad} from '@app/ui/usePagedLoad'
import {managers} from '@services/registry/managers'
import {addGroupings, type WagersByQuestion} from './wagersByQuestion'

const NO_QUESTIONS: WagersByQuestion = {}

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

  // A request without users would bring everybody's wagers.
  const isAsked = getAllWagersForGroup || userIds.length > 0
  const list = usePagedLoad({
    subject:
      isAsked && pass && contestId && groupId
        ? [contestId, groupId, ...userIds].join()
        : undefined,
    version: pass,
    none: NO_QUESTIONS,
    load: page =>
      managers.get('wagerManager').getGroupedWagers({
        contestId,
        groupId,
        pass: pass ?? '',
        page,
        count,
        userIds: getAllWagersForGroup ? [] : [...userIds],
      }),
    merge: (held, page) => addGroupings(held, page.wagerGroupings),
    mayLoadMore: (held, last) =>
      mayHaveMore(last, {shown: Object.keys(held).length, count}),
  })
  /** The scoring that the rows are of. */
  return {...list, pass: list.heldVersion ?? pass}
}
