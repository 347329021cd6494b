import {res} from '@app/constants/res'
import {GolfSide} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setContests} from '@app/store/slices/contests'
import {addEntry} from '@app/store/slices/entries'
import {setHomeRoyaleCards} from '@app/store/slices/homeScreen'
import {addLeague} from '@app/store/slices/leagues'
import {setCurrentContestId, setCurrentLeagueId} from '@app/store/slices/ui'
import type {GolfContest, GolfEntry, Group} from '@services/shared/records'
import {act, renderHook} from '@testing-library/react-native'
import {useNoDataView} from './useNoDataView'

test('the royale that its card leads to is open before the player’s entry has come', () => {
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
  const card = {
    groupId: 'weekend',
    royaleCenterButtonActionVariant: 'goToPlay',
  } as const
  store.dispatch(
    setHomeRoyaleCards({HomeRoyaleControl: {homeRoyaleCards: [card]}}),
  )
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'weekend'}))
  const week = {matchup: undefined, areMatchupsUnknown: false}
  const {result} = renderHook(() => useNoDataView(week), {wrapper: GolfSide})
  expect(result.current).toEqual({})

  // Being in one doesn't open the other.
  const entry: GolfEntry = {
    _id: 'e',
    type: 'subContest',
    groupIds: ['weekend'],
  }
  act(() => {
    store.dispatch(addEntry({entry}))
    store.dispatch(setCurrentLeagueId({currentLeagueId: 'weekdays'}))
  })
  expect(result.current.i18nKey).toMatch('joinSubContest')
})
