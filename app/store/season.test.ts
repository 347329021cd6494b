/*
 * Signs a player in against a local backend, loads a season into the real store once, and then
 * checks what the selectors make of it. The table `reads` pairs each selector's name with a way to
 * call it and the part of the result that matters, and one parameterised test walks through it. A
 * last test looks at parts of the state directly. All the tests share the one loaded store and
 * merely read it, so a test that dispatches would change what the later ones see.
 */
import {configureFor, signIn, signOut} from '@app/live/testing/golfSide'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import type {GolfRootState} from './rootReducer'
import * as on from './selectors'
import {store} from './store'
import {
  contestId,
  fairway,
  green,
  loadSeason,
  royale,
  winter,
} from './testing/loadSeason'

afterAll(signOut)
const server = servedBackend()
// Each step is awaited before the next, and the tests start after the last one. The table below is
// built earlier than this, while the file is evaluated, so it may hold selectors but no values
// read from the store.
beforeAll(async () => {
  await configureFor(server)
  await signIn(server)
  await loadSeason(server)
})

/**
 * The result is unknown so that selectors of different result types fit into one table.
 */
type Read = (state: GolfRootState) => unknown

/**
 * Keeps the order and the length of the list. A missing record stays in its place as undefined, so
 * asking for 'gone' and 'member-1' shows as [undefined, 'member-1'] when the selector keeps gaps.
 */
const idsOf =
  (select: (state: GolfRootState) => readonly ({_id: string} | undefined)[]) =>
  (state: GolfRootState) =>
    select(state).map(record => record?._id)
/**
 * Counts the keys of a record or the items of an array, whichever the selector gives. Items that
 * are undefined count as well. It doesn't suit a Set, which has no keys of its own and would give
 * 0; the row for `selectAnsweredQuestionIds` asks `has` instead.
 */
const numberOf = (select: Read) => (state: GolfRootState) =>
  Object.keys(select(state) as object).length

/**
 * Matches whatever is neither null nor undefined: the field has to be there, its value is left
 * open.
 */
const some = expect.anything()
/**
 * These partial records name just the fields to compare. Several rows share them, so that a record
 * must look the same whether it is read by id, in a list or as the current one.
 */
const tournament = {title: 'Harbor Links Open', status: 'active'}
const league = {groupName: 'Fairway Club', invite: {code: '112358'}}
/**
 * Stored under the membership's id in `selectMemberships`, but under the user's id, 'player-1', in
 * the bets tab.
 */
const me = {_id: 'member-1', displayName: 'BirdieHunter', avatarURL: some}
const winnerQuestion = {_id: 'golf-6-q1', choices: some}
const matchupId = 'matchup-league-fairway-6-1'
const matchup = {
  status: 'scheduled',
  details: {homeMember: {displayName: 'BirdieHunter'}, homeSeed: some},
}
/**
 * Places count from 0, so the top standing has place 0. The score is text that begins with a
 * dollar sign, with a minus before it when negative: '$12' and '-$12' match, '12' doesn't.
 */
const standing = {place: 0, totalScore: expect.stringMatching(/^-?\$/)}

/** What links, prompts and the player's own choices put into the store. */
type NotLoaded =
  | 'selectCampaign'
  | 'selectChannel'
  | 'selectClientSettings'
  | 'selectCurrentLeagueHomeContest'
  | 'selectInviteGroupName'
  | 'selectInviteId'
  | 'selectIsSignedIn'
  | 'selectMatchupUserId'
  | 'selectOldPeltoAccessToken'
  | 'selectOldPeltoRefreshToken'
  | 'selectReferredBy'
  | 'selectSettings'

/**
 * The key type makes the table complete: a selector exported from the index needs either a row
 * here or its name in `NotLoaded`, or the file doesn't compile. A row for a selector that no
 * longer exists is an error too, while a stale name in `NotLoaded` goes unnoticed.
 */
const reads: Record<
  Exclude<keyof typeof on, NotLoaded>,
  [read: Read, shown: unknown]
