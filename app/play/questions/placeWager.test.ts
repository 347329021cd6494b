/*
 * Runs placeWager against a local backend and compares the answer to the caller, the wagers that
 * the backend holds, and the entries and counters in the store. play() signs a player in, notes
 * how many wagers there are and returns the functions to place and count more. A fault has to be
 * added before the request that should meet it, and bookElsewhere() writes to the backend without
 * the phone's knowledge. The server is reset before each test and the player signed out after it.
 */
import {configureFor, signIn, signOut} from '@app/live/testing/golfSide'
import {loadOwnEntries} from '@app/loading/readOwnEntries'
import {store} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {addQuestions} from '@app/store/slices/questions'
import {sleep} from '@platform/async/timing'
import {network} from '@platform/network'
import {managers} from '@services/registry/managers'
import type {Group} from '@services/shared/records'
import {waitFor} from '@testing-library/react-native'
import {enterRoyale} from '../../../local-backend/golf/wagers/entries'
import type {Wager} from '../../../local-backend/golf/wagers/entry'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {placeWager} from './placeWager'

// The pauses between the looks are made for slower servers.
jest.mock('@platform/async/timing', () => {
  const timing = jest.requireActual('@platform/async/timing')
  // Sleeps are twenty times shorter, also those in this file: sleep(10_000) takes half a second.
  return {...timing, sleep: (ms: number) => timing.sleep(ms / 20)}
})

const contestId = 'golf-6'
const WAGERS = '/api/*/contests/*/entries*'
const FAIRWAY: Partial<Group> = {_id: 'league-fairway', status: 'active'}

const server = servedBackend()
beforeEach(() => server.reset())
afterEach(signOut)

const golf = () => server.backend.world.golf
/**
 * Hits one POST unless told otherwise. The given fields come last, so a test can aim at a GET or
 * at several requests.
 */
const fault = (given: object) =>
  server.backend.faults.add({times: 1, path: WAGERS, method: 'POST', ...given})

/**
 * Counts what reached the server, booked or not. Together with placed() it tells a lost wager from
 * one that was never sent.
 */
const sent = () =>
  server.backend.requests.find({method: 'POST', path: WAGERS}).length

const entriesOf = (userId: string) =>
  [...golf().entries.values()].filter(
    entry => entry.userId === userId && entry.contestId === contestId,
  )

/**
 * The filter makes a new array, so reversing it leaves the backend's own order alone. place()
 * picks by index from this order.
 */
const openQuestions = () =>
  [...(golf().contests.get(contestId)?.questions.values() ?? [])]
    .filter(({label}) => label === 'singleRoundMatchups')
    .reverse()

/** A signed-in player, whose entries are loaded or not. */
async function play({
  email = 'player@pelto.test',
  userId = 'player-1',
  league = FAIRWAY,
  royaleId = '',
  areEntriesLoaded = true,
} = {}) {
  await configureFor(server)
  await signIn(server, email)
  // The league in the store is a matchup league even in the royale tests; there only the wager
  // itself names the royale.
  store.dispatch(addLeague({league: {...league, type: 'matchup'} as Group}))
  if (areEntriesLoaded) {
    await store.dispatch(loadOwnEntries({userId, contestId}))
  }
  const questions = openQuestions()
  // Each index is another question, always with its first choice. Two calls with the same
  // arguments are therefore the same pick.
  const place = (amountRisked = 1000, index = 0) => {
    const question = questions[index]!
    const {id: choiceId, odds} = question.choices[0]!
    return store.dispatch(
      placeWager(
        {
          contestId,
          leagueId: royaleId || (league._id ?? ''),
          type: royaleId ? 'subContest' : 'wagering',
          playView: 'props',
          selection: {choiceId, questionId: question.id, amountRisked, odds},
        },
        () => {},
      ),
    )
  }
  const countAll = () =>
    entriesOf(userId).reduce((count, {wagers}) => count + wagers.length, 0)
  // Taken once the player is signed in, so placed() is a difference. It also counts what
  // bookElsewhere() adds later.
  const before = countAll()
  // Royale entries are left out, as their type is not "wagering".
  const balances = () =>
    Object.values(store.getState().entries)
      .filter(({type}) => type === 'wagering')
      .map(({scoring}) => scoring?.balance)
  return {place, placed: () => countAll() - before, balances}
}

const rookie = {email: 'ace28@pelto.test', userId: 'ace-28'}

