/*
 * Actions are run through the whole root reducer here, and the tests look at the state that comes
 * out, so they cover how slices respond to sequences of actions and not single reducers alone.
 * Each case starts from a reset state built by `stateAfter`. Most of them load something, send a
 * second, incomplete or repeated answer, and check what is kept, replaced or ignored.
 */
import type {UnknownAction} from '@reduxjs/toolkit'
import type {Matchup} from '@services/shared/records'
import {resetAllStateAction, rootReducer} from '../rootReducer'
import {
  setBetsTabMatchups,
  setMembershipUsersData,
  updateUserDisplayName,
} from './betsTab'
import {updateEntryCounts} from './counts'
import {addEntries, updateEntryScoring} from './entries'
import {setHomeScreen} from './homeScreen'
import {setLeagueMemberships} from './leagueMemberships'
import {
  addLeague,
  setLeagueGroupName,
  setLeagues,
  updateLeague,
  updateLeagueStatus,
} from './leagues'
import {setMatchups, updateAvatarURL, updateDisplayName} from './matchups'
import {addQuestion, addQuestions, updateQuestions} from './questions'
import {incrementBetCounts, setPlacements} from './sponsor'
import {setUser, setUserDetails, setUserZipCode} from './user'

/**
 * Reduces the actions in the order given, starting from what the root reducer makes of no state at
 * all. The order matters to most cases, as later actions build on records that earlier ones
 * stored.
 */
const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce(rootReducer, rootReducer(undefined, resetAllStateAction()))

describe('leagues', () => {
  // The expected values also show the flag: a load removes it even when it brings no leagues,
  // whereas a change aimed at an unknown league leaves `initialized: false` in place.
  test.each([
    ['an empty answer', setLeagues({leagues: {}}), {}],
    [
      'a change of an unknown league adds it',
      updateLeague({league: {_id: 'g'}}),
      {g: {_id: 'g'}},
    ],
    [
      'an unknown league has no status to change',
      updateLeagueStatus({leagueId: 'g', newStatus: 'active'}),
      {initialized: false},
    ],
    [
      'an unknown league has no name to change',
      setLeagueGroupName({id: 'g', field: 'Us'}),
      {initialized: false},
    ],
  ])('%s', (_, action, leagues) => {
    expect(stateAfter(action).leagues).toEqual(leagues)
  })

  test('a renewed league takes the place of those before it', () => {
    // The empty id among the predecessors matches no league, so it must remove nothing and cause
    // no error.
    const newGroup = {_id: 'g3', details: {previousGroupIds: ['g1', '']}}
    const {leagues} = stateAfter(
      addLeague({league: {_id: 'g1'}}),
      addLeague({league: {_id: 'g2'}}),
      {type: 'leagues/repeatLeague/fulfilled', payload: {newGroup}},
    )
    // g1 is named as a predecessor and goes; g2 isn't named and stays; g3 is added last.
    expect(Object.keys(leagues)).toEqual(['g2', 'g3'])
  })

  test('a league that is read again keeps its invite', () => {
    const invite = {_id: 'i', groupId: 'g', code: '123456'}
    const {leagues} = stateAfter(
      addLeague({league: {_id: 'g', groupName: 'Us', invite}}),
      addLeague({league: {_id: 'g', groupName: 'We'}}),
    )
    // The second record has no invite, so `add` takes over the stored one, while the name is the
    // new one.
    expect(leagues.g).toEqual({_id: 'g', groupName: 'We', invite})
  })
})

test('members keep their pictures when somebody joins', () => {
  const member = {_id: 'm', groupId: 'g', userId: 'ann'}
  const newcomer = {_id: 'n', groupId: 'g', userId: 'bo'}
  // The second answer lists the old member without a picture, which must not erase the '/a' from
  // the first.
  const {leagueMemberships} = stateAfter(
    setLeagueMemberships({leagueMemberships: [{...member, avatarURL: '/a'}]}),
    setLeagueMemberships({leagueMemberships: [member, newcomer]}),
  )
  expect(leagueMemberships).toEqual({
    m: {...member, avatarURL: '/a'},
    n: newcomer,
  })
})

