import {session} from '@platform/session'
import {AuthenticationManager} from '@services/authentication/AuthenticationManager'
import {AuthenticationService} from '@services/authentication/AuthenticationService'
import {ContestManager} from '@services/contests/ContestManager'
import {ContestService} from '@services/contests/ContestService'
import {EntriesManager} from '@services/entries/EntriesManager'
import {EntriesService} from '@services/entries/EntriesService'
import {GroupManager} from '@services/groups/GroupManager'
import {GroupService} from '@services/groups/GroupService'
import {SportsDataManager} from '@services/sportsData/SportsDataManager'
import {SportsDataService} from '@services/sportsData/SportsDataService'
import {fakeServer, networkingOver} from '@services/testing/fakes'
import {UserManager} from '@services/users/UserManager'
import {UserService} from '@services/users/UserService'
import {WagerManager} from '@services/wagers/WagerManager'
import {WagerService} from '@services/wagers/WagerService'
import {WithdrawManager} from '@services/withdraw/WithdrawManager'
import {WithdrawService} from '@services/withdraw/WithdrawService'

const API = 'https://api.test'

beforeEach(() => {
  session.begin({userId: 'me', accessToken: 'a', refreshToken: 'r'})
})

function start() {
  const server = fakeServer()
  const using = {networkingManager: networkingOver(server)}
  return {
    server,
    accounts: new AuthenticationManager({
      authenticationService: new AuthenticationService(using),
    }),
    contests: new ContestManager({contestService: new ContestService(using)}),
    entries: new EntriesManager({entriesService: new EntriesService(using)}),
    groups: new GroupManager({groupService: new GroupService(using)}),
    sports: new SportsDataManager({
      sportsDataService: new SportsDataService(using),
    }),
    users: new UserManager({userService: new UserService(using)}),
    wagers: new WagerManager({wagerService: new WagerService(using)}),
    withdraw: new WithdrawManager({
      withdrawService: new WithdrawService(using),
    }),
  }
}

type Managers = ReturnType<typeof start>
type Call = (managers: Managers) => unknown

