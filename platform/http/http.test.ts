/*
 * Covers the HTTP helpers without a network: the axios client gets a fake adapter and
 * `fetchAnswer` a mocked global fetch, so both ways of asking can be held to the same reading of a
 * body. The rest feeds plain values to the helpers for paths, token addresses and refusals. The
 * clock and the set of trusted origins are shared by the whole module, so what one test teaches
 * them stays for the next.
 */
import {clock} from '@platform/clock'
import {isPage, isRefusal} from './answers'
import {createHttpClient} from './client'
import {fetchAnswer} from './fetchAnswer'
import {isFinal, wasRefused} from './refusals'
import {segment, segments} from './segment'
import {mayHaveToken, trustAddressesOf} from './tokenHosts'

// The percent sign is encoded too: `%2e%2e` becomes `%252e%252e`, so decoding once gives back the
// text and not two dots.
test.each([
  ['5f3a', '5f3a'],
  [7, '7'],
  ['a/b?c#d', 'a%2Fb%3Fc%23d'],
  ['../users', '..%2Fusers'],
  ['%2e%2e', '%252e%252e'],
])('%j stays one part of a path: %s', (value, part) => {
  expect(segment(value)).toBe(part)
})

test.each(['', '.', '..'])('"%s" is refused', value => {
  expect(() => segment(value)).toThrow()
  expect(() => segments(['a', value])).toThrow()
})

test('lists travel by repeated names, missing values not at all', async () => {
  const client = createHttpClient()
  // Only null and undefined drop out; `page: 0` is falsy and still travels.
  const uri = client.getUri({
    baseURL: 'https://api.test/',
    url: '/entries',
    params: {statuses: ['live', 'won'], page: 0, view: null, pass: undefined},
  })
  // Decoded first, so the check holds whether or not axios encodes the brackets.
  expect(decodeURIComponent(uri)).toBe(
    'https://api.test/entries?statuses[]=live&statuses[]=won&page=0',
  )
})

// Whether a list closes its gaps depends on its field's name. Under `a`, `[null, 0, null, '']`
// shrinks to `[0, '']`; under `c`, or for a list directly inside a list, the gap stays as
// undefined so that later places keep their index. Names listed as sent keep their nulls at any
// depth.
test.each<[string, unknown, unknown]>([
  [
    'a field that came empty is there without a value',
    {a: null, b: {c: null}},
    {a: undefined, b: {c: undefined}},
  ],
  ['a list goes on', {a: [null, 0, null, ''], b: [null]}, {a: [0, ''], b: []}],
  [
    'a place that is named elsewhere stays',
    {question: {pci: 1, c: [null, {l: 2, c: [['id', 'over', null]]}]}},
    {
      question: {
        pci: 1,
        c: [undefined, {l: 2, c: [['id', 'over', undefined]]}],
      },
    },
  ],
  [
    'the cells of a table stay in their columns',
    {rows: [[null, 'b'], null]},
    {rows: [[undefined, 'b']]},
  ],
  [
    'a quote stays as it came',
    {prizesPerGroup: {g: {default: [{limit: null}, null]}}},
    {prizesPerGroup: {g: {default: [{limit: null}, null]}}},
  ],
  ['no attempt is left', {attemptsRemaining: null}, {attemptsRemaining: null}],
  ['no bet is taken', {bettingState: null}, {bettingState: null}],
])('of what the server couldn’t make: %s', async (_, sent, read) => {
  const client = createHttpClient()
  client.defaults.adapter = async config => ({
    config,
    headers: {},
    data: JSON.stringify(sent),
    status: 200,
    statusText: '',
  })
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(JSON.stringify(sent)))
  // Both ways must read a body alike, so each row runs through the client and through
  // `fetchAnswer`.
  const answers = [
    await client.get('https://api.test'),
    await fetchAnswer('https://api.test'),
  ]
  // The strict comparison matters: `toEqual` would take a field holding undefined for a missing
  // one.
  for (const {data} of answers) expect(data).toStrictEqual(read)
})

test('taps come between the steps of reading a long answer', async () => {
  const client = createHttpClient()
  const order: string[] = []
  client.defaults.adapter = async config => {
    // Queued before the body is read, so it fires during the pause that `readBody` makes for more
    // than 250,000 characters. Without that pause only promise steps would follow, and the answer
    // would come first.
    setTimeout(() => order.push('tap'))
    const data = JSON.stringify({text: 'a'.repeat(1_000_000), gone: null})
    return {config, headers: {}, data, status: 200, statusText: ''}
  }
  const {data} = await client.get('https://api.test')
  order.push('answer')
  expect(order).toEqual(['tap', 'answer'])
  expect(data.gone).toBeUndefined()
})

