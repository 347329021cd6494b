import {configureFor, signIn, signOut} from '@app/live/testing/golfSide'
import {readOwnEntries} from '@app/loading/readOwnEntries'
import {store} from '@app/store'
import {addEntries} from '@app/store/slices/entries'
import {addLeague} from '@app/store/slices/leagues'
import {setUser} from '@app/store/slices/user'
import type {Group} from '@services/shared/records'
import {waitFor} from '@testing-library/react-native'
import {type RunningBackend, startBackend} from '../../../local-backend/server'
import {placeWager} from './placeWager'

const contestId = 'golf-6'
const WAGERS = '/api/*/contests/*/entries*'

let server: RunningBackend
beforeAll(async () => {
  server = await startBackend({port: 0})
})
afterAll(() => server.close())
beforeEach(() => server.reset())
afterEach(signOut)

const golf = () => server.backend.world.golf
const fault = (given: object) =>
  server.backend.faults.add({times: 1, path: WAGERS, method: 'POST', ...given})

const sent = () =>
  server.backend.requests.find({method: 'POST', path: WAGERS}).length

/** A signed-in player of one league, whose entries are loaded or not. */
async function play({
  email = 'player@pelto.test',
  userId = 'player-1',
  league = {_id: 'league-fairway', status: 'active'} as Group,
  areEntriesLoaded = true,
} = {}) {
  await configureFor(server)
  await signIn(server, email)
  store.dispatch(setUser({user: {_id: userId}}))
  store.dispatch(addLeague({league: {...league, type: 'matchup'}}))
  if (areEntriesLoaded) {
    const entries = await readOwnEntries({userId, contestId})
    store.dispatch(addEntries({entries}))
  }
  const question = [...(golf().contests.get(contestId)?.questions ?? [])]
    .map(([, one]) => one)
    .findLast(({label}) => label === 'singleRoundMatchups')
  const [choice] = question?.choices ?? []
  if (!question || !choice) throw new Error('Nothing to wager on')

  const wagers = () =>
    [...golf().entries.values()]
      .filter(entry => entry.userId === userId && entry.contestId === contestId)
      .flatMap(entry => entry.wagers)
      .filter(wager => wager.choiceId === choice.id).length
  const before = wagers()
  const place = (amountRisked = 1000) => {
    const {id: choiceId, odds} = choice
    const selection = {choiceId, questionId: question.id, amountRisked, odds}
    return store.dispatch(
      placeWager(
        {contestId, selections: [selection]},
        {leagueId: league._id, type: 'wagering', playView: 'props'},
        () => {},
      ),
    )
  }
  const balances = () =>
    Object.values(store.getState().entries)
      .filter(({type}) => type === 'wagering')
      .map(({scoring}) => scoring?.balance)
  return {place, placed: () => wagers() - before, balances}
}

test('a wager joins the entry, and its balance is the new one', async () => {
  const {place, placed, balances} = await play()
  const [balance = 0] = balances()
  expect((await place()).error).toBeUndefined()
  expect(balances()).toEqual([balance - 1000])
  expect(placed()).toBe(1)
  expect(store.getState().sponsor.betCounts.group.props).toBe(1)
})

test('the first wager opens the entry, the next one joins it', async () => {
  const email = 'ace28@pelto.test'
  await fetch(`${server.url}/control/golf/join`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({groupId: 'league-backnine', email}),
  })
  const league: Group = {_id: 'league-backnine', status: 'registration'}
  const {place, placed} = await play({email, userId: 'ace-28', league})
  expect((await place()).entryResult?.groupIds).toEqual(['league-backnine'])
  expect((await place()).error).toBeUndefined()
  expect(placed()).toBe(2)
})

test('an entry that was not loaded yet is found when the server names it', async () => {
  const {place, placed} = await play({areEntriesLoaded: false})
  expect((await place()).error).toBeUndefined()
  expect(placed()).toBe(1)
})

test('without an entry and a league nothing is sent', async () => {
  const league: Group = {_id: 'league-winter', status: 'seasonCompleted'}
  const {place} = await play({league, areEntriesLoaded: false})
  expect(await place()).toEqual({error: {errorCode: 'submit.1'}})
  expect(sent()).toBe(0)
})

test('a refusal is passed on, and counts for the advertisement', async () => {
  const {place, placed} = await play()
  const {error} = await place(10_000_000)
  expect(error?.errorCode).toBe('contest.43')
  expect(placed()).toBe(0)
  expect(store.getState().sponsor.betCounts.group.props).toBe(1)
})

const dropped = {drop: true}
const inTrouble = {status: 502, body: '<p>Bad gateway</p>'}

test.each([
  ['placed, and the answer lost', {...dropped, afterWork: true}, 1, undefined],
  [
    'placed by a server in trouble',
    {...inTrouble, afterWork: true},
    1,
    undefined,
  ],
  ['lost on its way', dropped, 0, 'contest.6'],
])(
  'a wager that is %s is told rightly and never sent again',
  async (_, how, count, code) => {
    const {place, placed, balances} = await play()
    const [balance = 0] = balances()
    fault(how)
    expect((await place()).error?.errorCode).toBe(code)
    expect(placed()).toBe(count)
    expect(balances()).toEqual([balance - count * 1000])
    expect(sent()).toBe(1)
  },
  15_000,
)

test('when nothing can be found out, the player hears just that, and the balance follows', async () => {
  const {place, balances} = await play()
  const [balance = 0] = balances()
  fault({drop: true, afterWork: true})
  fault({drop: true, method: 'GET', times: 3})
  expect((await place()).error?.errorCode).toBe('submit.2')
  const isKnown = () => expect(balances()).toEqual([balance - 1000])
  await waitFor(isKnown, {timeout: 5000})
}, 15_000)
