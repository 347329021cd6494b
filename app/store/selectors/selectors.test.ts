/*
 * Checks the selectors against small states laid over the root reducer's initial state. stateWith
 * stores the records by id, and league, royale and question build them with defaults that a test
 * can override. Times are relative to the real clock, so a group that started an hour ago has done
 * so whenever the tests run. Many expectations compare only ids, which shows both the choice and
 * the order.
 */
import type {GolfEntry, GolfQuestion, Group} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {type GolfRootState, rootReducer} from '../rootReducer'
import {
  activeMatchupLeaguesByDate,
  isCurrentLeagueMatchupAndHaveContest,
  matchupLeaguesByDate,
  membershipsByLeague,
  selectAnswerableQuestions,
  selectCurrentLeagueName,
  selectCurrentSubContest,
  selectCurrentWageringType,
  selectLiveQuestion,
  selectMembershipsById,
  selectNonPeltoRoyaleLeagues,
  selectQuestionsByIds,
  selectRoyaleEntry,
  selectStandings,
  selectWageringFields,
  shouldUserSeePopup,
} from '.'

/**
 * An undefined state makes the reducer start from its initial one, so the tests follow the slices'
 * own defaults.
 */
const empty = rootReducer(undefined, {type: 'start'})

/**
 * Negative hours lie in the past: inHours(-1) is 3,600,000 ms ago, inHours(-1 / 60) one minute.
 */
const inHours = (hours: number) =>
  new Date(Date.now() + hours * 3_600_000).toISOString()

/**
 * Leaving groups out keeps the initial leagues, while an empty list stores an empty record; the
 * first test depends on that difference.
 */
const stateWith = ({
  groups,
  entries = [],
  questions = [],
  ui = {},
}: {
  groups?: Group[]
  entries?: GolfEntry[]
  questions?: GolfQuestion[]
  ui?: Partial<GolfRootState['ui']>
}): GolfRootState => ({
  ...empty,
  ...(groups && {leagues: keyBy(groups, '_id')}),
  entries: keyBy(entries, '_id'),
  questions: keyBy(questions, '_id'),
  ui: {...empty.ui, ...ui},
})

/**
 * The overrides come last, so they can replace the type and status as well.
 */
const league = (_id: string, more: Partial<Group> = {}): Group => ({
  _id,
  type: 'matchup',
  status: 'active',
  ...more,
})
/**
 * The spread is shallow: details in the overrides replace the whole object with its startDate, and
 * hours then has no effect.
 */
const royale = (
  _id: string,
  hours: number,
  more: Partial<Group> = {},
): Group => ({
  _id,
  type: 'subContest',
  status: 'active',
  details: {startDate: inHours(hours)},
  ...more,
})

test('before the first league arrives', () => {
  // Undefined means that no leagues have been stored yet, an empty list that they were stored and
  // there are none. The active list further down is empty already in the first case.
  expect(matchupLeaguesByDate()(empty)).toBeUndefined()
  expect(matchupLeaguesByDate()(stateWith({groups: []}))).toEqual([])
  expect(activeMatchupLeaguesByDate(empty)).toEqual([])
  expect(shouldUserSeePopup(empty)).toBe(false)
  expect(selectCurrentLeagueName(empty)).toBeUndefined()
  expect(selectCurrentWageringType(empty)).toBe('wagering')
})

test('of the open royale groups that run now, the player’s own counts first, then the oldest', () => {
  // Only "hour" and "yesterday" are open and running. "closed" started before both, so it would
  // win as the oldest if its status were ignored.
  const groups = [
    royale('soon', 24),
    royale('hour', -1),
    royale('yesterday', -24),
    royale('closed', -48, {status: 'closed'}),
  ]
  // Gives the id chosen for one entry with these fields. The current contest is fixed, so that an
  // entry's contestId can differ from it.
  const current = (entered: Partial<GolfEntry>) => {
    const entry = {_id: 'e', type: 'subContest', ...entered} as const
    const ui = {currentContestId: 'this week'}
    return selectCurrentSubContest(stateWith({groups, entries: [entry], ui}))
      ?._id
  }
  // An entry without groups favours none, so the older start wins: 24 hours ago before 1 hour ago.
  expect(current({})).toBe('yesterday')
  expect(current({groupIds: ['hour']})).toBe('hour')
  // Being entered in a group that hasn't started doesn't make it the current one.
  expect(current({groupIds: ['soon']})).toBe('yesterday')
  // The entry names a running group but belongs to another contest, so it doesn't count. The entry
  // above without a contestId did.
  expect(current({groupIds: ['hour'], contestId: 'last week'})).toBe(
    'yesterday',
  )
  // Only "soon" is left, and it starts in 24 hours.
  expect(
    selectCurrentSubContest(stateWith({groups: groups.slice(0, 1)})),
  ).toBeUndefined()
})

