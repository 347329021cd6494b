/*
 * Runs the managers of createManagers' registry type against a local server and compares their
 * answers with a table. Each row of `reads` pairs a function that asks with the part of the answer
 * that matters, and the loops at the end turn the rows into tests grouped by manager. All tests
 * share one server and one set of managers, so the server is reset and the player signed in again
 * before each. The helpers above the table place a bet, create a league or wait for a streamed
 * event, and rows combine them.
 */
import {desk} from '@platform/recorder'
import {PASSWORD, signIn, startServices} from '@services/testing/startServices'
import type {ManagerRegistry} from './managers'

// Jest lifts this call above the imports, so the location code meets the fake module from the
// start. The coordinates given here are those expected in the row about the place of a sign-in.
jest.mock('expo-location', () => ({
  hasServicesEnabledAsync: async () => true,
  requestForegroundPermissionsAsync: async () => ({granted: true}),
  getCurrentPositionAsync: async () => ({
    coords: {latitude: 40.44, longitude: -79.99, accuracy: 5},
  }),
  Accuracy: {},
}))

type Started = Awaited<ReturnType<typeof startServices>>
/**
 * These are filled in beforeAll, but the table below is built while the module loads, when they
 * are still undefined. That is why each row holds a function to call later and not a finished
 * request.
 */
let server: Started['server']
let config: Started['config']
let on: ManagerRegistry

beforeAll(async () => {
  const started = await startServices()
  server = started.server
  config = started.config
  on = started.managers
})
afterAll(() => server.close())
// The reset must come before the sign-in, so that the session belongs to the state the test will
// work with. Signing in anew also brings back the usual player after a row that signed in as
// somebody else.
beforeEach(async () => {
  server.reset()
  await signIn(on)
})

const userId = 'player-1'
const contestId = 'golf-6'
const groupId = 'league-fairway'
/**
 * Spread into calls that need the tournament, the league and the player together.
 */
const ofMe = {contestId, groupId, userId}

/**
 * Builds a list of exactly one bet, on the first choice of the first open matchup. The odds are
 * copied from the choice as the server offers it. Without any open question the `!` hides nothing
 * at run time: reading `choices` of undefined throws and the test fails.
 */
async function selections() {
  const {questions = []} = await on.contestManager.getQuestions({
    contestId,
    labels: ['singleRoundMatchups'],
    statuses: ['available'],
  })
  const choice = questions[0]!.choices![0]!
  const odds = choice.choiceData?.odds
  const [questionId, choiceId] = [questions[0]!._id, choice._id]
  return [{questionId, choiceId, odds, amountRisked: 20_000}]
}

/**
 * Picks the player's entry of type 'wagering' out of all the entries in the contest. If there is
 * none it returns undefined despite the `!`, and the caller fails when it reads the entry's id.
 */
async function ownEntry() {
  const mine = {contestId, userId, pass: 1, view: 'tracking'}
  const {entries = []} = await on.entriesManager.getContestUserEntries(mine)
  return entries.find(({type}) => type === 'wagering')!
}

/**
 * Places 20_000 on an entry that already exists, unlike submitPicks, which the row about a first
 * bet uses to create one. The answer carries the entry after the bet.
 */
async function bet() {
  const {_id: entryId} = await ownEntry()
  const wagers = {contestId, entryId, selections: await selections()}
  return on.entriesManager.submitWagers(wagers)
}

/** What a stream tells of a bet. */
async function heardOfBet(
  listen: (callback: (event: unknown) => void) => void,
) {
  // The promise calls `listen` at once and gives it `resolve` as the callback, so the subscription
  // starts before the wait below. The first event settles the promise; later ones change nothing.
  const heard = new Promise(listen)
  // A bet placed before the server has a listener would be announced to nobody, and `heard` would
  // stay open. The loop looks every 5 ms and has no limit but the timeout of the test. It counts
  // all streams, so one left over from another row would end the wait too early.
  while (server.backend.streams.listening().length === 0) {
    await new Promise(resolve => setTimeout(resolve, 5))
  }
  await bet()
  return heard
}

/**
 * Creates a league for two that only invited players can join. The id comes back inside an object,
 * ready to be spread into the next call.
 */