/** As "METHOD path", then the query or the body. */
const requests: [string, Call, string, object?][] = [
  [
    'an address with a plus and a slash',
    ({accounts}) => accounts.checkEmailAddress({emailAddress: 'a+b/c@d.test'}),
    'GET /api/v1/users/emails/a%2Bb%2Fc%40d.test',
  ],
  [
    'a reset code from a link',
    ({accounts}) =>
      accounts.resetPassword({
        code: '../x?',
        emailAddress: 'a@b.test',
        password: 'new',
      }),
    'PATCH /api/v1/users/passwordReset/..%2Fx%3F',
    {emailAddress: 'a@b.test', newPassword: 'new'},
  ],
  [
    'a sign-up with a place and a zip code',
    ({accounts}) =>
      accounts.signUp({
        username: 'birdie',
        authentication: {type: 'password', credentials: {password: 'p'}},
        zipCode: '15222',
        coordinates: {latitude: 1, longitude: 2},
        acceptedTerms: false,
        consent: {marketingEmail: false},
      }),
    'POST /api/v2/users',
    {
      username: 'birdie',
      authentication: {type: 'password', credentials: {password: 'p'}},
      eventInfo: {},
      location: {latitude: 1, longitude: 2},
      consent: {marketingEmail: false},
    },
  ],
  [
    'a sign-in on the equator',
    ({accounts}) =>
      accounts.signIn({
        authentication: {type: 'email', credentials: {}},
        coordinates: {latitude: 0, longitude: 2},
        clientSessionId: 's1',
      }),
    'POST /api/v1/sessions',
    {
      authentication: {type: 'email', credentials: {}},
      eventInfo: {clientContext: {clientSessionId: 's1'}},
      locationServicesDenied: false,
    },
  ],
  [
    'all contests',
    ({contests}) => contests.getAllContests({contestIds: ['c', 'c']}),
    'GET /api/v4/contests',
    {contestIds: 'c', statuses: 'upcoming,active,closed'},
  ],
  [
    'a question with a view only',
    ({contests}) =>
      contests.getQuestionWithJson({
        contestId: 'c',
        questionId: 'q',
        pass: 3,
        view: 'tracking',
      }),
    'GET /api/v2/contests/c/questions/q/3/p/view/tracking/question.json',
  ],
  ...(
    [
      [undefined, 'v3/contests/c/leaderboards/1/score/p'],
      ['g', 'v4/contests/c/leaderboards/score/g/1/p'],
    ] as const
  ).map(([groupId, place]): [string, Call, string] => [
    `the players who share a score, group ${groupId}`,
    ({contests}) =>
      contests.getLeaderboardScoreGroup({
        contestId: 'c',
        type: 'score',
        pass: 1,
        score: 50,
        groupId,
        apiVersion: null,
      }),
    `GET /api/${place}/score/50/trackingData/0/leaderboard.json`,
  ]),
  [
    'golfers without any filter',
    ({sports}) => sports.getPlayers({}),
    'GET /api/v1/sportdata/players',
    {},
  ],
  [
    'entries with an empty list and an empty pass',
    ({entries}) =>
      entries.getUserEntries({userId: 'u', pass: '', statuses: []}),
    'GET /api/v1/contests/entries/users/u',
    {statuses: ''},
  ],
  [
    'an entry at the pass 0',
    ({entries}) =>
      entries.getEntry({contestId: 'c', entryId: 'e', pass: 0, view: ''}),
    'GET /api/v1/contests/c/entries/e',
    {pass: 0},
  ],
  [
    'the entries of leagues',
    ({entries}) =>
      entries.getContestEntriesByGroups({
        contestId: 'c',
        groupIds: ['g', 'g'],
        view: 'a&b',
      }),
    'POST /api/v1/contests/c/groups/entries/bulk_search?view=a%26b',
    {groupIds: ['g', 'g']},
  ],
  [
    'first picks',
    ({entries}) =>
      entries.submitPicks({
        contestId: 'c',
        selections: [],
        groupIds: ['g'],
        apiVersion: 'v5',
      }),
    'POST /api/v5/contests/c/entries',
    {selections: [], eventInfo: {}, groupIds: ['g']},
  ],
  [
    'wagers of everybody',
    ({wagers}) =>
      wagers.getGroupedWagers({
        contestId: 'c',
        groupId: 'g',
        pass: 2,
        userIds: [],
      }),
    'GET /api/v1/wagers/contests/c/groups/g/passes/2/p/page/1/count/10/userIds/groupings.json',
  ],
  [
    'wagers of some on one question',
    ({wagers}) =>
      wagers.getWagersForQuestion({
        contestId: 'c',
        groupId: 'g',
        questionId: 'q',
        pass: 2,
        page: 3,
        userIds: ['a', 'b', 'a'],
      }),
    'GET /api/v1/wagers/contests/c/groups/g/questions/q/passes/2/p/page/3/count/10/userIds/a,b,a/wagers.json',
  ],
  [
    'leagues of the player, repeated statuses kept',
    ({users}) =>
      users.getGroups({
        statuses: ['active', 'active'],
        groupIds: [],
        page: 0,
      }),
    'GET /api/v1/groups',
    {statuses: 'active,active'},
  ],
  [
    'leaving a league without saying who',
    ({users}) => users.leaveGroup({groupId: 'g'}),
    'DELETE /api/v1/groups/g/user/me',
  ],
  [
    'a new picture id',
    ({users}) => users.patchUser({imageId: 'i1'}),
    'PATCH /api/v1/users/me',
    {imageId: 'i1'},
  ],
  [
    'joining by code and invite',
    ({users}) => users.joinGroup({code: '123456', inviteId: 'i'}),
    'POST /api/v2/users/invites/accept',
    {code: '123456'},
  ],
  [
    'an invite for nobody in particular',
    ({users}) =>
      users.createGroupInvite({
        type: 'public',
        groupId: 'g',
        maxAcceptance: 0,
      }),
    'POST /api/v2/users/invites',
    {type: 'public', groupId: 'g'},
  ],
  [
    'memberships, repeated leagues kept',
    ({groups}) =>
      groups.getGroupMemberships({
        groupIds: ['g', 'g'],
        groupStatuses: ['active', 'active'],
      }),
    'GET /api/v2/groups/memberships',
    {groupStatuses: 'active', groupIds: 'g,g'},
  ],
  [
    'a withdrawal',
    ({withdraw}) =>
      withdraw.requestUserWithdrawal({
        userId: 'u',
        walletType: 'credits',
        firstName: ' Ann ',
        lastName: 7,
      }),
    'POST /api/v1/users/u/wallets/credits/withdrawals',
    {firstName: 'Ann', lastName: '7', emailAddress: ''},
  ],
]