test('somebody else’s royale entry isn’t the player’s own', () => {
  const entry = (_id: string, userId: string): GolfEntry => ({
    _id,
    userId,
    type: 'subContest',
    groupIds: ['royale'],
  })
  // The other player's entry is stored first, so a search by group alone would find that one.
  const state = {
    ...stateWith({entries: [entry('hers', 'ann'), entry('mine', 'me')]}),
    user: {...empty.user, userId: 'me'},
  }
  expect(selectRoyaleEntry(state, 'royale')?._id).toBe('mine')
})

test('leagues in the order of their creation', () => {
  const created = (createdDate: string) => ({audit: {createdDate}})
  // The groups are given out of order, so the expected order can't come from the way they were
  // stored.
  const state = stateWith({
    groups: [
      league('new', created('2024-03-01')),
      league('undated', {status: 'registration'}),
      league('old', created('2024-01-01')),
      royale('royale', 1, {details: {previousGroupIds: ['old']}}),
      league('over', {...created('2024-02-01'), status: 'seasonCompleted'}),
    ],
  })
  // The league without a creation date comes last, and the royale group isn't listed.
  expect(matchupLeaguesByDate()(state)).toEqual([
    'old',
    'over',
    'new',
    'undated',
  ])
  // With true, "old" drops out: it is the league that another group names in previousGroupIds,
  // here even a royale group.
  expect(matchupLeaguesByDate(true)(state)).toEqual(['over', 'new', 'undated'])
  // Only the status "active" counts: "over" and "undated" are gone, while "old" stays although it
  // is a previous group.
  expect(activeMatchupLeaguesByDate(state)).toEqual(['old', 'new'])
})

test('a renewed league is listed only while its results are looked at', () => {
  const groups = [
    league('old', {status: 'seasonCompleted'}),
    league('new', {details: {previousGroupIds: ['old']}}),
    royale('royale', 1),
  ]
  // The groups stay the same for both cases; only the current league changes.
  const listed = (currentLeagueId: string) =>
    Object.keys(
      selectNonPeltoRoyaleLeagues(stateWith({groups, ui: {currentLeagueId}})),
    )
  expect(listed('new')).toEqual(['new'])
  // Looking at "old" brings it back beside its successor. The royale group is missing in both
  // lists.
  expect(listed('old')).toEqual(['old', 'new'])
})

test.each([
  ['in the playoffs', {contestSchedule: {playoffSchedule: ['c']}}, true],
  ['of another week', {contestSchedule: {regularSeasonSchedule: ['x']}}, false],
  ['without a schedule', {}, false],
])('a league %s and the current contest', (_, details, isScheduled) => {
  // The current contest is "c", so a row expects true only if one of its schedules holds "c".
  const ui = {currentLeagueId: 'g', currentContestId: 'c'}
  const state = stateWith({groups: [league('g', {details})], ui})
  expect(isCurrentLeagueMatchupAndHaveContest(state)).toBe(isScheduled)
  // There is no royale entry in this state, so the popup depends on the schedule alone.
  expect(shouldUserSeePopup(state)).toBe(isScheduled)
  // The same details on a royale group give false, even in the row whose schedule holds "c".
  const asRoyale = stateWith({groups: [royale('g', 1, {details})], ui})
  expect(isCurrentLeagueMatchupAndHaveContest(asRoyale)).toBe(false)
})

test('a player in the running royale group hears of live questions', () => {
  const groups = [royale('r', -1)]
  const entries: GolfEntry[] = [{_id: 'e', type: 'subContest', groupIds: ['r']}]
  // The group has been running for an hour in both states; only the player's entry makes the
  // difference.
  expect(shouldUserSeePopup(stateWith({groups}))).toBe(false)
  expect(shouldUserSeePopup(stateWith({groups, entries}))).toBe(true)
})