// A refusal needs both a listed status and a code, so 403 with an empty record is none, nor is 500
// with a code. A page is known by its leading `<`, whatever the status.
test.each([
  ['the API’s refusal', 401, {code: 'auth.3'}, 'refusal'],
  ['a refusal without a reason', 403, {}, undefined],
  ['a server in trouble', 500, {code: 'core.14'}, undefined],
  ['a firewall’s page', 403, '<html>Blocked</html>', 'page'],
  ['a network’s log-in page', 200, '\n<!doctype html>', 'page'],
  ['text', 200, 'fine', undefined],
])('%s', (_, status, data, meaning) => {
  const answer = {status, data}
  expect(isRefusal(answer)).toBe(meaning === 'refusal')
  expect(isPage(answer)).toBe(meaning === 'page')
})

test.each([
  ['no answer comes', () => new Promise<Response>(() => {})],
  [
    'its body never ends',
    async () =>
      ({status: 200, text: () => new Promise(() => {})}) as unknown as Response,
  ],
])('a request ends although %s', async (_, respond) => {
  jest.useFakeTimers()
  jest.spyOn(globalThis, 'fetch').mockImplementation(respond)
  // The expectation is attached before time moves; otherwise the rejection would come while nobody
  // handles it.
  const ended = expect(fetchAnswer('https://api.test')).rejects.toThrow(
    'No answer',
  )
  // Exactly the default timeout of `fetchAnswer`.
  await jest.advanceTimersByTimeAsync(15_000)
  await ended
  jest.useRealTimers()
})

test('what is sent tells the server’s time, what is read may be as old as a cache', async () => {
  const anHour = 3_600_000
  const headers = {date: new Date(Date.now() + anHour).toUTCString()}
  // In whole hours, which swallows the milliseconds that `toUTCString` cuts off. `Math.abs` also
  // turns a rounded -0 into 0, which `toBe` tells apart.
  const lead = () => Math.abs(Math.round((clock.now() - Date.now()) / anHour))
  const client = createHttpClient()
  client.defaults.adapter = async config => ({
    config,
    headers,
    data: {},
    status: 200,
    statusText: '',
  })
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response('{}', {headers}))
  await client.get('https://api.test')
  await fetchAnswer('https://api.test')
  // Two reads carried a date one hour ahead, and neither moved the clock.
  expect(lead()).toBe(0)
  await client.post('https://api.test')
  expect(lead()).toBe(1)
  // The mocks hold this same `headers` object, so changing its date changes the next answer.
  headers.date = new Date().toUTCString()
  await fetchAnswer('https://api.test', {method: 'POST'})
  expect(lead()).toBe(0)
})

// Runs while the module loads, before the tests. Only what lies under `urls` counts, so the host
// of the picture under `assets` stays without the token.
trustAddressesOf({
  defaults: {
    urls: {wallet: 'https://wallet.test/v1', support: 'mailto:a@b.test'},
    assets: {picture: 'https://pictures.test/a.png'},
  },
})

// The whole origin decides: capitals in the host don't matter, but http instead of https does.
// What stands before an `@` is a user name and not the host, and a backslash ends the host as a
// slash does.
test.each([
  ['/api/v1/users', true],
  ['https://api.test/x', true],
  ['https://WALLET.test/x', true],
  ['http://wallet.test/x', false],
  ['https://pictures.test/a.png', false],
  ['https://api.test@elsewhere.test/', false],
  ['https://elsewhere.test\\@api.test/', false],
  ['//elsewhere.test/x', false],
])('the token goes to %s: %s', (url, isAllowed) => {
  expect(mayHaveToken(url, 'https://api.test')).toBe(isAllowed)
})

// A 4xx counts as refused with an error code or with one of the plain statuses. So 429 with a code
// is refused yet worth asking again, while a bare 408 leaves open whether anything was done.
test.each<[string, object, {refused: boolean; final: boolean}]>([
  [
    'a declined card',
    {statusCode: 402, errorCode: 'payments.5'},
    {refused: true, final: true},
  ],
  ['a plain no', {statusCode: 403}, {refused: true, final: true}],
  ['an ended session', {statusCode: 401}, {refused: true, final: false}],
  [
    'a rush',
    {statusCode: 429, errorCode: 'core.9'},
    {refused: true, final: false},
  ],
  ['a tired gateway', {statusCode: 408}, {refused: false, final: false}],
  [
    'a server in trouble',
    {statusCode: 500, errorCode: 'core.14'},
    {refused: false, final: false},
  ],
  ['a lost answer', {}, {refused: false, final: false}],
])(
  '%s: whether anything was done, and whether to ask again',
  (_, said, meaning) => {
    // Both helpers read the fields from the failure itself, so a plain error with them added is
    // enough.
    const failure = Object.assign(new Error('no'), said)
    expect({refused: wasRefused(failure), final: isFinal(failure)}).toEqual(
      meaning,
    )
  },
)