async function newLeague() {
  const {createdGroup} = await on.groupManager.createGroup({
    type: 'matchup',
    groupName: 'Eagles',
    accessLevel: 'inviteOnly',
    details: {contestSchedule: {regularSeasonSchedule: ['golf-7']}},
    registrationSettings: {minUsers: 2, maxUsers: 2},
    userManaged: true,
  })
  return {groupId: createdGroup!._id}
}

/** What the other managers do is a journey or an event, with a test of its own. */
type Read = [ask: () => unknown, answer: unknown]

/**
 * Matches any value except null and undefined, so the field has to be there but its content is
 * free.
 */
const some = expect.anything()
/**
 * Passes if at least one element, at any position, has these properties; the other elements are
 * ignored.
 */
const listWith = (item: object) =>
  expect.arrayContaining([expect.objectContaining(item)])
/**
 * Spread into expected answers of calls with a small `count`, so that one page cannot hold
 * everything.
 */
const paged = {_metadata: {hasMoreResults: true}}

/**
 * The record must have a key for each manager not listed in Exclude. A manager added to
 * ManagerRegistry therefore stops the type check until it gets rows here or a place in that list.
 */
const reads: Record<
  Exclude<
    keyof ManagerRegistry,
    | 'analyticsManager'
    | 'branchManager'
    | 'deviceInfoManager'
    | 'networkingManager'
    | 'tokenManager'
  >,
  Record<string, Read>