test('a reload that brings nothing new changes nothing', () => {
  // Functions build new objects for each load. The second load is thus equal in content but shares
  // no references with the first, which is the case that the comparison has to catch.
  const league = () => ({_id: 'g', details: {previousGroupIds: ['f']}})
  const matchup = () => ({_id: 'm', details: {groupId: 'g'}})
  const load = () => [
    setLeagues({leagues: {g: league()}}),
    setMatchups({matchups: [matchup()]}),
  ]
  const before = stateAfter(...load())
  const after = load().reduce(rootReducer, before)
  // `toBe` compares identity. An equal but newly built map would pass `toEqual` and still make
  // everything that selects it update.
  expect(after.leagues).toBe(before.leagues)
  expect(after.matchups).toBe(before.matchups)
})

describe('matchups', () => {
  const member = (id: string) => ({
    _id: `m-${id}`,
    displayName: id,
    user: {_id: id},
  })
  // Ann is at home in the first and away in the second. The second has no home member and the
  // third a member without a user, so the helpers must get past both gaps.
  const matchups: Matchup[] = [
    {_id: '1', details: {homeMember: member('ann'), awayMember: member('bo')}},
    {_id: '2', details: {awayMember: member('ann')}},
    {_id: '3', details: {homeMember: {_id: 'm-none'}}},
  ]

  test('a new picture and a new name reach either side, past byes', () => {
    const state = stateAfter(
      setMatchups({matchups: [{_id: ''}, ...matchups]}),
      updateAvatarURL({userId: 'ann', avatarURL: '/new'}),
      updateDisplayName({membershipId: 'm-ann', displayName: 'Annie'}),
    )
    // The matchup with the empty id was not stored.
    expect(Object.keys(state.matchups)).toEqual(['1', '2', '3'])
    const annie = {
      _id: 'm-ann',
      displayName: 'Annie',
      user: {_id: 'ann', avatarURL: '/new'},
    }
    expect(state.matchups['1']?.details?.homeMember).toEqual(annie)
    // Bo shares a matchup with Ann and must come through unchanged.
    expect(state.matchups['1']?.details?.awayMember).toEqual(member('bo'))
    expect(state.matchups['2']?.details?.awayMember).toEqual(annie)
  })

  // The tab holds the name twice, in its users by group and in its matchups, and one action has to
  // reach both. The empty name that follows must overwrite neither.
  test('a new name reaches the bets tab', () => {
    const {betsTab} = stateAfter(
      setBetsTabMatchups({groupId: 'g', matchups: [matchups[0]!]}),
      setMembershipUsersData({
        users: {ann: {userId: 'ann', membershipId: 'm-ann', groupId: 'g'}},
      }),
      updateUserDisplayName({membershipId: 'm-ann', displayName: 'Annie'}),
      updateUserDisplayName({membershipId: 'm-ann', displayName: ''}),
    )
    expect(betsTab.users.g?.ann?.displayName).toBe('Annie')
    expect(betsTab.matchups.g?.['1']?.details?.homeMember?.displayName).toBe(
      'Annie',
    )
  })
})

test('a week without matchups offers none of the last one', () => {
  const {betsTab} = stateAfter(
    setBetsTabMatchups({groupId: 'g', matchups: [{_id: 'last week'}]}),
    setBetsTabMatchups({groupId: 'g', matchups: []}),
  )
  // The second answer replaces the group's matchups instead of adding to them, so the group keeps
  // an empty map.
  expect(betsTab.matchups.g).toEqual({})
})

// Follows one question through three reducers: it is stored with title and labels, then locked,
// then resolved. The title and labels survive both partial updates, and r, unknown until then, is
// added by the last action.
test('a question’s update keeps what it lacks', () => {
  const {questions} = stateAfter(
    addQuestions({questions: [{_id: 'q', title: 'Who?', labels: ['live']}]}),
    updateQuestions({questions: {q: {_id: 'q', status: 'locked'}}}),
    addQuestion({question: {_id: 'q', status: 'resolved'}}),
    updateQuestions({questions: {r: {_id: 'r'}}}),
  )
  expect(questions).toEqual({
    q: {_id: 'q', title: 'Who?', labels: ['live'], status: 'resolved'},
    r: {_id: 'r'},
  })
})

// Entry e takes the new scoring and keeps its `groupIds`. The entry 'new' isn't stored beforehand,
// so the `entryResult` sent along becomes its record.
test('a wager changes only the scoring of a known entry', () => {
  const wager = (entryId: string) =>
    updateEntryScoring({
      entryId,
      scoring: {balance: 1},
      entryResult: {_id: entryId, scoring: {balance: 1}},
    })
  const {entries} = stateAfter(
    addEntries({entries: [{_id: 'e', groupIds: ['g']}]}),
    wager('e'),
    wager('new'),
  )
  expect(entries).toEqual({
    e: {_id: 'e', groupIds: ['g'], scoring: {balance: 1}},
    new: {_id: 'new', scoring: {balance: 1}},
  })
})