> = {
  selectUser: [on.selectUser, {profile: {username: 'BirdieHunter'}}],
  selectUserId: [on.selectUserId, 'player-1'],
  selectUserDetails: [on.selectUserDetails, {onboarding: {zipCode: '15222'}}],
  selectUserFtue: [on.selectUserFtue, 'ftueFalseNewUserFalse'],
  selectUserImage: [on.selectUserImage, {path: '/avatars/player-1.svg'}],

  selectContests: [on.selectContests, {[contestId]: tournament}],
  selectContest: [on.selectContest(contestId), tournament],
  selectContestById: [on.selectContestById(contestId), tournament],
  selectContestsByIds: [
    on.selectContestsByIds(['golf-7', 'gone']),
    {'golf-7': {status: 'upcoming'}},
  ],
  selectContestGames: [numberOf(on.selectContestGames), 7],
  contestsByPriority: [on.contestsByPriority, [contestId, 'golf-7']],
  selectCurrentContestId: [on.selectCurrentContestId, contestId],
  selectCurrentContest: [on.selectCurrentContest, tournament],
  selectCurrentContestExtendedFields: [
    on.selectCurrentContestExtendedFields,
    {bettingState: 'preLiveBetting', roundIndex: 2, sectionInfo: some},
  ],
  selectLastCompletedPass: [on.selectLastCompletedPass, 1],
  selectCurrentPrizeForGroup: [
    on.selectCurrentPrizeForGroup(royale),
    'a golf weekend for two',
  ],

  selectLeagues: [on.selectLeagues, {[fairway]: league}],
  selectLeagueIds: [numberOf(on.selectLeagueIds), 5],
  selectLeague: [on.selectLeague(fairway), league],
  selectLeagueJoinable: [on.selectLeagueJoinable(fairway), false],
  selectLeaguesWithActiveStatus: [
    idsOf(on.selectLeaguesWithActiveStatus),
    [fairway, green],
  ],
  selectRenewedLeagueIds: [on.selectRenewedLeagueIds, new Set()],
  selectNonPeltoRoyaleLeagues: [numberOf(on.selectNonPeltoRoyaleLeagues), 3],
  selectCurrentLeagueId: [on.selectCurrentLeagueId, fairway],
  selectCurrentLeague: [on.selectCurrentLeague, league],
  selectIsArriving: [on.selectIsArriving, false],
  selectCurrentLeagueName: [on.selectCurrentLeagueName, 'Fairway Club'],
  selectCurrentLeagueSize: [on.selectCurrentLeagueSize, 6],
  selectLeagueSchedule: [
    on.selectLeagueSchedule,
    {playoffSchedule: ['golf-11', 'golf-12']},
  ],
  selectIsCurrentLeagueSubContest: [on.selectIsCurrentLeagueSubContest, false],
  selectCurrentWageringType: [on.selectCurrentWageringType, 'wagering'],
  matchupLeaguesByDate: [on.matchupLeaguesByDate(), [fairway, green, winter]],
  activeMatchupLeaguesByDate: [on.activeMatchupLeaguesByDate, [fairway, green]],
  leaguesByCreatedDate: [
    on.leaguesByCreatedDate,
    [fairway, green, winter, royale, 'royale-6-2'],
  ],
  isCurrentLeagueMatchupAndHaveContest: [
    on.isCurrentLeagueMatchupAndHaveContest,
    true,
  ],
  shouldUserSeePopup: [on.shouldUserSeePopup, true],
  selectTarnelLive: [idsOf(on.selectTarnelLive), [royale, 'royale-6-2']],
  selectEnteredRoyales: [idsOf(on.selectEnteredRoyales), [royale]],
  selectCurrentSubContest: [
    on.selectCurrentSubContest,
    {_id: royale, groupName: 'Pelto Royale'},
  ],
  selectActiveLeaguesAndTarnelLive: [
    on.selectActiveLeaguesAndTarnelLive,
    {[fairway]: league, [green]: some, [royale]: some},
  ],

  selectMemberships: [on.selectMemberships, {'member-1': me}],
  selectMembershipsById: [
    idsOf(on.selectMembershipsById(['gone', 'member-1'])),
    [undefined, 'member-1'],
  ],
  selectMembershipForLeague: [
    idsOf(on.selectMembershipForLeague(winter)),
    ['member-34'],
  ],
  selectCurrentLeagueMemberships: [
    numberOf(on.selectCurrentLeagueMemberships),
    6,
  ],
  membershipsByLeague: [
    on.membershipsByLeague,
    {[green]: expect.arrayContaining(['member-8']), [winter]: ['member-34']},
  ],

  selectMatchups: [on.selectMatchups, {[matchupId]: matchup}],
  selectMatchupById: [on.selectMatchupById(matchupId), matchup],
  selectMatchupsByIds: [
    on.selectMatchupsByIds(['gone', matchupId]),
    [undefined, matchup],
  ],
  selectMatchupsForGroup: [
    on.selectMatchupsForGroup(winter),
    [{details: {contest: {_id: 'golf-5'}, isPlayoff: true}}],
  ],
  selectMatchupsForGroupAndContest: [
    numberOf(on.selectMatchupsForGroupAndContest(green, contestId)),
    14,
  ],
  selectMatchupsForGroupAndUser: [
    numberOf(on.selectMatchupsForGroupAndUser(fairway)),
    10,
  ],
  selectBetsTab: [
    on.selectBetsTab,
    {
      matchups: {[fairway]: {[matchupId]: {status: 'scheduled'}}},
      users: {[fairway]: {'player-1': me}},
    },
  ],
  selectBetsTabUserIdsForGroup: [
    numberOf(on.selectBetsTabUserIdsForGroup(fairway)),
    6,
  ],

  selectSeasonLongLeaderboard: [
    on.selectSeasonLongLeaderboard(fairway),
    {details: {standings: some}},
  ],
  selectPopulatedLeaderboardGroupIds: [
    on.selectPopulatedLeaderboardGroupIds,
    [fairway],
  ],
  selectStandings: [numberOf(on.selectStandings(fairway)), 6],
  selectTopStandings: [
    on.selectTopStandings({count: 1, leagueId: fairway}),
    [standing],
  ],
  selectPGALeaderboardForGameId: [
    on.selectPGALeaderboardForGameId('golf-6-game'),
    {scoreboard: {eventScoreboard: some}},
  ],
  selectPGALeaderboardForPass: [
    on.selectPGALeaderboardForPass(1),
    {gameId: 'golf-6-game'},
  ],

  selectEntries: [numberOf(on.selectEntries), 24],
  selectEntriesById: [
    state => {
      // Takes an id from the store itself instead of naming one. The row therefore relies on the
      // first stored entry being one of the player's own, as the expected `userId` says. Two ids
      // are asked for and one record is expected: array lengths must agree, so 'gone' has to be
      // dropped and not left as a gap, unlike in the rows for memberships and matchups by id.
      const [first = ''] = Object.keys(state.entries)
      return on.selectEntriesById(['gone', first])(state)
    },
    [{userId: 'player-1'}],
  ],
  selectEntriesByType: [numberOf(on.selectEntriesByType('wagering')), 6],
  selectEntriesByUserId: [
    on.selectEntriesByUserId('player-1'),
    [{type: 'wagering'}, {type: 'subContest'}],
  ],
  selectSubContestEntryByGroupId: [
    on.selectSubContestEntryByGroupId(royale),
    {userId: 'player-1'},
  ],
  selectRoyaleEntry: [
    state => on.selectRoyaleEntry(state, royale),
    {userId: 'player-1'},
  ],
  selectWageringFields: [
    on.selectWageringFields('wagering'),
    {entryId: some, balance: some, winnings: {place: some}},
  ],
  selectWageringEntriesForMatchupUsers: [
    on.selectWageringEntriesForMatchupUsers({
      userIds: ['ace-5'],
      groupId: fairway,
    }),
    [{userId: 'ace-5'}],
  ],
  selectUserWageringEntriesByGroup: [
    numberOf(on.selectUserWageringEntriesByGroup(fairway)),
    6,
  ],

  selectQuestions: [on.selectQuestions, {'golf-6-q1': winnerQuestion}],
  selectQuestionsByIds: [
    on.selectQuestionsByIds(['golf-6-q6', 'golf-6-q1']),
    [{status: 'resolved'}, winnerQuestion],
  ],
  selectAvailableQuestions: [numberOf(on.selectAvailableQuestions), 12],
  selectAnswerableQuestions: [
    on.selectAnswerableQuestions({label: 'singleRoundWinner', roundIndex: 2}),
    [{type: 'eventWinnerWagering', extendedFields: {roundIndex: 2}}],
  ],
  selectAnsweredQuestionIds: [
    state => on.selectAnsweredQuestionIds(state).has('golf-6-q1'),
    true,
  ],
  selectLiveQuestion: [
    on.selectLiveQuestion,
    {title: 'Does the leader make this putt?'},
  ],
  selectChoices: [numberOf(on.selectChoices), 1],
  selectChoicesByIds: [
    on.selectChoicesByIds(['golf-6-q1-c1']),
    [{choiceData: {odds: {num: 5, denom: 1}}}],
  ],
  selectPlayers: [on.selectPlayers, {initialized: true}],
  selectPlayersByIds: [
    on.selectPlayersByIds(['pga-kerrigan']),
    [{fullName: 'Angus Kerrigan', imagePath: some}],
  ],
}