test('a wager picker starts with the contest’s balance', () => {
  const entry: GolfEntry = {
    _id: 'e',
    userId: 'u',
    type: 'wagering',
    groupIds: ['g'],
    scoring: {balance: 700},
  }
  const state: GolfRootState = {
    ...stateWith({
      entries: [entry],
      ui: {currentLeagueId: 'g', currentContestId: 'c'},
    }),
    contests: {
      c: {_id: 'c', status: 'active', contestData: {defaultBalance: 1000}},
    },
    user: {userId: 'u'},
  }
  // The entry's own balance of 700 wins over the contest's default of 1000. toMatchObject lets the
  // result have further fields.
  expect(selectWageringFields('wagering')(state)).toMatchObject({
    entryId: 'e',
    balance: 700,
  })
  // No entry matches these arguments, so the balance falls back to the contest's 1000. toEqual
  // doesn't tell an undefined entryId from an absent one.
  expect(selectWageringFields('wagering', 'rival', '')(state)).toEqual({
    entryId: undefined,
    balance: 1000,
  })
})

/**
 * An undefined lockTime makes a question that never locks by itself.
 */
const question = (
  _id: string,
  lockTime: string | undefined,
  more: Partial<GolfQuestion> = {},
): GolfQuestion => ({
  _id,
  status: 'available',
  labels: ['live'],
  lockBehavior: {details: {lockTime}},
  ...more,
})

test('questions that still take picks', () => {
  // "late" is still marked available and falls out only through its lock time, a minute ago.
  // "locked" has an hour left and falls out only through its status.
  const questions = [
    question('open', inHours(1)),
    question('late', inHours(-1 / 60)),
    question('never locks', undefined),
    question('locked', inHours(1), {status: 'locked'}),
    question('round 2', inHours(1), {extendedFields: {roundIndex: 2}}),
    question('other view', inHours(1), {labels: ['props']}),
  ]
  const state = stateWith({questions})
  const ids = (roundIndex?: number) =>
    selectAnswerableQuestions({label: 'live', roundIndex})(state).map(
      ({_id}) => _id,
    )
  // The questions without a round appear for both rounds, "round 2" only for the second.
  expect(ids(1)).toEqual(['open', 'never locks'])
  expect(ids(2)).toEqual(['open', 'never locks', 'round 2'])
})

test('the live question is the first with time left that has no score yet', () => {
  // Each question before "next" fails one condition: no lock time, already scored, or "live" not
  // as the first label.
  const questions = [
    question('no lock', undefined),
    question('answered', inHours(1)),
    question('second label', inHours(1), {labels: ['props', 'live']}),
    question('next', inHours(1)),
  ]
  // An empty score is enough, as the question's id is a key of questionScores.
  const entries: GolfEntry[] = [
    {_id: 'e', scoring: {questionScores: {answered: {}}}},
  ]
  expect(selectLiveQuestion(stateWith({questions, entries}))?._id).toBe('next')
})

test('a list of ids keeps its order; only memberships keep the gaps', () => {
  const state: GolfRootState = {
    ...stateWith({questions: [question('a', ''), question('b', '')]}),
    leagueMemberships: {
      m1: {_id: 'm1', groupId: 'g', userId: 'u1'},
      m2: {_id: 'm2', groupId: 'g', userId: 'u2'},
    },
  }
  // "x" isn't stored: questions close the gap, while memberships below show undefined in its
  // place.
  const ids = selectQuestionsByIds(['b', 'x', 'a'])(state).map(({_id}) => _id)
  expect(ids).toEqual(['b', 'a'])
  expect(selectMembershipsById(['x', 'm1'])(state)).toEqual([
    undefined,
    state.leagueMemberships.m1,
  ])
  expect(membershipsByLeague(state)).toEqual({g: ['m1', 'm2']})
})

test('a change elsewhere makes no new lists', () => {
  const state = stateWith({groups: [league('g')]})
  // Only ui gets a new object; leagues and memberships keep their references, so cached results
  // must survive.
  const changed = {...state, ui: {...state.ui, hideToast: true}}
  for (const selector of [
    activeMatchupLeaguesByDate,
    membershipsByLeague,
    selectStandings('g'),
    matchupLeaguesByDate(),
  ]) {
    // toBe compares references, so an equal but newly built list would fail. Each selector is made
    // once, outside this line, and keeps its cache for both states.
    expect(selector(changed)).toBe(selector(state))
  }
})
