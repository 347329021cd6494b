import {useRedux} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {fetchUser} from '@app/store/thunks/user'
import {deviceEvents} from '@platform/deviceEvents'
import {useRead} from '@platform/reads/useRead'
import {useEffect, useReducer} from 'react'
import {load} from './load'
import {useContestEntries} from './useContestEntries'
import {useCurrentContest} from './useCurrentContest'
import {useHeldQuestions} from './useHeldQuestions'
import {useHomeCards} from './useHomeCards'
import {useLeagueDetails} from './useLeagueDetails'
import {useLeagueMemberships} from './useLeagueMemberships'
import {useLiveQuestions} from './useLiveQuestions'
import {useMyGroups} from './useMyGroups'
import {usePreLoadComponents} from './usePreLoadComponents'
import {useTarnelLiveGroups} from './useTarnelLiveGroups'

/**
 * Fills the store for a signed-in player, or brings it up to date. The loads chain: the contests make
 * one of them the current one, which brings its cards, groups and questions.
 */
export function useLaunchInit(): void {
  const userId = useRedux(selectUserId)

  const [profileChanges, countChange] = useReducer(
    (count: number) => count + 1,
    0,
  )

  // The fantasy section lets the player change their name and picture too.
  useEffect(() => deviceEvents.on('profileChanged', countChange), [])
  useRead({...load('player', [], fetchUser), refresh: profileChanges})
  useLeagueMemberships({userId})
  useMyGroups()
  useTarnelLiveGroups()
  useContestEntries(userId)
  usePreLoadComponents()
  useLeagueDetails()
  useHomeCards()
  useCurrentContest()
  useLiveQuestions()
  useHeldQuestions()
}
