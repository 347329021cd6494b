import {useConfig} from '@app/config/useConfig'
import {GroupUtil} from '@app/domain/groups'
import {load} from '@app/loading/load'
import {useRedux} from '@app/store'
import {selectLastCompletedPass, selectUserId} from '@app/store/selectors'
import {fetchContestEntriesForGroups} from '@app/store/thunks/entries'
import {fetchMatchups} from '@app/store/thunks/matchups'
import {start} from '@platform/async/start'
import {isFinal} from '@platform/http/refusals'
import {useRead} from '@platform/reads/useRead'
import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useEffectEvent, useRef} from 'react'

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
  const url = useConfig()?.defaults?.urls?.graphql
  const userId = useRedux(selectUserId)
  const lastPass = useRedux(selectLastCompletedPass)
  const groupIds = GroupUtil.removeInitializedFromIdArray(
    [leagueId ?? []].flat(),
  )
  const wanted = groupIds.join() || undefined

  const matchups = load(
    'matchups',
    [url, userId ?? undefined, contestId, onlyCurrentUser, wanted],
    () =>
      fetchMatchups(url, {
        ids: groupIds,
        contestIds: [contestId ?? ''],
        ...(onlyCurrentUser && {userId: userId ?? ''}),
      }),
  )
  const {hasAnswer, error, readNow} = useRead(matchups)
  const hasBeenSeen = useRef(false)
  const catchUp = useEffectEvent(() => {
    if (hasBeenSeen.current) start(readNow())
    hasBeenSeen.current = true
  })
  // Other leagues are no return: they are read by themselves.
  useFocusEffect(useCallback(() => catchUp(), []))

  useRead({
    ...load('everybody’s entries', [contestId, wanted], () =>
      fetchContestEntriesForGroups({contestId, groupIds}),
    ),
    // A completed pass changes their scores.
    refresh: lastPass,
  })
  return {
    /** Also between two tries; a refusal says that there are none. */
    areMatchupsUnknown: !!matchups.key && !hasAnswer && !isFinal(error),
  }
}
