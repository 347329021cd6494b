/*
 * Runs a request and then a check against a made-up browser, for pairs of what the question brings
 * and what the browser says of the permission.
 */
import type {Permissions} from './types'

type Answer = 'a place' | 'a refusal' | 'no place' | 'nothing'
type State = PermissionState | 'no word'

/** A browser that says so of the permission, whatever came of the question. */
function visit(answer: Answer, state: State): Permissions {
  // Only a code equal to `PERMISSION_DENIED` counts as a refusal; 2 leaves the result to the
  // browser's state.
  const failure = {PERMISSION_DENIED: 1, code: answer === 'a refusal' ? 1 : 2}
  const value = {
    geolocation: {
      getCurrentPosition(give: () => void, fail: (error: object) => void) {
        if (answer === 'a place') give()
        else if (answer !== 'nothing') fail(failure)
      },
    },
    permissions:
      state === 'no word' ? undefined : {query: async () => ({state})},
  }
  Object.defineProperty(globalThis, 'navigator', {value, configurable: true})
  // The module remembers a place once given, which would carry over into the next case.
  jest.resetModules()
  return (require('./index.web') as typeof import('./index.web')).permissions
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// The last two columns are the request's result and the later check's. A place given turns a later
// "prompt" into "granted", but a later "denied" still gives "blocked".
test.each<[Answer, State, string, string]>([
  ['a place', 'granted', 'granted', 'granted'],
  ['a place', 'prompt', 'granted', 'granted'],
  ['a place', 'no word', 'granted', 'granted'],
  ['a place', 'denied', 'granted', 'blocked'],
  ['a refusal', 'prompt', 'blocked', 'denied'],
  ['a refusal', 'no word', 'blocked', 'denied'],
  ['no place', 'granted', 'granted', 'granted'],
  ['nothing', 'prompt', 'denied', 'denied'],
])('%s where the browser says "%s"', async (answer, state, asked, later) => {
  const permissions = visit(answer, state)
  const asking = permissions.request('location')
  await jest.advanceTimersByTimeAsync(12_000)
  expect(await asking).toBe(asked)
  expect(await permissions.check('location')).toBe(later)
})
