import {mayHaveMore, usePagedLoad} from '@app/bets/data/usePagedLoad'
import {useWagerCount} from '@app/bets/data/useWagerCount'
import {useGolfSelected} from '@app/store'
import {selectContestById} from '@app/store/selectors'
import {eventLogger} from '@platform/eventLogger'
import {managers} from '@services/registry/managers'
import {useEffect} from 'react'
import {addGroupings, type WagersByQuestion} from './wagersByQuestion'

type UsersWagers = {
  userIds: readonly string[]
  contestId: string
  groupId: string
  getAllWagersForGroup: boolean
}

const NO_QUESTIONS: WagersByQuestion = {}

/** The players' wagers as of the last scoring, by question. */
export function useGetUsersWagers({
  userIds,
  contestId,
  groupId,
  getAllWagersForGroup,
}: UsersWagers) {
  const count = useWagerCount()
  const pass = useGolfSelected(selectContestById, contestId)?.lastCompletedPass
  const known = userIds.filter(Boolean)
  useReportOfNobody({userIds, contestId, groupId, getAllWagersForGroup})

  // A request without users would bring everybody's wagers.
  const isAsked = getAllWagersForGroup || known.length > 0
  const list = usePagedLoad({
    subject:
      isAsked && pass && contestId && groupId
        ? [contestId, groupId, ...known].join()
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
        userIds: getAllWagersForGroup ? [] : known,
      }),
    merge: (held, page) => addGroupings(held, page.wagerGroupings),
    mayLoadMore: (held, last) =>
      mayHaveMore(last, {shown: Object.keys(held).length, count}),
  })
  /** The scoring that the rows are of. */
  return {...list, pass: list.heldVersion ?? pass}
}

function useReportOfNobody(params: UsersWagers): void {
  const hasNobody = params.userIds.some(id => !id)
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => {
    if (!hasNobody) return
    eventLogger.error({
      message:
        'useGetUsersWagers has empty userId Array. Intercepting before it gets to the web service.',
      params,
    })
  }, [hasNobody])
}
