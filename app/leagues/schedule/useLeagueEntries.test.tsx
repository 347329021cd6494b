/*
 * Holds back the answers to the entries requests, to count how many are open at once for seven
 * active tournaments. It then checks that a later reading of what was missed asks for all seven
 * again.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setContests} from '@app/store/slices/contests'
import {readMissed} from '@platform/reads'
import {session} from '@platform/session'
import type {GolfContest} from '@services/shared/records'
import {act, renderHook} from '@testing-library/react-native'
import {useLeagueEntries} from './useLeagueEntries'

test('a whole season’s entries are asked for five at a time', async () => {
  session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
  const contestIds = ['1', '2', '3', '4', '5', '6', '7']
  const contests = contestIds.map(
    _id => ({_id, status: 'active'}) as GolfContest,
  )
  store.dispatch(setContests({contests}))
  // Each call leaves its resolver here and stays pending until the test runs it, so the count of
  // calls shows how many requests were let through.
  const answers: (() => void)[] = []
  const ask = jest
    .spyOn(managers.entriesManager, 'getContestEntriesByGroups')
    .mockImplementation(
      () => new Promise(resolve => answers.push(() => resolve({entries: []}))),
    )
  renderHook(() => useLeagueEntries({leagueId: 'l', contestIds}), {
    wrapper: GolfSide,
  })
  await act(async () => {})
  expect(ask).toHaveBeenCalledTimes(5)
  // One answer frees one place: five calls become six, and the seventh still waits.
  await act(async () => answers.shift()?.())
  expect(ask).toHaveBeenCalledTimes(6)
  // The seventh call comes only after the held ones are answered. It has to resolve by itself,
  // since nobody would run its resolver.
  ask.mockResolvedValue({entries: []})
  await act(async () => {
    for (const answer of answers) answer()
  })

  // Whoever returns sees what was scored meanwhile.
  ask.mockClear()
  // Clearing the mock dropped the counted calls but kept its resolved value, so seven means one
  // new request for each tournament.
  await act(() => readMissed('golf'))
  expect(ask).toHaveBeenCalledTimes(7)
})