test('a home screen with gaps keeps the league area and empties the carousels', () => {
  const on = {enabled: true}
  const whole = {
    HomeGroupControl: {left: on, right: on},
    HomeGroupCardControl: {
      cardDisplayVariant: 'groupsArray',
      groupCards: [{groupId: 'g'}],
    },
    HomeRoyaleControl: {homeRoyaleCards: [{groupId: 'r'}]},
    HomeTrifectaCardControl: {cards: [{contestId: 't'}]},
  } as const
  // The second answer has a group control without its left side and an empty list of group cards,
  // and neither replaces what is stored. The royale and trifecta controls come without cards, and
  // these do become empty lists.
  const {homeScreen} = stateAfter(
    setHomeScreen(whole as never),
    setHomeScreen({
      HomeGroupControl: {right: {enabled: false}},
      HomeGroupCardControl: {groupCards: []},
      HomeRoyaleControl: {},
      HomeTrifectaCardControl: {},
    }),
  )
  // `toMatchObject` lets the slice have further members that this test says nothing about.
  expect(homeScreen).toMatchObject({
    homeGroupControl: {left: on, right: on},
    homeGroupCardControl: whole.HomeGroupCardControl,
    homeRoyaleControl: {royaleCards: []},
    HomeTrifectaCardControl: {cards: []},
    leaguesInitialized: true,
  })
})

// First a is 3 and b is 0, both stored because nothing was known; the count for 'other' is left
// out, as it isn't among the `royaleIds`. Then a comes as 0 and the 3 stays.
test('an entry count of 0 is only news where none is known', () => {
  const count = (entriesCountByGroup: Record<string, number>) =>
    updateEntryCounts({royaleIds: ['a', 'b'], data: {entriesCountByGroup}})
  expect(
    stateAfter(count({a: 3, b: 0, other: 5}), count({a: 0})).counts.entryCounts,
  ).toEqual({a: 3, b: 0})
})

test('a single advertisement spot may come back empty, a carousel stays', () => {
  const ad = {advertisementKind: 'image'}
  // `appHeader` is present with the value undefined, which empties it, whereas `profile` is absent
  // from the second answer and stays. `ondrelCards` is present too, but undefined is no array, so
  // the carousel keeps its card.
  const {sponsor} = stateAfter(
    setPlacements({appHeader: ad, profile: ad, ondrelCards: [ad]}),
    setPlacements({appHeader: undefined, ondrelCards: undefined}),
  )
  expect(sponsor).toMatchObject({
    appHeader: undefined,
    profile: ad,
    ondrelCards: [ad],
  })
})

// The first two rows match both a side and a kind and count one wager. 'live' ends in no known
// kind and 'pickem' belongs to no side, so those rows leave all counts at 0.
test.each([
  ['winner', 'subContest', {royale: {winner: 1}}],
  ['singleRoundProps', 'wagering', {group: {props: 1}}],
  ['live', 'subContest', {}],
  ['winner', 'pickem', {}],
])('a wager in the view %s of a %s entry', (playView, type, counted) => {
  // Each row names just the count that differs; the rest is filled in from these zeros.
  const none = {props: 0, winner: 0, matchups: 0}
  expect(
    stateAfter(incrementBetCounts({playView, type})).sponsor.betCounts,
  ).toEqual({
    royale: {...none, ...(counted as {royale?: object}).royale},
    group: {...none, ...(counted as {group?: object}).group},
  })
})

// The user starts without details and the details without `onboarding`, so the ZIP code has to
// create its own parent. The empty code sent last must not replace '12345'.
test('a ZIP code finds its place in bare details', () => {
  const {user} = stateAfter(
    setUser({user: {_id: 'u'}}),
    setUserDetails({details: {ftue: 'ftueFalseNewUserTrue'}}),
    setUserZipCode({zipCode: '12345'}),
    setUserZipCode({zipCode: ''}),
  )
  expect(user.details).toEqual({
    ftue: 'ftueFalseNewUserTrue',
    onboarding: {zipCode: '12345'},
  })
})
