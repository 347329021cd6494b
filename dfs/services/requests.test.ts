/*
 * Calls real service methods against a local wire server and compares the address, headers and
 * body that arrive. Before each test the server is reset, the networking service is pointed at it
 * and a session begins, whose access token shows up as the bearer token. `sent` insists on exactly
 * one request and decodes its address; the last test reads the raw address instead, since there
 * the escaping itself is the point.
 */
import {networkingService} from '@dfs/networking'
import {WireServer} from '@dfs/networking/testing/WireServer'
import {store} from '@dfs/store'
import {setUser} from '@dfs/store/slices/user'
import {session} from '@platform/session'
import Decimal from 'decimal.js'
import {AuthenticationService} from './AuthenticationService'
import {ContestService} from './ContestService'
import {ClientBackendService} from './clientBackend/ClientBackendService'
import {PaymentService} from './PaymentService'
import {SportsbookService} from './SportsbookService'
import {UserService} from './UserService'
import {WalletService} from './WalletService'

const server = new WireServer()
const authentication = new AuthenticationService()
const users = new UserService()
const contests = new ContestService()
const payments = new PaymentService()
const wallet = new WalletService()
const sportsbook = new SportsbookService()
const reads = new ClientBackendService()

beforeAll(() => server.open())
afterAll(() => server.close())
beforeEach(() => {
  server.reset()
  networkingService.setBaseURL({url: server.url})
  session.begin({
    userId: 'player-1',
    accessToken: 'access',
    refreshToken: 'refresh',
  })
})

/** The one request that went out, its address as text. */
function sent() {
  expect(server.seen).toHaveLength(1)
  const [request] = server.seen
  // `decodeURIComponent` turns `%2C` back into a comma but leaves a plus sign alone, which is why
  // the group 'g 1' is expected as `g+1` further down.
  return {...request!, url: decodeURIComponent(request!.url)}
}

const selections = {q1: {choiceId: 'c1'}}
const paidEntry = {
  contestId: 'contest-1',
  selections,
  groupIds: ['group-1', 'group-2'],
  entryFee: new Decimal(2000),
  xpointToken: 'here',
  prizeType: 'default',
} as const
/**
 * The contest id and the `xpointToken` are absent because they travel in the path and in the
 * `xpoint` header. The Decimal fee of 2000 goes out as the text '2000'.
 */
const paidBody = {
  groupIds: ['group-1', 'group-2'],
  selections,
  entryFee: '2000',
  prizeType: 'default',
}

test('a paid entry says who plays, from where and for how much', async () => {
  await contests.createContestEntry({
    ...paidEntry,
    groupIds: [...paidEntry.groupIds],
  })
  expect(sent()).toMatchObject({
    method: 'POST',
    url: '/api/v5/contests/contest-1/entries',
    headers: {
      authorization: 'Bearer access',
      xpoint: 'here',
      'content-type': 'application/json',
      'x-product-id': 'pelto',
      'x-app-name': expect.any(String),
      'x-app-version': expect.any(String),
      'x-app-build': expect.any(String),
      'x-device-id': expect.any(String),
      'x-platform': expect.any(String),
    },
  })
  // `toEqual` fails on an extra key where `toMatchObject` would let it pass, so nothing beyond
  // these four fields may go along.
  expect(sent().body).toEqual(paidBody)
})

// Two groups are entered, but the thresholds are filed under `group-1` alone, and the single
// `rewardId` becomes a list of one.
test('thresholds go to the first group, rewards to the wallet', async () => {
  const thresholds = [{tier: 3, multiplier: 10, start: 5}]
  await contests.createContestEntry({
    ...paidEntry,
    groupIds: [...paidEntry.groupIds],
    xpointToken: '',
    thresholds,
    rewardId: 'reward-1',
  })
  // An entry with an empty token still carries the header, with an empty value; a PayPal order in
  // the same case leaves the header out.
  expect(sent().headers.xpoint).toBe('')
  expect(sent().body).toEqual({
    ...paidBody,
    thresholdsPerGroup: {'group-1': thresholds},
    walletDetails: {rewardIds: ['reward-1']},
  })
})