/** A player without an entry. */
async function playAsRookie() {
  // The backend must know the membership before play() signs in.
  await fetch(`${server.url}/control/golf/join`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({groupId: 'league-backnine', email: rookie.email}),
  })
  const league: Partial<Group> = {
    _id: 'league-backnine',
    status: 'registration',
  }
  return play({...rookie, league})
}

test('a wager joins the entry, and its balance is the new one', async () => {
  const {place, placed, balances} = await play()
  const [balance = 0] = balances()
  expect(await place()).not.toHaveProperty('error')
  expect(balances()).toEqual([balance - 1000])
  expect(placed()).toBe(1)
  // One wager from the view "props" counts once for the group.
  expect(store.getState().sponsor.betCounts.group.props).toBe(1)
})

test('without a connection nothing is sent, and the player reads why', async () => {
  const {place, placed} = await play()
  // Only the next look at the network says offline; later ones are real again.
  jest.spyOn(network, 'fetch').mockResolvedValueOnce({isConnected: false})
  expect(await place()).toEqual({error: {errorCode: 'core.14'}})
  expect(placed()).toBe(0)
})

test('the first wager opens the entry, those after it join it', async () => {
  const {place, placed} = await playAsRookie()
  // The delay keeps the first wager under way while the other two are placed, at a time when there
  // is no entry yet.
  fault({delay: 300})
  const answers = await Promise.all([place(), place(1000, 1), place(1000, 2)])
  expect(answers.filter(answer => !answer || answer.error)).toEqual([])
  expect(placed()).toBe(3)
  // The array has one element, so a second entry opened by the wagers after the first would fail
  // here.
  expect(entriesOf(rookie.userId)).toMatchObject([
    {groupIds: ['league-backnine']},
  ])
})

test('the entry counts for the leagues that the player is in by now', async () => {
  const {place} = await playAsRookie()
  // The store and the server disagree on purpose: this league is only in the store, while
  // "league-green" knows the player only on the server. The entry must follow the server.
  const left = {_id: 'left elsewhere', type: 'matchup', status: 'registration'}
  store.dispatch(addLeague({league: left as Group}))
  const joinedElsewhere = {id: 'member-ace', userId: rookie.userId}
  golf().groups.get('league-green')?.members.push(joinedElsewhere)
  expect(await place()).not.toHaveProperty('error')
  const [entry] = entriesOf(rookie.userId)
  expect(entry?.groupIds.sort()).toEqual(['league-backnine', 'league-green'])
})

test('no wager waits for the answer of another one, and the newest balance holds', async () => {
  const {place, balances} = await play()
  const [balance = 0] = balances()
  const entriesManager = managers.get('entriesManager')
  // Taken before the spy is set, so that the delayed version still sends a real wager.
  const submit = entriesManager.submitWagers
  jest
    .spyOn(entriesManager, 'submitWagers')
    .mockImplementationOnce(async wager => {
      const answer = await submit(wager)
      // The server has booked by now; only the answer is held back, so it arrives after that of
      // the second wager.
      await sleep(10_000)
      return answer
    })
  const order: string[] = []
  const slow = place().then(() => order.push('slow'))
  await waitFor(() => expect(sent()).toBe(1))
  await place(2000, 1)
  order.push('quick')
  await slow
  expect(order).toEqual(['quick', 'slow'])
  // The late answer carries the older balance, 1000 less than at the start. It must not replace
  // the newer one, which is 3000 less.
  expect(balances()).toEqual([balance - 3000])
})

test('who waits for the entry of a player who has left is not served', async () => {
  const {place, placed} = await playAsRookie()
  fault({delay: 300})
  const waiting = [place(), place(1000, 1)]
  await waitFor(() => expect(sent()).toBe(1))
  // Another player signs in while the first wager is under way and the second waits for the entry
  // it opens.
  const next = await play()
  expect(await Promise.all(waiting)).toEqual([undefined, undefined])
  // The wager already sent is booked for the player who left. The waiting one is booked for
  // neither of the two.
  expect([placed(), next.placed()]).toEqual([1, 0])
  expect(next.balances()).toHaveLength(1)
})

test.each([
  ['a league', ''],
  ['a royale', 'royale-6-1'],
])('an entry of %s that was not loaded yet is found', async (_, royaleId) => {
  const contest = golf().contests.get(contestId)!
  if (royaleId) {
    const isTaken = entriesOf('player-1').some(({groupIds}) =>
      groupIds.includes(royaleId),
    )
    // The backend may already have the player in this royale, and a second entry would blur which
    // one is found.
    if (!isTaken) enterRoyale(golf(), contest, 'player-1', royaleId)
  }
  const {place, placed} = await play({areEntriesLoaded: false, royaleId})
  const answer = await place()
  expect(answer?.entryResult?.groupIds).toContain(royaleId || FAIRWAY._id)
  expect(placed()).toBe(1)
})

