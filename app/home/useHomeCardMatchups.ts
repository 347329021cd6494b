import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {useGolfDispatch, useRedux} from '@app/store'
import {getMatchupsForGroupAndContest} from '@app/store/documents/matchups'
import {selectLastCompletedPass, selectUserId} from '@app/store/selectors'
import {setMatchups} from '@app/store/slices/matchups'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import {fetchContestEntriesForGroups} from '@app/store/thunks/entries'
import {useLatest} from '@platform/async/latest'
import {keepAsking} from '@platform/async/untilAnswered'
import {useFocusEffect} from '@react-navigation/native'
import type {Matchup} from '@services/shared/records'
import {useCallback, useEffect, useState} from 'react'

const BETWEEN = '\n'

/**
 * Keeps the matchups and entries of these groups in one contest up to date: when
 * the screen comes into view, and when what is asked for changes.
 */
export function useHomeCardMatchups({
  leagueId,
  contestId,
  onlyCurrentUser = true,
}: {
  leagueId: string | readonly string[] | undefined
  contestId: string | undefined
  onlyCurrentUser?: boolean
}) {
  const dispatch = useGolfDispatch()
  const url = useConfig()?.defaults?.urls?.graphql
  const userId = useRedux(selectUserId)
  const lastPass = useRedux(selectLastCompletedPass)
  const latest = useLatest()
  const [isLoading, setIsLoading] = useState(false)
  // As one text: what is fetched changes the store, and with it the caller's list.
  const wanted = GroupUtil.removeInitializedFromIdArray(
    [leagueId ?? []].flat(),
  ).join(BETWEEN)

  const load = useCallback(async () => {
    if (!url || !wanted || !contestId || !userId) return
    setIsLoading(true)
    const variables = {
      ids: wanted.split(BETWEEN),
      contestIds: [contestId],
      ...(onlyCurrentUser && {userId}),
    }
    const answer = await latest(() =>
      askGraphQL<{groups: {matchups?: Matchup[]}[]}>(url, {
        query: getMatchupsForGroupAndContest,
        operationName: res.Query.GetMatchupsForGroupAndContest,
        variables,
      }),
    )
    // A newer request has taken over, and the flag with it.
    if (!answer) return
    if (answer.groups?.length) {
      const matchups = answer.groups.flatMap(group => group.matchups ?? [])
      dispatch(setMatchups({matchups}))
    }
    setIsLoading(false)
  }, [dispatch, latest, url, wanted, contestId, userId, onlyCurrentUser])

  useFocusEffect(useCallback(() => keepAsking(load), [load]))

  const place = `${contestId} ${wanted}`
  const [read, setRead] = useState<Record<string, true>>({})
  // biome-ignore lint/correctness/useExhaustiveDependencies: a completed pass changes the entries' scores
  useEffect(() => {
    if (!wanted || !contestId) return
    const groupIds = wanted.split(BETWEEN)
    return keepAsking(async () => {
      await dispatch(fetchContestEntriesForGroups({contestId, groupIds}))
      setRead(before => ({...before, [place]: true}))
    })
  }, [dispatch, contestId, wanted, place, lastPass])

  return {isLoading, hasEntries: !wanted || place in read}
}
