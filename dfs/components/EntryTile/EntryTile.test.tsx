/*
 * Renders entry tiles against the real store and loaded texts, and checks which record a tile
 * shows and which parts of it appear. The stored and the given record share an id and differ in
 * their title, so the title on screen tells which one was used. The last test calls pickMarks
 * directly, without rendering.
 */
import {setUserId, store} from '@dfs/store'
import type {EntrySelection, FantasyEntry} from '@dfs/store/records'
import {setEntry} from '@dfs/store/slices/entries'
import {Library} from '@dfs/useCases/renderUseCase'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {act, render, screen} from '@testing-library/react-native'
import {EntryTile, type EntryTileProps} from './EntryTile'
import {pickMarks} from './pickMarks'

/**
 * By default a running pick'em entry that the signed-in user has won. The overrides are spread
 * last, so even an explicit undefined replaces a default.
 */
const titled = (title: string, more: Partial<FantasyEntry> = {}) =>
  ({
    _id: 'e1',
    userId: 'me',
    contestId: 'c1',
    type: 'pickEm',
    status: 'active',
    indicator: 'win',
    header: {
      title: {i18nKey: 'entries.header.title', additionalOptions: {title}},
      standing: {i18nKey: 'entries.payout'},
      score: {i18nKey: 'entries.maxPayout'},
    },
    ...more,
  }) satisfies FantasyEntry

const show = (props: Partial<EntryTileProps>) =>
  render(
    <Library>
      <EntryTile entryId="e1" {...props} />
    </Library>,
  )

// Texts are loaded before anything renders, as the tests look for translated words. The store gets
// its record again for each test.
beforeEach(async () => {
  await loadTexts()
  act(() => {
    store.dispatch(setUserId({userId: 'me'}))
    store.dispatch(setEntry({entry: titled('stored')}))
  })
})

test.each<[string, Partial<EntryTileProps>, string]>([
  ['a live list', {overrideEntry: titled('given')}, 'stored'],
  ['the history', {overrideEntry: titled('given'), forHistory: true}, 'given'],
  ['the history without a record', {forHistory: true}, 'stored'],
  ['recent wins without an owner', {forRecentWins: true}, 'stored'],
])('%s shows the right record', (_, props, title) => {
  show(props)
  expect(screen.getByText(title)).toBeOnTheScreen()
})

// The dot between standing and score stands for the results bar, and "WIN" for the indicator box.
// An indicator without a text must leave out the box without printing its raw key, which the last
// check looks for.
test.each<[string, Partial<FantasyEntry>, boolean, boolean]>([
  ['running', {}, true, true],
  ['still open to changes', {status: 'upcoming'}, false, false],
  ['lost', {indicator: 'lose'}, true, false],
  ['new to this build', {indicator: 'newKind' as never}, true, false],
])('a free entry that is %s', (_, more, hasResults, hasChip) => {
  show({overrideEntry: titled('x', more), forHistory: true})
  expect(!!screen.queryByText('·')).toBe(hasResults)
  expect(!!screen.queryByText('WIN')).toBe(hasChip)
  expect(screen.queryByText(/indicators/)).toBeNull()
})

// Covers both a missing progress record, which leaves out the bar, and one without levels, which
// is passed on to it.
test.each([undefined, {levels: undefined}])(
  'a squad record with the progress %j costs only its bar',
  progressBar => {
    const squad = titled('squad', {type: 'squad', progressBar})
    show({overrideEntry: squad, forHistory: true})
    expect(screen.getByText('squad')).toBeOnTheScreen()
  },
)

test('a pick is shown by the player it was about', () => {
  const elements = ['first', 'second'].map(jerseyNumber => ({
    player: {jerseyNumber},
  }))
  const pick = (renderType: string, selectionIndex = 1): EntrySelection => ({
    question: {renderType, selectionIndex},
    elements,
  })
  // Four picks go in and two marks are expected, so marks can be fewer than selections. The last
  // pick's index 5 points beyond its two elements.
  const marks = pickMarks([
    pick('matchups'),
    pick('overUnder'),
    pick('exactStat'),
    pick('matchups', 5),
  ])
  expect(marks.map(({player}) => player?.jerseyNumber)).toEqual([
    'second',
    'first',
  ])
})