test.each(
  requests.map(([name, call, expected, sent]) => ({
    name,
    call,
    expected,
    sent,
  })),
)('$name', async ({call, expected, sent}) => {
  const managers = start()
  await call(managers)
  const [request] = managers.server.requests
  expect(`${request?.method} ${request?.url.replace(API, '')}`).toBe(expected)
  if (sent) expect(request?.data ?? request?.params).toEqual(sent)
})

test('a league’s schedule names each tournament once, in a record of its own', async () => {
  const {groups, server} = start()
  groups.init({baseURL: 'https://groups.test'})
  const details = {
    league: 'pga',
    contestSchedule: Object.freeze({regularSeasonSchedule: ['a', 'b', 'a']}),
  }
  await groups.createGroup({
    type: 'matchup',
    groupName: 'Eagles',
    accessLevel: 'inviteOnly',
    details: Object.freeze(details),
    userManaged: true,
  })
  expect(server.requests[0]).toMatchObject({
    url: 'https://groups.test/api/v2/groups',
    data: {
      group: {
        type: 'matchup',
        groupName: 'Eagles',
        accessLevel: 'inviteOnly',
        details: {
          league: 'pga',
          contestSchedule: {regularSeasonSchedule: ['a', 'b']},
        },
      },
      userManaged: true,
    },
  })
})

const missing = undefined as unknown as string

test.each<[string, Call]>([
  [
    'GroupService.createGroup: A value for type is required but was provided as undefined',
    ({groups}) =>
      groups.createGroup({type: missing, groupName: 'a', accessLevel: 'b'}),
  ],
  [
    'GroupService.getGroups: parameter contestIds is required when requesting subContest group type',
    ({groups}) => groups.getGroups({types: ['subContest']}),
  ],
  [
    'GroupService.getGroups: parameter contestIds cannot be empty when requesting subContest group type',
    ({groups}) => groups.getGroups({types: ['subContest'], contestIds: []}),
  ],
  [
    'GroupService.repeatGroup: parameter groupId is required',
    ({groups}) => groups.repeatGroup({groupId: ''}),
  ],
  [
    'GroupService.getGroupMatchupsForUser: parameter groupId is required',
    ({groups}) => groups.getGroupMatchups({groupId: missing}),
  ],
  [
    'UserService.getGroupInvites: A groupId parameter is required',
    ({users}) => users.getGroupInvites({groupId: ''}),
  ],
  [
    'EntryService.getContestEntriesByGroups: An array of groupIds must be provided.',
    ({entries}) =>
      entries.getContestEntriesByGroups({
        contestId: 'c',
        groupIds: missing as unknown as string[],
      }),
  ],
])('throws at the call: %s', (message, call) => {
  const managers = start()
  expect(() => call(managers)).toThrow(message)
  expect(managers.server.requests).toEqual([])
})

test.each<[string, Call]>([
  [
    'UserService.createGroup: parameter groupName is required.',
    ({users}) => users.createGroup({groupName: missing, accessLevel: missing}),
  ],
  [
    'UserService.joinGroup: parameter code or parameter inviteId is required.',
    ({users}) => users.joinGroup({}),
  ],
  [
    'UserService.getUsersView: parameter view is required.',
    ({users}) => users.getUsersView({userIds: [], view: missing}),
  ],
  [
    'WagerService.getPendingWagersForUser: A groupId parameter is required',
    ({wagers}) =>
      wagers.getPendingWagersForUser({
        contestId: 'c',
        groupId: '',
        userId: '',
      }),
  ],
  [
    'WagerService.getCompletedWagers: A pass parameter is required',
    ({wagers}) =>
      wagers.getCompletedWagers({
        contestId: 'c',
        groupId: 'g',
        userId: 'u',
        pass: missing,
      }),
  ],
])('rejects: %s', async (message, call) => {
  const managers = start()
  await expect(call(managers)).rejects.toThrow(message)
  expect(managers.server.requests).toEqual([])
})

test('nobody’s account is never asked for, changed or deleted', async () => {
  await session.end()
  const {users, server} = start()
  await expect(users.getUser({})).rejects.toThrow()
  await expect(users.deleteUser({})).rejects.toThrow()
  expect(server.requests).toEqual([])
})