test('a live question that was answered before the start takes no second wager', async () => {
  const {place, placed} = await play({areEntriesLoaded: false})
  const [{id: _id} = {id: ''}] = openQuestions()
  // The phone knows the question as a live one but has not loaded the entries, so it cannot know
  // of the wager booked next.
  store.dispatch(addQuestions({questions: [{_id, labels: ['live']}]}))
  bookElsewhere({})
  expect((await place())?.error?.errorCode).toBe('contest.18')
  // The one wager is that of bookElsewhere(); the phone itself sent nothing.
  expect([placed(), sent()]).toEqual([1, 0])
})

test('what is picked in a royale opens a place there, and never lands in the leagues', async () => {
  const royaleId = 'royale-6-1'
  const {entries} = golf()
  // Removes the player's places in the royale, so that the wager has to open one. entriesOf()
  // returns a copy, which makes deleting within the loop harmless.
  for (const {id, groupIds} of entriesOf('player-1')) {
    if (groupIds.includes(royaleId)) entries.delete(id)
  }
  const inLeagues = () =>
    entriesOf('player-1').find(({type}) => type === 'wagering')?.wagers.length
  const before = inLeagues()
  const {place} = await play({royaleId})
  const answers = await Promise.all([place(), place(1000, 1)])
  expect(answers).toMatchObject([
    {entryResult: {groupIds: [royaleId]}},
    {entryResult: {groupIds: [royaleId]}},
  ])
  // A wager that fell back to the leagues' entry would raise this count.
  expect(inLeagues()).toBe(before)
})

test('without an entry and a league nothing is sent', async () => {
  // A league whose season is completed gives no ground for a new entry, and no existing one is
  // loaded.
  const league: Partial<Group> = {
    _id: 'league-winter',
    status: 'seasonCompleted',
  }
  const {place} = await play({league, areEntriesLoaded: false})
  expect(await place()).toEqual({error: {errorCode: 'submit.1'}})
  expect(sent()).toBe(0)
})

test('a refusal is passed on, and counts for the advertisement', async () => {
  const {place, placed} = await play()
  expect((await place(10_000_000))?.error?.errorCode).toBe('contest.43')
  expect(placed()).toBe(0)
  // The count goes up although nothing was booked.
  expect(store.getState().sponsor.betCounts.group.props).toBe(1)
})

test('a pick for which another phone has left too little shows what is there', async () => {
  const {place, balances} = await play()
  const [balance = 0] = balances()
  // The server is left with 1000 while the store still shows the full balance, so the pick of 2000
  // looks affordable on the phone.
  bookElsewhere({amountRisked: balance - 1000})
  expect((await place(2000))?.error?.errorCode).toBe('contest.43')
  // The balance is fetched apart from the answer and may come after it, hence the wait.
  await waitFor(() => expect(balances()).toEqual([1000]))
})

const json = 'application/json'

// The columns are the fault, the number of wagers booked and the error code. With afterWork the
// server books first and fails then, so the player must hear of success; only the last case was
// never booked.
test.each<[string, object, number, string | undefined]>([
  ['placed, and the answer lost', {drop: true, afterWork: true}, 1, undefined],
  ['placed before a failure', {status: 500, afterWork: true}, 1, undefined],
  [
    'placed, and answered by nothing',
    {status: 200, body: '{}', contentType: json, afterWork: true},
    1,
    undefined,
  ],
  [
    'placed, while a gateway said no',
    {status: 429, body: 'Busy', contentType: 'text/plain', afterWork: true},
    1,
    undefined,
  ],
  ['lost on its way', {drop: true}, 0, 'contest.6'],
])(
  'a wager that is %s is told rightly and never sent again',
  async (_, how, count, code) => {
    const {place, placed, balances} = await play()
    const [balance = 0] = balances()
    fault(how)
    expect((await place())?.error?.errorCode).toBe(code)
    expect(placed()).toBe(count)
    expect(balances()).toEqual([balance - count * 1000])
    // Holds in each case: a doubtful wager is looked for, not sent a second time.
    expect(sent()).toBe(1)
  },
)

