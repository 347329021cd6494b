/*
 * Runs the selectors on small hand-made states, mostly to pin what they answer when data is
 * missing. The table pairs a selector and a state with the expected result. Two separate tests
 * cover the wallet's balances and the choice, order and caching of entries.
 */
import Decimal from 'decimal.js'
import type {FantasyEntry, UserEvents} from '../records'
import * as select from '.'
import type {StoreState} from './state'

/**
 * Without `as const` the render type would widen to string. Both views share the id 'c', so the
 * render type alone tells their records apart.
 */
const wheels = {contestId: 'c', contestRenderType: 'wheels'} as const
const multiLine = {contestId: 'c', contestRenderType: 'multiLine'} as const

const user = (fields: object) => ({user: fields}) as StoreState
/**
 * Builds a user with just this one event, so that a case can tell null attempts (none left) from
 * attempts that are absent (not known).
 */
const checked = (identityVerification: UserEvents['identityVerification']) =>
  user({events: {identityVerification}})
/**
 * Saved under the key that the multiLine view leads to. The cast lets a case hold values that the
 * record's type rules out, such as a null fee.
 */
const contest = (fields: object) =>
  ({contests: {'c:multiLine': {_id: 'c', ...fields}}}) as StoreState

/**
 * The fallbacks for a squad contest that isn't in the store; the case of the statistic on view
 * replaces two of them.
 */
const noSquad = {
  statLabel: {},
  minEntryFee: 1,
  maxEntryFee: 0,
  maxLegs: 3,
  minLegs: 3,
}
/**
 * Just the third statistic of the second league carries values. A selector that mixes up the
 * league's index and the statistic's lands on an empty place and returns the fallbacks.
 */
const squadContest = {
  contests: {
    'c:squad': {
      _id: 'c',
      sections: [
        {league: 'nba', statistics: []},
        {league: 'nfl', statistics: [{}, {}, {minLegs: 2, maxEntryFee: 900}]},
      ],
    },
  },
} satisfies StoreState