> = {
  authenticationManager: {
    'a taken address': [
      () =>
        on.authenticationManager.checkEmailAddress({
          emailAddress: 'player@pelto.test',
        }),
      {exists: 1},
    ],
    'a free name': [
      () => on.authenticationManager.checkUsername({username: 'NewBirdie'}),
      {exists: false, valid: true},
    ],
    'a new password by a code': [
      async () => {
        const emailAddress = 'ace1@pelto.test'
        await on.authenticationManager.requestResetPassword({emailAddress})
        const {outbox} = server.backend.world.accounts
        // The latest message in the outbox holds the code just requested. An empty code lets the
        // server refuse it, where a missing one would not fit the type.
        const code = outbox.at(-1)?.link?.code ?? ''
        const password = 'Eagle456!'
        await on.authenticationManager.validateResetCode({code})
        const credentials = {email: emailAddress, password}
        await on.authenticationManager.resetPassword({
          code,
          ...credentials,
          emailAddress,
        })
        // Signing in with the new password shows that the reset took effect, since the answers to
        // the earlier steps are not compared.
        return on.authenticationManager.signIn({
          authentication: {type: 'email', credentials},
        })
      },
      {userId: 'ace-1'},
    ],
  },
  cacheManager: {
    'the configuration of this run': [
      () => on.cacheManager.get({key: 'config_production'}),
      {tenantId: 'quorin'},
    ],
  },
  choiceManager: {
    'a choice of a bet': [
      async () => {
        // The default satisfies the type of an array element that might be missing; selections()
        // returns one bet or throws.
        const [{choiceId} = {choiceId: ''}] = await selections()
        return on.choiceManager.getChoices({contestId, choiceIds: [choiceId]})
      },
      {choices: [{choiceData: {odds: {num: some, denom: some}}}]},
    ],
  },
  configManager: {
    'buttons of the profile': [
      () => on.configManager.getComponents({statuses: ['active']}),
      {components: listWith({type: 'settingsButton'})},
    ],
  },
  contestManager: {
    'the running tournament': [
      () => on.contestManager.getContest({contestId, view: 'royaleWithCheese'}),
      {contest: {_id: contestId, status: 'active', lastCompletedPass: 1}},
    ],
    'one question': [
      () =>
        on.contestManager.getQuestionWithJson({
          contestId,
          questionId: `${contestId}-q1`,
          pass: 1,
          scope: 'full',
          view: 'tracking',
        }),
      {question: {_id: `${contestId}-q1`}, choices: listWith({_id: some})},
    ],
    'a page of a leaderboard': [
      () =>
        on.contestManager.getLeaderboardPaginated({
          contestId,
          groupId: 'league-green',
          type: 'entryList',
          pass: 1,
          page: 1,
          count: 2,
        }),
      {leaderboard: {users: [{place: 0}, {userId: some}]}, ...paged},
    ],
    'golfers on the course': [
      () => on.contestManager.getContestScoreboards({contestId, pass: 1}),
      {scoreboards: [{gameId: `${contestId}-game`, lastCompletedPass: 1}]},
    ],
    'how many play': [
      () =>
        on.contestManager.getEntriesCountsForGroups({
          contestId,
          groupIds: [groupId],
        }),
      {entriesCountByGroup: {[groupId]: 6}},
    ],
  },
  contestSubscriptionManager: {
    'a bet of somebody': [
      async () => {
        // Takes the configuration of the started services and has to come before subscribe. The
        // bet goes on an existing entry, so the count in the event stays at 6, the same as in the
        // row 'how many play'.
        on.contestSubscriptionManager.init({config})
        const event = 'entriesCountUpdated'
        const heard = await heardOfBet(callback =>
          on.contestSubscriptionManager.subscribe({event, callback}),
        )
        on.contestSubscriptionManager.pauseUpdates()
        return heard
      },
      {contestId, entriesCountByGroup: {[groupId]: 6}},
    ],
  },
  entriesManager: {
    'a bet on an entry': [
      async () => {
        // The balance has to be read before the bet. The difference is then the stake alone,
        // 20_000, whatever the entry held at first.
        const before = await ownEntry()
        const {updatedEntry} = await bet()
        return before.scoring!.balance! - updatedEntry!.scoring!.balance!
      },
      20_000,
    ],
    'the first bet in a league': [
      async () => {
        // Another player is needed, one who joins the league by code and then gets an entry
        // through the first bet. With 20_000 staked, the expected 230_000 means an opening balance
        // of 250_000.
        await signIn(on, 'ace28@pelto.test')
        const {invite} = await on.userManager.joinGroup({code: '246810'})
        return on.entriesManager.submitPicks({
          contestId,
          selections: await selections(),
          groupIds: [invite!.groupId],
          apiVersion: 'v5',
        })
      },
      {createdEntry: {_id: some, scoring: {balance: 230_000}}},
    ],
    'entries of a league': [
      () =>
        on.entriesManager.getContestEntriesByGroups({
          contestId,
          groupIds: [groupId],
        }),
      {entries: listWith({userId})},
    ],
    'one entry': [
      async () => {
        const {_id: entryId} = await ownEntry()
        return on.entriesManager.getEntry({contestId, entryId})
      },
      {entry: {userId}},
    ],
  },
  groupManager: {
    'leagues by their ids': [
      () => on.groupManager.getGroups({groupIds: [groupId]}),
      {groups: [{_id: groupId, status: 'active'}]},
    ],
    'royales of a tournament': [
      () => on.groupManager.getGroupsForSubContest({contestId}),
      {groups: listWith({type: 'subContest'})},
    ],
    'a league that its manager changes': [
      async () => {
        // Each edit touches a different part of the league, and the reads at the end check them
        // together: the name, the size raised from 2 to 4, the schedule and the display name.
        const league = await newLeague()
        const size = {minUsers: 4, maxUsers: 4}
        // The same tournament is given twice on purpose; the answer must list 'golf-8' once.
        const contestSchedule = {playoffSchedule: ['golf-8', 'golf-8']}
        await on.groupManager.editGroupName({...league, groupName: 'Hawks'})
        await on.groupManager.patchGroupRegSettings({
          ...league,
          registrationSettings: size,
        })
        await on.groupManager.patchGroupDetails({
          ...league,
          details: {contestSchedule},
        })
        const own = {...league, userId}
        await on.groupManager.editDisplayName({...own, displayName: 'Boss'})
        // The elements are awaited one after another, in the order of the expected list. The
        // refused activation arrives as an answer with an `error`, not as a rejection, which would
        // fail the whole row.
        return [
          await on.groupManager.getGroup(league),
          await on.groupManager.getMembershipForUser(own),
          await on.groupManager.activateMatchupGroup(league),
        ]
      },
      [
        {
          group: {
            groupName: 'Hawks',
            registrationSettings: {maxUsers: 4},
            details: {contestSchedule: {playoffSchedule: ['golf-8']}},
          },
        },
        {membership: {displayName: 'Boss'}},
        // Three players are missing.
        {error: {errorCode: 'group.26'}},
      ],
    ],
    'the next season': [
      () => on.groupManager.repeatGroup({groupId: 'league-winter'}),
      {newGroup: {details: {previousGroupIds: ['league-winter']}}},
    ],
    'members of leagues': [
      () => on.groupManager.getGroupMemberships({groupIds: [groupId]}),
      {memberships: listWith({userId, groupId})},
    ],
    'leagues of the player': [
      () =>
        on.groupManager.getAllMembershipsForUser({
          userId,
          groupStatuses: ['active'],
        }),
      {memberships: [{groupId}, {groupId: 'league-green'}]},
    ],
    standings: [
      () => on.groupManager.getSeasonLongLeaderboard({groupId}),
      {leaderboard: {details: {standings: listWith({userId, place: some})}}},
    ],
  },
  i18nManager: {
    'the published texts': [
      async () => {
        // The local texts are empty, so the expected title has to come from the loaded
        // translations.
        await on.i18nManager.initI18n({
          local: {en: {}},
          // The language is fixed in the path: a url 'u' with version '3' gives
          // 'u/3/en/translationsV2.json'.
          loadPathOverride: ({url, version}) =>
            `${url}/${version}/en/translationsV2.json`,
        })
        return on.i18nManager.getErrorMessage({errorCode: 'usr.51'})
      },
      {title: expect.stringMatching('Signups are currently')},
    ],
  },
  locationManager: {
    'the place of a sign-in': [
      async () => {
        await on.authenticationManager.signIn({
          authentication: {type: 'email', credentials: {}},
          coordinates: await on.locationManager.getCurrentPosition(),
        })
        // beforeEach has already sent a sign-in without these coordinates, so only the last
        // request to this path is the right one.
        return server.backend.requests.find({path: '/api/v1/sessions'}).at(-1)
      },
      {body: {coordinates: {latitude: 40.44, longitude: -79.99}}},
    ],
  },
  loggingManager: {
    nothing: [
      () => on.loggingManager.logError({error: new Error()}),
      undefined,
    ],
  },
  permissionsManager: {
    'whether the place may be asked for': [
      () => on.permissionsManager.requestLocationPermission(),
      {granted: true, result: 'granted'},
    ],
  },
  pushNotificationManager: {
    'the address for messages to a new player': [
      async () => {
        // Has to be set before signUp, because getPushToken is awaited while the arguments of that
        // call are put together.
        desk.answers['push.token'] = 'device-1'
        await on.authenticationManager.signUp({
          username: 'NewBirdie',
          authentication: {type: 'email', credentials: {password: PASSWORD}},
          emailAddress: 'new@pelto.test',
          acceptedTerms: true,
          fcmToken: await on.pushNotificationManager.getPushToken(),
        })
        // The newest account is expected at the end, and its token shows that the sign-up carried
        // the address of the device.
        return [...server.backend.world.accounts.accounts.values()].at(-1)
      },
      {username: 'NewBirdie', fcmTokens: ['device-1']},
    ],
  },
  questionManager: {
    'questions by their ids': [
      () =>
        on.questionManager.getQuestions({
          contestId,
          questionIds: [`${contestId}-q1`],
        }),
      {questions: [{_id: `${contestId}-q1`, status: some}]},
    ],
  },
  sponsorsManager: {
    'an advertisement, and that it was seen': [
      async () => {
        // The impression is counted once, and the expected 1 also depends on the reset before each
        // test.
        const placementId = 'quorinProfile'
        await on.sponsorsManager.countImpression({placementId})
        const {ad} = await on.sponsorsManager.getAdvertisement({placementId})
        return [ad, server.backend.world.golf.impressions]
      },
      [{impressionOwner: 'client'}, {quorinProfile: 1}],
    ],
  },
  sportsDataManager: {
    golfers: [
      () => on.sportsDataManager.getPlayers({league: 'pga', view: 'minimal'}),
      {players: listWith({_id: some, lastName: 'Eriksen'})},
    ],
  },
  sseManager: {
    'a bet of somebody': [
      async () => {
        // The key ties the three calls together: the stream is opened under it, listened to and
        // closed again. Here an event arrives raw, with `data` as a string, while
        // contestSubscriptionManager hands its callback an object.
        const key = 'test'
        const url = `${server.url}/api/v1/contests/updates/quorin`
        on.sseManager.open({key, url})
        const eventName = 'entriesCountUpdated'
        const heard = await heardOfBet(callback =>
          on.sseManager.addEventListener({key, eventName, callback}),
        )
        // Keeps this stream from being counted by heardOfBet in another test.
        on.sseManager.close({key})
        return heard
      },
      {type: 'entriesCountUpdated', data: expect.stringContaining(contestId)},
    ],
  },
  storageManager: {
    'what was stored': [
      async () => {
        await on.storageManager.setItem({key: 'seen', value: 'yes'})
        return on.storageManager.getItem({key: 'seen'})
      },
      'yes',
    ],
  },
  userManager: {
    'the player, after a change': [
      async () => {
        // The user is read again after the change, so the row checks what the server kept and not
        // merely the reply to the patch.
        const details = {ftue: 'ftueFalseNewUserTrue'}
        await on.userManager.patchUser({dataFields: {details}})
        return on.userManager.getUser({})
      },
      {user: {_id: userId, details: {ftue: 'ftueFalseNewUserTrue'}}},
    ],
    'other players': [
      () => on.userManager.getUsersView({userIds: ['ace-1'], view: 'public'}),
      {users: [{_id: 'ace-1', profile: {username: some, image: {path: some}}}]},
    ],
    'a new picture': [
      () => {
        const requestBody = new FormData()
        // The third argument is the file name that goes with the picture.
        requestBody.append('photo', new Blob(['x'], {type: 'image/png'}), 'me')
        requestBody.append('userId', userId)
        return on.userManager.uploadProfilePicture({requestBody, userId})
      },
      {publicUrl: expect.stringMatching('^/profiles/')},
    ],
    'an invite to a new league': [
      async () => {
        // In a league just made, the one invite is the only one, and the expected `[some]` demands
        // a list of exactly one.
        const league = await newLeague()
        const type = 'public'
        const invite = await on.userManager.createGroupInvite({...league, type})
        const {invites} = await on.userManager.getGroupInvites(league)
        return [invite, invites]
      },
      [{code: expect.stringMatching(/^\d{6}$/), branchLink: some}, [some]],
    ],
  },
  wagerManager: {
    'bets on an entry': [
      async () => {
        const {_id: entryId} = await ownEntry()
        // One bet per page makes the server report more results, which `paged` expects.
        return on.wagerManager.getWagersForEntry({contestId, entryId, count: 1})
      },
      {wagers: [{amountRisked: some, odds: some, wagerScore: some}], ...paged},
    ],
    'bets of a league by question': [
      () =>
        on.wagerManager.getGroupedWagers({
          ...ofMe,
          pass: 1,
          userIds: [],
          count: 1,
        }),
      {wagerGroupings: [{questionId: some, topWagers: some}], ...paged},
    ],
    'bets on a question': [
      async () => {
        // The grouped answer is limited to this player, so its first question is one with a bet of
        // theirs, and the second call must find it.
        const asked = {...ofMe, pass: 1, userIds: [userId]}
        const {wagerGroupings} = await on.wagerManager.getGroupedWagers(asked)
        const questionId = wagerGroupings![0]!.questionId
        return on.wagerManager.getWagersForQuestion({...asked, questionId})
      },
      {wagers: listWith({userId})},
    ],
    'bets since the last pass': [
      async () => {
        // Placed within the test, so that a bet of 20_000 is there to be found.
        await bet()
        return on.wagerManager.getWagersSincePass({...ofMe, pass: 1})
      },
      {wagers: listWith({amountRisked: 20_000})},
    ],
    'open bets': [
      () => on.wagerManager.getPendingWagersForUser(ofMe),
      {wagers: listWith({userId})},
    ],
    'settled bets': [
      () => on.wagerManager.getCompletedWagers({...ofMe, pass: 1}),
      {wagers: listWith({wagerScore: expect.objectContaining({score: some})})},
    ],
  },
}

// The outer loop makes a group for each manager and the inner one a test for each row; `%s` takes
// the name from the first element of the pair.
describe.each(Object.entries(reads))('%s', (_, its) => {
  test.each(Object.entries(its))('%s', async (_, [ask, answer]) => {
    // Both sides are wrapped in an object because toMatchObject accepts no bare values, and some
    // rows expect undefined, a number or a string. Objects may have more properties than expected,
    // but plain arrays must have the same length.
    expect({answer: await ask()}).toMatchObject({answer})
  })
})
