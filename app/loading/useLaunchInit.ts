import {useRedux} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {fetchUser} from '@app/store/thunks/user'
import {start} from '@platform/async/start'
import {deviceEvents} from '@platform/deviceEvents'
import {useRead} from '@platform/reads/useRead'
import {useSession} from '@platform/session/useSession'
import {useEffect, useReducer} from 'react'
import {load} from './load'
import {myMemberships} from './myLeagues'
import {refreshExpiredSession} from './refreshExpiredSession'
import {useContestEntries} from './useContestEntries'
import {useCurrentContest} from './useCurrentContest'
import {useHeldQuestions} from './useHeldQuestions'
import {useHomeCards} from './useHomeCards'
import {useLiveQuestions} from './useLiveQuestions'
import {useMyGroups} from './useMyGroups'
import {usePreLoadComponents} from './usePreLoadComponents'
import {useTarnelLiveGroups} from './useTarnelLiveGroups'

/**
 * Fills the store for a signed-in player. The loads chain: the contests make one of them the
 * current one, which brings its cards, groups and questions.
 */
export function useLaunchInit(): void {
  const userId = useRedux(selectUserId)

  const [profileChanges, countChange] = useReducer(
    (count: number) => count + 1,
    0,
  )

  useEffect(() => start(refreshExpiredSession), [])
  // The fantasy section lets the player change their name and picture too.
  useEffect(() => deviceEvents.on('profileChanged', countChange), [])
  useRead({...load('player', [], fetchUser), refresh: profileChanges})
  useRead(myMemberships(userId ?? undefined))
  useMyGroups()
  useTarnelLiveGroups()
  // Whether a live question is answered can't wait for the player's record.
  useContestEntries(useSession()?.userId)
  usePreLoadComponents()
  useHomeCards()
  useCurrentContest()
  useLiveQuestions()
  useHeldQuestions()
}
