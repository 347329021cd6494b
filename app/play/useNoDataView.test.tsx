/*
 * Follows useNoDataView through one rendered hook while the store changes beneath it. The steps
 * build on each other: the card alone opens its royale, another royale stays unknown until the
 * player and their entries are known, and royales that are missing or closed stay unknown too.
 */
import {res} from '@app/constants/res'
import {GolfSide} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setContests} from '@app/store/slices/contests'
import {addEntry} from '@app/store/slices/entries'
import {setHomeRoyaleCards} from '@app/store/slices/homeScreen'
import {addLeague} from '@app/store/slices/leagues'
import {
  noteAnswered,
  setCurrentContestId,
  setCurrentLeagueId,
} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {subjects} from '@app/store/subjects'
import type {GolfContest, GolfEntry, Group} from '@services/shared/records'
import {act, renderHook} from '@testing-library/react-native'
import {useNoDataView} from './useNoDataView'

test('the royale that its card leads to is open before the player’s entry has come', () => {
  // Both royales have begun, 24 hours and 1 hour ago; for the first that is 24 × 3,600,000 =
  // 86,400,000 ms before now.
  for (const [_id, hours] of [
    ['weekdays', 24],
    ['weekend', 1],
  ] as const) {
    const startDate = new Date(Date.now() - hours * 3_600_000).toISOString()
    const league = {_id, type: 'subContest', details: {startDate}} as Group
    store.dispatch(addLeague({league}))
  }
  const extendedFields = {
    bettingState: res.Contests.bettingStates.bettingStateLive,
  }
  const contest = {_id: 'open', extendedFields} as GolfContest
  store.dispatch(setContests({contests: [contest]}))
  store.dispatch(setCurrentContestId({currentContestId: 'open'}))
  // No entry is in the store yet, so this card is the only sign that the player is in the weekend
  // royale.
  const card = {
    groupId: 'weekend',
    royaleCenterButtonActionVariant: 'goToPlay',
  } as const
  store.dispatch(
    setHomeRoyaleCards({HomeRoyaleControl: {homeRoyaleCards: [card]}}),
  )
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'weekend'}))
  // No matchup, and that is certain, so the hook passes on false and not undefined.
  const week = {matchup: undefined, areMatchupsUnknown: false}
  const {result} = renderHook(() => useNoDataView(week), {wrapper: GolfSide})
  // An empty result means that there is no text to show and nothing left to find out.
  expect(result.current).toEqual({})

  // Being in one doesn't open the other.
  const entry: GolfEntry = {
    _id: 'e',
    type: 'subContest',
    groupIds: ['weekend'],
  }
  // The weekdays royale has no card, so the answer now has to come from the entries.
  act(() => {
    store.dispatch(addEntry({entry}))
    store.dispatch(setCurrentLeagueId({currentLeagueId: 'weekdays'}))
  })
  // Without the player's own record nobody knows whose entries are theirs.
  expect(result.current).toEqual({isUnknown: true})
  // With the user set and the entries noted as answered, a missing weekdays entry is a plain no,
  // and the text asks the player to join.
  act(() => {
    store.dispatch(setUser({user: {_id: 'me'}}))
    store.dispatch(noteAnswered([subjects.entries('open', 'me')]))
  })
  expect(result.current.i18nKey).toMatch('joinSubContest')

  // A card may come before its royale, and the next royales after the last one’s end.
  const over = {_id: 'over', type: 'subContest', status: 'closed'} as const
  store.dispatch(addLeague({league: over}))
  // The league 'late' is never added to the store, while 'over' is there but closed.
  for (const currentLeagueId of ['late', 'over']) {
    act(() => {
      store.dispatch(setCurrentLeagueId({currentLeagueId}))
    })
    expect(result.current).toEqual({isUnknown: true})
  }
})