// Each row arrives as [name, [read, shown]]; the name fills the %s and becomes the test's title.
test.each(Object.entries(reads))('%s', (_, [read, shown]) => {
  // `toMatchObject` accepts objects alone, so both sides are wrapped and a plain value such as
  // 'player-1', 7 or false can go through the same check. Inside, objects may have more fields
  // than expected, but arrays must have the same length and order. The state is read here, within
  // the test, because it is loaded by then.
  expect({shown: read(store.getState())}).toMatchObject({shown})
})

test('the home screen and its advertisements', () => {
  // Compared straight with the state, without selectors. The array lengths are part of the check:
  // three group cards, two royale cards and one sponsor card must be there, even where `some`
  // leaves their content open.
  expect(store.getState()).toMatchObject({
    homeScreen: {
      homeGroupCardControl: {groupCards: [{groupId: fairway}, some, some]},
      homeRoyaleControl: {
        royaleCards: [{groupId: royale, backgroundImageUrl: some}, some],
      },
      HomeTrifectaCardControl: {cards: [{contestId: 'trifecta-2'}, some]},
    },
    counts: {trifectaEntryCounts: {'trifecta-2': 14}},
    sponsor: {postPick: some, ondrelCards: [{adPlacementArrayIndex: -1}]},
    reward: {header: [some, some], list: [some, some]},
  })
})