// Name, selector, state and expected result. Selectors that take a contest are already applied to
// it here, so each row holds a plain function of the state.
test.each<[string, (state: StoreState) => unknown, StoreState, unknown]>([
  ['no user id', select.selectUserId, {}, ''],
  ['no lobby sections', select.selectLobbyContestSections, {lobby: {}}, []],
  [
    'attempts left',
    select.selectHasUserAttemptedToVerify,
    checked({attemptsRemaining: 2}),
    true,
  ],
  [
    'no attempt left',
    select.selectHasUserAttemptedToVerify,
    checked({attemptsRemaining: 0}),
    false,
  ],
  [
    'a failed check',
    select.selectHasUserAttemptedToVerify,
    checked({attemptsRemaining: 0, hasAttemptedToVerify: true}),
    true,
  ],
  ['never checked', select.selectHasUserAttemptedToVerify, {}, false],
  [
    'out of attempts',
    select.selectIsOutOfVerificationAttempts,
    checked({attemptsRemaining: 0}),
    true,
  ],
  [
    'attempts null',
    select.selectIsOutOfVerificationAttempts,
    checked({attemptsRemaining: null}),
    true,
  ],
  [
    'attempts unknown',
    select.selectIsOutOfVerificationAttempts,
    checked({}),
    false,
  ],
  ['an empty wallet', select.selectUserBalance, user({wallet: {}}), null],
  [
    'no push token',
    select.selectUserFCMToken,
    user({communication: {fcmTokens: {pelto: []}}}),
    undefined,
  ],
  [
    'no list of push tokens',
    select.selectUserFCMToken,
    user({communication: {}}),
    null,
  ],
  [
    'legs by prize type',
    select.selectPickEmMaxLegs(multiLine),
    contest({maxLegs: 4, contestData: {maxLegsPerPrizeType: {default: 6}}}),
    6,
  ],
  [
    'legs of the contest',
    select.selectPickEmMaxLegs(multiLine),
    contest({maxLegs: 4}),
    4,
  ],
  ['unknown legs', select.selectPickEmMaxLegs(multiLine), {}, undefined],
  [
    'a free entry',
    select.selectPickEmMinEntryFee(multiLine),
    contest({minEntryFee: 0}),
    0,
  ],
  [
    'an unknown fee',
    select.selectPickEmMinEntryFee(multiLine),
    contest({minEntryFee: null}),
    1,
  ],
  ['wheels before a pick', select.selectPickEmPrizeType(wheels), {}, 'default'],
  [
    'prize properties of an unknown wheels contest',
    select.selectPrizeSpecificProperties(wheels),
    {},
    {
      prizeType: 'wheels',
      minLegs: 0,
      maxLegs: 0,
      payoutPerLeg: {},
      entryFeePerLeg: {},
      prizeTypes: [],
      promotionalMaxEntryFee: 0,
    },
  ],
  [
    'prize properties of an unknown multi-line contest',
    select.selectMultiLinePrizeProperties(multiLine),
    {},
    {
      prizeType: 'default',
      minEntryFee: undefined,
      minLegs: 2,
      maxLegs: 5,
      minLegsPerPrizeType: {},
      prizeTypes: [],
    },
  ],
  [
    'an unknown squad contest',
    select.selectSquadActiveStatisticProperties({contestId: 'c'}),
    {},
    noSquad,
  ],
  [
    'the statistic on view',
    select.selectSquadActiveStatisticProperties({contestId: 'c'}),
    {...squadContest, squad: {c: {activeLeague: 1, activeStatistic: {1: 2}}}},
    {...noSquad, minLegs: 2, maxEntryFee: 900},
  ],
  [
    'the first league',
    select.selectSquadActiveLeague({contestId: 'c'}),
    squadContest,
    'nba',
  ],
  [
    'a contest without entries',
    select.selectContestEntry({contestId: 'c'}),
    {entries: {}},
    null,
  ],
  [
    'a contest that only another player has entered',
    select.selectContestEntry({contestId: 'c'}),
    {
      authentication: {userId: 'me'},
      entries: {e: {_id: 'e', contestId: 'c', userId: 'you'}},
    },
    null,
  ],
  [
    'questions by id',
    select.selectQuestions({questionIds: ['b', 'x']}),
    {questions: {b: {status: 'open'}}},
    [{status: 'open'}, undefined],
  ],
])('%s', (_, selector, state, selected) => {
  // Compares by content, so it can't tell a shared fallback from a new one, and it treats a
  // property that is undefined like one that is absent.
  expect(selector(state)).toEqual(selected)
})

// The amounts stay in cents: 1500 becomes a Decimal of 1500, not of 15. A balance of 0 is a real
// balance and gives a Decimal too, whereas the empty wallet in the table gives null.
test('balances are exact cents', () => {
  const wallet = {
    currentBalance: 1500,
    bonusBalance: 0,
    withdrawableBalance: 1000,
  }
  expect(select.selectUserBalance(user({wallet}))).toEqual({
    currentBalance: new Decimal(1500),
    bonusBalance: new Decimal(0),
    withdrawableBalance: new Decimal(1000),
  })
})

test('the player’s own entries of the asked statuses come newest first', () => {
  // Returns a map with one entry, ready to spread into the state. The given fields come last, so
  // they can replace the owner and the status.
  const entry = (_id: string, fields: Partial<FantasyEntry>) => ({
    [_id]: {_id, userId: 'me', status: 'open', ...fields} as FantasyEntry,
  })
  // The older entry stands first, so the expected order can't come from insertion alone. 'over'
  // and 'theirs' have the latest date and would lead the list if the filter by status or by owner
  // failed.
  const entries = {
    ...entry('old', {createdAt: '2026-01-01T00:00:00Z'}),
    ...entry('new', {createdAt: '2026-02-01T00:00:00Z', status: 'active'}),
    ...entry('over', {createdAt: '2026-03-01T00:00:00Z', status: 'closed'}),
    ...entry('theirs', {createdAt: '2026-03-01T00:00:00Z', userId: 'you'}),
  }
  // Kept in a constant because the cache checked below belongs to this one selector.
  const selector = select.selectEntries({
    statuses: ['open', 'active'],
    userId: 'me',
  })
  expect(selector({entries}).map(({_id}) => _id)).toEqual(['new', 'old'])
  // Two different state objects share the same entries, so the selector must return the very same
  // array. With toEqual this would pass even without a cache.
  expect(selector({entries, ui: undefined})).toBe(selector({entries}))
})