test('one that is scored before it is looked for is found', async () => {
  const {place, placed} = await play()
  fault({drop: true, afterWork: true})
  // The delayed look leaves time to finish the round between the booking and the search.
  fault({method: 'GET', delay: 500})
  const placing = place()
  // Finishing the round any earlier would score it without the wager.
  await waitFor(() => expect(placed()).toBe(1))
  await fetch(`${server.url}/control/golf/finish-round`, {method: 'POST'})
  expect(await placing).toHaveProperty('entryResult')
})

const MINUTE = 60_000

/** A wager on the first choice, of which this phone hears nothing. */
function bookElsewhere(given: Partial<Wager>): void {
  // The same question and choice that place() takes by default, so that the two can be confused.
  const question = openQuestions()[0]!
  const entry = entriesOf('player-1').find(({type}) => type === 'wagering')
  // Goes straight into the backend's entry: no POST is counted and the store learns nothing.
  // Fields in given replace the defaults.
  entry?.wagers.push({
    id: 'unheard-of',
    questionId: question.id,
    choiceId: question.choices[0]!.id,
    amountRisked: 1000,
    odds: {num: 1, denom: 1},
    placedAt: new Date(),
    placedAfterPass: 0,
    ...given,
  })
}

// Each case differs from the lost wager in one respect: its time, its amount or its entry. A
// minute is well beyond the ten seconds that findWager allows for clocks that differ.
test.each([
  ['a minute before', {placedAt: new Date(Date.now() - MINUTE)}, ''],
  ['for another amount', {amountRisked: 3000}, ''],
  ['in the leagues', {}, 'royale-6-1'],
])(
  'another phone’s wager on the same choice, placed %s, is not taken for a lost one',
  async (_, given, royaleId) => {
    const {place} = await play({royaleId})
    bookElsewhere(given)
    fault({drop: true})
    expect((await place())?.error?.errorCode).toBe('contest.6')
  },
)

test('an own wager on the same choice from a moment ago is not taken for a lost one', async () => {
  const {place} = await play()
  // The phone knows this wager's id from the answer, and findWager leaves out ids known before
  // sending.
  await place()
  // Only with another new one is there anything to look through.
  bookElsewhere({choiceId: 'another'})
  fault({drop: true})
  expect((await place())?.error?.errorCode).toBe('contest.6')
})

test.each([false, true])(
  'one that a slow server books late is found at the next press, heard of meanwhile: %s',
  async isHeardOf => {
    const {place, placed} = await play()
    fault({drop: true})
    expect((await place())?.error?.errorCode).toBe('contest.6')
    bookElsewhere({})
    if (isHeardOf) {
      // Now the late wager is among those the phone knows, so leaving out known ids alone would
      // hide it from the second press.
      await store.dispatch(loadOwnEntries({userId: 'player-1', contestId}))
    }
    expect(await place()).toHaveProperty('entryResult')
    // Both counts stay at one: the second press finds the late wager instead of sending another.
    expect([placed(), sent()]).toEqual([1, 1])
  },
)

test('a lost one of the leagues is not taken for the same pick in a royale', async () => {
  const royaleId = 'royale-6-1'
  const {place} = await play()
  fault({drop: true})
  expect((await place(2000))?.error?.errorCode).toBe('contest.6')
  bookElsewhere({amountRisked: 2000})
  const royale = await play({royaleId})
  // The royale's own entry has to come back, not that of the leagues with the same choice and
  // amount.
  expect((await royale.place(2000))?.entryResult?.groupIds).toEqual([royaleId])
})

test('when nothing can be found out, the player hears just that, sees the balance follow, and may want another', async () => {
  const {place, placed, balances} = await play()
  const [balance = 0] = balances()
  fault({drop: true, afterWork: true})
  // Three failed looks in a row leave the phone without any sign of whether the wager was booked.
  fault({drop: true, method: 'GET', times: 3})
  const unconfirmed = await place()
  expect(unconfirmed?.error?.errorCode).toBe('submit.2')
  const inDoubt = () => Object.keys(store.getState().ui.underWay)
  expect(inDoubt()).toHaveLength(1)
  // The first answer only says that the outcome is unknown; news is a promise that settles once it
  // is known. Until then the wager stays listed in underWay.
  expect(await unconfirmed?.news).toHaveProperty('entryResult')
  expect(inDoubt()).toEqual([])
  expect(balances()).toEqual([balance - 1000])
  // With the doubt settled, the same pick counts as a new wish and is booked a second time.
  expect(await place()).toHaveProperty('entryResult')
  expect(placed()).toBe(2)
})