const card = {amount: 2500, xpointToken: 'here'} as const

// A new card is named by its token in the body, a saved one by its id at the end of the path.
// Either way the numeric 2500 goes out as the text '2500'.
test.each([
  [
    'a new card',
    {...card, method: 'newCard', cardToken: 'card'} as const,
    '/api/v1/deposit/card/charge',
    {cardToken: 'card', amount: '2500', description: 'Card Deposit'},
  ],
  [
    'a saved card',
    {...card, method: 'walletCard', cardId: 'card-1'} as const,
    '/api/v1/deposit/card/charge/card-1',
    {amount: '2500', description: 'Card Deposit'},
  ],
])('charges %s', async (_, charge, url, body) => {
  await payments.chargeCard(charge)
  expect(sent()).toMatchObject({url, headers: {xpoint: 'here'}})
  expect(sent().body).toEqual(body)
})

test('a deposit without a place names none', async () => {
  await payments.createPayPalOrder({amount: '2500', xpointToken: ''})
  expect(sent().headers).not.toHaveProperty('xpoint')
})

// The cast gets a method past the parameter type that belongs to no card; the call must then
// resolve without sending a request.
test('nothing is charged for a method that is no card', async () => {
  const payPal = {...card, method: 'payPal'} as unknown
  await payments.chargeCard(payPal as Parameters<typeof payments.chargeCard>[0])
  expect(server.seen).toHaveLength(0)
})

// The call names no address, so the stored profile has to hold one before the payout is set up.
test('a payout without an address goes to the own one', async () => {
  const email = {address: 'player@example.com', verified: true}
  store.dispatch(setUser({_id: 'player-1', profile: {email}}))
  await payments.withdrawalSetAccount({withdrawalId: 'w1'})
  expect(sent().body).toEqual({emailAddress: 'player@example.com'})
})

const account = {type: 'phone', credentials: {phone: '1', code: '2'}} as const
const signUp = {username: 'ann', authentication: account}

// Bodies must match exactly. The sign-up drops its empty address and gains `acceptedTerms` and a
// true `marketingEmail`, while a consent update sends just the field it was given. A null limit
// has to arrive as null instead of being left out. Of two statuses only `newStatus` goes out, and
// a fee of 1000 is asked about as -1000 cents.
test.each<[string, () => Promise<unknown>, string, unknown]>([
  [
    'a sign-up with a consent',
    () =>
      authentication.signUp({
        ...signUp,
        emailAddress: '',
        consent: {marketingPush: true},
      }),
    '/api/v2/users',
    {
      ...signUp,
      acceptedTerms: true,
      consent: {marketingEmail: true, marketingPush: true},
    },
  ],
  [
    'a consent that is taken back',
    () => users.updateConsent({marketingPush: false}),
    '/api/v1/users/player-1',
    {consent: {marketingPush: false}},
  ],
  [
    'a limit that is lifted',
    () => contests.setEntryFeeLimitForUser({limit: null}),
    '/api/v1/contests/users/player-1/global-entry-fee-limit',
    {limit: null},
  ],
  [
    'one of two status changes',
    () =>
      contests.bulkSetQuestionStatus({
        contestId: 'c1',
        groupIdentifier: 'g 1',
        newStatus: 'locked',
        newTrackingStatus: 'readyToResolve',
      }),
    '/api/v1/contests/c1/questions/bulk-status-change?questionGroupIdentifier=g+1',
    {newStatus: 'locked'},
  ],
  [
    'a fee that bonus funds may pay',
    () =>
      wallet.checkSufficientFunds({
        userId: 'player-1',
        amount: 1000,
        includeBonusFunds: true,
      }),
    '/api/v1/wallet/sufficientFunds/player-1',
    {deductTypeOnly: false, valueMap: {cents: -1000}},
  ],
])('sends %s', async (_, send, url, body) => {
  await send()
  expect(sent()).toMatchObject({url})
  expect(sent().body).toEqual(body)
})

