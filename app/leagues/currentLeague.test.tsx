/*
 * Checks which league becomes the current one, as leagues start and finish, royales are entered
 * and the player chooses. Each test fills the real store with hold, adds entries and choices by
 * dispatching, lets playOn decide, and reads the current id back. The visit's memory is mocked, so
 * that a reload can be played through by giving what was kept and reading what would be kept next.
 * Two hooks are rendered as well, the one that restores the league and the one that holds it while
 * its home is open.
 */
import {GolfSide} from '@app/live/testing/golfSide'
import {useKeptLeague} from '@app/loading/useKeptLeague'
import {resetAllStateAction, store} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {addEntry} from '@app/store/slices/entries'
import {setLeagues} from '@app/store/slices/leagues'
import {setCurrentLeagueId, setHasLoadedAllLeagues} from '@app/store/slices/ui'
import {keep, recall} from '@platform/visit'
import type {GolfEntry, Group} from '@services/shared/records'
import {act, renderHook} from '@testing-library/react-native'
import {playOn, selectPlaying, useOpenHome} from './currentLeague'

jest.mock('@platform/visit', () => ({keep: jest.fn(), recall: jest.fn()}))

type Status = NonNullable<Group['status']>

/**
 * The year sets the order: a league of 2020 comes before one of 2021.
 */
const league = (_id: string, status: Status, year: number): Group => ({
  _id,
  type: 'matchup',
  status,
  audit: {createdDate: `${year}-01-01T00:00:00Z`},
})
const royale: Group = {
  _id: 'royale',
  type: 'subContest',
  status: 'active',
  // Picks are taken before the start.
  details: {startDate: '2999-01-01T00:00:00Z'},
}

/**
 * Starts from an empty store. The royale is put in each time, but it doesn't count as playing
 * until enterRoyale adds an entry.
 */
function hold({older, newer}: {older?: Status; newer?: Status}): void {
  store.dispatch(resetAllStateAction())
  const leagues = {
    ...(older && {older: league('older', older, 2020)}),
    ...(newer && {newer: league('newer', newer, 2021)}),
    royale,
  }
  store.dispatch(setLeagues({leagues}))
  // Without this selectPlaying leaves out the royales, entered or not.
  store.dispatch(setHasLoadedAllLeagues({hasLoadedAllLeagues: true}))
}
const enterRoyale = (userId?: string) =>
  store.dispatch(
    addEntry({
      entry: {_id: 'e', type: 'subContest', groupIds: ['royale'], userId},
    }),
  )
/**
 * Sets the league as a player does, without the isAutomatic mark that playOn adds.
 */
const choose = (currentLeagueId: string) =>
  store.dispatch(setCurrentLeagueId({currentLeagueId}))
const current = () => selectCurrentLeagueId(store.getState())

test.each<[string, Parameters<typeof hold>[0], string, string]>([
  ['the oldest that plays', {older: 'active', newer: 'active'}, '', 'older'],
  [
    'not a finished one',
    {older: 'seasonCompleted', newer: 'active'},
    '',
    'newer',
  ],
  [
    'not one that gathers',
    {older: 'registration', newer: 'active'},
    '',
    'newer',
  ],
  [
    'the royale, when no league plays',
    {older: 'seasonCompleted'},
    '',
    'royale',
  ],
  [
    'the player’s own choice',
    {older: 'active', newer: 'active'},
    'newer',
    'newer',
  ],
  [
    'a finished one no longer',
    {older: 'closed', newer: 'active'},
    'older',
    'newer',
  ],
])('the current league is %s', (_, leagues, chosen, expected) => {
  hold(leagues)
  enterRoyale()
  if (chosen) choose(chosen)
  // Needs no await: playOn has none inside, so the store has changed when dispatch returns. In the
  // last row the chosen older league is closed and nothing holds it, so newer, the first that
  // plays, takes over.
  store.dispatch(playOn())
  expect(current()).toBe(expected)
})

test('one can play in active leagues, and in the royales that one has entered for this week', () => {
  hold({older: 'registration', newer: 'active'})
  const more = {
    other: {...royale, _id: 'other'},
    former: {...royale, _id: 'former'},
  }
  // Adds to the leagues held before: newer and royale are still expected below.
  store.dispatch(setLeagues({leagues: more}))
  const playing = () => selectPlaying(store.getState())
  expect(playing()).toEqual(['newer'])
  enterRoyale()
  const entry: GolfEntry = {
    _id: 'last week',
    type: 'subContest',
    groupIds: ['former'],
    contestId: 'last week',
  }
  store.dispatch(addEntry({entry}))
  // The other royale was never entered, and the former one only with an entry for last week's
  // contest.
  expect(playing()).toEqual(['newer', 'royale'])
})

describe('after a reload in the royale, before its entry is read', () => {
  beforeEach(() => {
    hold({older: 'active', newer: 'active'})
    jest.mocked(recall).mockReturnValue('royale')
    renderHook(useKeptLeague, {wrapper: GolfSide})
    // No entry is there yet, so playOn can only pick among the leagues and takes older.
    store.dispatch(playOn())
  })
  // The second argument of keep is a function that gives the value to keep; calling that of the
  // last call shows what another reload would find.
  const nextReloadFinds = () => jest.mocked(keep).mock.lastCall?.[1]()

  test('the royale comes back, also with a second reload', () => {
    // Older is current for now, but the royale must remain the kept one, or a second reload would
    // lose it.
    expect([current(), nextReloadFinds()]).toEqual(['older', 'royale'])
    act(() => void enterRoyale())
    expect([current(), nextReloadFinds()]).toEqual(['royale', 'royale'])
  })

  // Older is already current by itself, so its row shows that an explicit choice counts even when
  // the id doesn't change.
  test.each(['older', 'newer'])('the player’s choice of the %s holds', id => {
    act(() => void choose(id))
    act(() => void enterRoyale())
    expect([current(), nextReloadFinds()]).toEqual([id, id])
  })
})

test('another player’s royale is none of one’s own', () => {
  hold({older: 'registration'})
  enterRoyale('somebody else')
  store.dispatch(playOn())
  // Nothing plays here, so playOn falls back to the first matchup league, though it still gathers
  // players.
  expect(current()).toBe('older')
})

test('a finished league is the current one only while its home is open', () => {
  hold({older: 'seasonCompleted', newer: 'active'})
  enterRoyale()
  choose('royale')
  const {result, unmount} = renderHook(() => useOpenHome('older'), {
    wrapper: GolfSide,
  })
  // Older is finished, but its open home holds it, so this changes nothing.
  store.dispatch(playOn())
  expect(result.current).toBe(true)
  expect(current()).toBe('older')
  unmount()
  // Closing the home passes on the league that was current before. Newer comes first among those
  // that play, so without that preference it would be chosen.
  expect(current()).toBe('royale')
})
