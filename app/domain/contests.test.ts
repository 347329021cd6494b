/*
 * Checks how contests are ordered, which balance an entry starts with, who won a final and which
 * figures an entry yields. The small builders `contest` and `final` fill in just what the
 * functions read, and the cases vary one field at a time. Decoys are placed ahead of the right
 * record in several of them, so a lookup that ignores a condition picks the wrong one.
 */
import type {GolfContest, GolfEntry, Matchup} from '@services/shared/records'
import {ContestUtils} from './contests'
import {EntryUtils} from './entries'
import {getDefaultBalance} from './startingBalance'

const contest = (
  _id: string,
  status: GolfContest['status'],
  priority: number,
  scheduled = '2024-04-11T12:00:00Z',
): GolfContest => ({_id, status, priority, scheduled})

test.each([
  [
    'the best priority first, shells and closed ones left out',
    [
      contest('u2', 'upcoming', 2),
      contest('s0', 'shell', 0),
      contest('a1', 'active', 1),
      contest('c0', 'closed', 0),
    ],
    ['a1', 'u2'],
  ],
  [
    'the earlier one first on equal priority',
    [
      contest('late', 'active', 1, '2024-04-18T12:00:00Z'),
      contest('early', 'upcoming', 1),
    ],
    ['early', 'late'],
  ],
  [
    'shells when there is nothing else',
    [
      contest('s2', 'shell', 2),
      contest('c', 'closed', 0),
      contest('s1', 'shell', 1),
    ],
    ['s1', 's2'],
  ],
  ['no list', {}, []],
])('current contests: %s', (_, contests, ids) => {
  // Sorting a frozen array in place throws, so this also proves that the caller's list is left
  // alone.
  const frozen = Object.freeze(contests)
  expect(
    ContestUtils.sortContestsByPriority(frozen).map(({_id}) => _id),
  ).toEqual(ids)
})

// Two functions share the name getDefaultBalance. The imported one gives a royale entry the
// leagues' 100,000 when the contest has no royale balance, while the one in ContestUtils gives 0
// for the same contest.
test('a royale entry falls back to the leagues’ balance, a royale group doesn’t', () => {
  const only = {
    ...contest('c', 'active', 1),
    contestData: {defaultBalance: 100_000},
  }
  const own = {
    ...only,
    contestData: {...only.contestData, tarnelLiveDefaultBalance: 5000},
  }
  const balanceIn = (contest: GolfContest) =>
    getDefaultBalance({contest, entryType: 'subContest'})
  expect([balanceIn(only), balanceIn(own)]).toEqual([100_000, 5000])
  expect(ContestUtils.getDefaultBalance(only, 'subContest')).toBe(0)
  expect(ContestUtils.getDefaultBalance(only)).toBe(100_000)
})

/**
 * The scoring rows list the away side first, so a result has to be matched by member id and not by
 * position. The matchup `other` comes first and differs by its contest.
 */
const final = (home?: string, away?: string): Record<string, Matchup> => ({
  other: {_id: 'other', details: {contest: {_id: 'c0'}, groupId: 'g'}},
  final: {
    _id: 'final',
    details: {
      contest: {_id: 'c'},
      groupId: 'g',
      homeMemberId: 'm1',
      homeMember: {_id: 'm1', displayName: 'Home'},
      awayMemberId: 'm2',
      awayMember: {_id: 'm2', displayName: 'Away', user: {avatarURL: '/a'}},
    },
    scoring: [
      {memberId: 'm2', result: away},
      {memberId: 'm1', result: home},
    ],
  },
})

// When both sides are marked as won, the home side is the winner because it is tested first, and
// there is no loser.
test.each([
  ['won', 'lost', 'Home', 'Away'],
  ['lost', 'won', 'Away', 'Home'],
  ['won', 'won', 'Home', undefined],
  [undefined, undefined, undefined, undefined],
])('home %s, away %s', (home, away, winner, loser) => {
  const asked = {contestId: 'c', groupId: 'g', matchups: final(home, away)}
  expect(ContestUtils.getContestWinner(asked)?.displayName).toBe(winner)
  expect(ContestUtils.getContestLoser(asked)?.displayName).toBe(loser)
})

describe('the figures of an entry', () => {
  const entry: GolfEntry = {
    _id: 'e',
    userId: 'u',
    type: 'wagering',
    groupIds: ['g'],
    scoring: {balance: 5000, score: 300},
    winnings: {winningsByGroup: {g: {place: 0}}},
  }
  const asked = {
    contest: {
      ...contest('c', 'active', 1),
      contestData: {defaultBalance: 100_000},
    },
    type: 'wagering' as const,
  }

  // The place 0 is a real result and must survive. An unknown group gives undefined, whereas
  // leaving the group out gives the overall amount, which is missing here and so becomes 0.
  test('winnings are those of the asked group, else of all', () => {
    const inGroup = (groupId?: string) =>
      EntryUtils.getScoringData({...asked, entry, groupId}).winnings
    expect(inGroup('g')).toEqual({place: 0})
    expect(inGroup('other')).toBeUndefined()
    expect(inGroup()).toBe(0)
  })

  // An empty scoring object counts as none, so the result holds the contest's 100,000 and no
  // score.
  test('an entry without scoring has the starting balance', () => {
    expect(
      EntryUtils.getScoringData({...asked, entry: {...entry, scoring: {}}}),
    ).toEqual({entryId: 'e', balance: 100_000})
  })

  // The entries `r` and `l` stand before the right one and fail on one condition each: `r` on its
  // type, `l` on its contest.
  test('only the user’s entry of that type in that group and contest counts', () => {
    const find = (userId: string, groupId: string) =>
      EntryUtils.extractMatchupDataFromEntry({
        ...asked,
        entries: {
          royale: {...entry, _id: 'r', type: 'subContest'},
          lastWeek: {...entry, _id: 'l', contestId: 'c0'},
          e: {...entry, contestId: 'c'},
        },
        userId,
        groupId,
      }).entryId
    expect(find('u', 'g')).toBe('e')
    expect(find('u', 'other')).toBeUndefined()
    expect(find('rival', 'g')).toBeUndefined()
  })
})