// The whole address is compared, so a missing or an extra parameter fails. Live entries get three
// entry types that the caller didn't name, a username outranks an e-mail address, and an empty
// list of pairings leaves no pairing filter in the query.
test.each<[string, () => Promise<unknown>, string]>([
  [
    'live entries, by lists',
    () => reads.getLiveEntries({userId: 'u', statuses: ['open', 'active']}),
    '/api/v1/entries/user/u/live?statuses[]=open&statuses[]=active&entryTypes[]=evergreen&entryTypes[]=squad&entryTypes[]=multiLine',
  ],
  [
    'a multi-line contest unless told otherwise',
    () => reads.getMultiLineContest({_id: 'c1', questionStatus: 'available'}),
    '/api/v1/contests/multiLine/c1?questionStatus=available&renderType=multiLine',
  ],
  [
    'several questions at once',
    () => contests.getQuestions({contestId: 'c1', questionIds: ['a', 'b']}),
    '/api/v2/contests/c1/questions?questionIds=a,b',
  ],
  [
    'users by the first that is known of them',
    () => users.getAdminUser({username: 'ann', emailAddress: 'a@b.c'}),
    '/api/v2/users?username=ann',
  ],
  [
    'overrides of every pairing',
    () => sportsbook.getMarketRefreshOverrides({pairingIds: []}),
    '/api/v1/sportsbook/market-refresh-overrides?type=suppress',
  ],
])('reads %s', async (_, read, url) => {
  await read()
  expect(sent().url).toBe(url)
})

// The caller names no order, so `sort: 'desc'` has to be filled in by the service.
test('transactions come newest first', async () => {
  server.answer = () => ({body: {data: {transactionHistory: {}}}})
  await reads.getTransactionHistory({userId: 'u', page: 1, count: 10})
  expect(sent()).toMatchObject({
    url: '/api/v1/graphql',
    body: {
      operationName: 'UserTransactionHistory',
      variables: {userId: 'u', page: 1, count: 10, sort: 'desc'},
    },
  })
})

/** Ids come from links and pushes; none may choose another address. */
const hostile = '../../users/player-1/status?x=#'
/**
 * Slashes, the question mark and the hash are escaped here, which makes the id a single segment
 * that begins with `..%2F..%2Fusers`.
 */
const inside = encodeURIComponent(hostile)

test.each<[(id: string) => Promise<unknown>, string]>([
  [id => contests.getContest({contestId: id}), `/api/v2/contests/${inside}`],
  [
    id => contests.deleteQuestion({contestId: 'c1', questionId: id}),
    `/api/v2/contests/c1/questions/${inside}`,
  ],
  [
    id => payments.getTransaction({userId: 'u', transactionId: id}),
    `/api/v1/transactions/u/${inside}`,
  ],
  [
    id => reads.getEntryRest({contestId: 'c1', entryId: id}),
    `/api/v1/contests/c1/entry/${inside}`,
  ],
  [
    id => authentication.resetPassword({code: id, password: 'p'}),
    `/api/v1/users/passwordReset/${inside}`,
  ],
  [
    id => sportsbook.deleteRefreshOverride({overrideId: id}),
    `/api/v1/sportsbook/market-refresh-overrides/${inside}`,
  ],
])('an id stays inside its part of the path (%#)', async (send, url) => {
  await send(hostile)
  // Read undecoded, because `sent` would turn `%2F` back into slashes and hide whether the id had
  // been escaped.
  expect(server.seen[0]?.url).toBe(url)

  // Escaping leaves dots untouched, so `..` and `.` could still be resolved as steps in the path,
  // and an empty id would leave its segment blank. Such ids have to be refused, not escaped.
  for (const id of ['..', '.', '']) {
    await expect(send(id)).rejects.toThrow('part of the address')
  }
  // Still the one request from before the loop: the refused ids never reached the server.
  expect(server.seen).toHaveLength(1)
})
