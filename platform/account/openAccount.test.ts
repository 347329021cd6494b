/*
 * Tests `openAccount` against a scripted server. `attempt` deals out the answers in order to
 * sign-up, sign-in and correction, notes what was asked, and returns the outcome with the
 * certainty that was kept last. The two tables cover a first attempt and one that follows an
 * unfinished one; the tests after them cover refusals and a player who has gone back.
 */
import {session} from '@platform/session'
import {type OpenedAccount, openAccount} from './openAccount'

const owner = {email: 'new@pelto.test', password: 'Eagle456!'}

// The session outlives a test. One left over would make `openAccount` take a later player for
// signed in, and correct details where it shouldn't.
afterEach(() => session.end())

/** What the server says to each request, in their order; "lost" is no answer. */
function attempt(
  answers: string[],
  opened?: OpenedAccount,
  signal?: AbortSignal,
) {
  const asked: string[] = []
  const kept: (OpenedAccount | undefined)[] = []
  const ask = (name: string) => async () => {
    // Noted before the answer, so a lost request counts as asked too.
    asked.push(name)
    const answer = answers.shift()
    if (answer === 'lost') throw new Error('No connection')
    // Any word but "fine" and "lost" is a refusal with that word as its code.
    return answer === 'fine' ? undefined : {errorCode: answer}
  }
  const opening = openAccount({
    owner,
    details: {username: 'Newcomer'},
    opened,
    keepOpened: next => kept.push(next),
    signUp: ask('signUp'),
    async signIn() {
      const refusal = await ask('signIn')()
      // For a player who has gone back, sign-in is accepted but no session begins, which is how
      // `openAccount` can tell.
      if (refusal || signal?.aborted) return refusal
      session.begin({userId: 'new', accessToken: 'a', refreshToken: 'r'})
    },
    correct: ask('correct'),
    signal,
  })
  // A rejection becomes the end "lost", so that what was asked and kept can still be compared. The
  // certainty is undefined when the last thing kept was no account.
  return opening
    .catch(() => 'lost')
    .then(end => ({end, asked, isCertain: kept.at(-1)?.isCertain}))
}

const made = (isCertain: boolean, other: Partial<OpenedAccount> = {}) => ({
  owner: {...owner},
  details: {username: 'Newcomer'},
  isCertain,
  ...other,
})

const signedIn = {hasAccount: true}

// The answers are used up in order. With "usr.64" and then "fine", the sign-up finds the name
// taken, but the sign-in works, so the account is the player's own; the certainty stays false
// because `openAccount` returns before it keeps anything new.
test.each([
  ['all goes well', ['fine', 'fine'], signedIn, true],
  [
    'the name is taken',
    ['usr.64', 'usr.6'],
    {refusal: {errorCode: 'usr.64'}, hasAccount: false},
    undefined,
  ],
  [
    'the name is taken by the request itself',
    ['usr.64', 'fine'],
    signedIn,
    false,
  ],
  ['the opening is never answered', ['lost'], 'lost', false],
  [
    'the session is refused',
    ['fine', 'not now'],
    {refusal: {errorCode: 'not now'}, hasAccount: true},
    true,
  ],
  ['the session is never answered', ['fine', 'lost'], 'lost', true],
])('a first attempt in which %s', async (_, answers, end, isCertain) => {
  expect(await attempt(answers)).toMatchObject({end, isCertain})
})

// Each row gives the earlier account, the answers, the requests expected and the end. In the late
// case sign-in fails with "usr.6", sign-up says "usr.49", and because an earlier attempt is known
// a second sign-in is tried. It works, and the mistyped name is then corrected.
test.each([
  ['an account', made(true), ['fine'], ['signIn'], signedIn],
  [
    'an account under a mistyped name',
    made(true, {details: {username: 'Newcommer'}}),
    ['fine', 'fine'],
    ['signIn', 'correct'],
    signedIn,
  ],
  [
    'an account that still refuses',
    made(true),
    ['not now'],
    ['signIn'],
    {refusal: {errorCode: 'not now'}, hasAccount: true},
  ],
  [
    'perhaps an account, and there is none',
    made(false),
    ['nobody', 'fine', 'fine'],
    ['signIn', 'signUp', 'signIn'],
    signedIn,
  ],
  [
    'an account that comes late',
    made(false, {details: {username: 'Newcommer'}}),
    ['usr.6', 'usr.49', 'fine', 'fine'],
    ['signIn', 'signUp', 'signIn', 'correct'],
    signedIn,
  ],
  [
    'an account of other owner',
    made(true, {owner: {email: 'other@pelto.test'}}),
    ['fine', 'fine'],
    ['signUp', 'signIn'],
    signedIn,
  ],
])('after one that left %s', async (_, opened, answers, asked, end) => {
  expect(await attempt(answers, opened)).toMatchObject({asked, end})
})

test('a refusal says nothing of the attempt before it', async () => {
  // Neither sign-in nor sign-up goes through, so the earlier record is put back as it was, still
  // uncertain.
  const {isCertain} = await attempt(['nobody', 'too often'], made(false))
  expect(isCertain).toBe(false)
})

test('whoever has gone back to the form isn’t signed in, and corrects nothing', async () => {
  const gone = AbortSignal.abort()
  // The signal is first looked at after the sign-up, so that request still leaves, but no sign-in
  // follows.
  expect(await attempt(['fine'], undefined, gone)).toMatchObject({
    asked: ['signUp'],
  })
  const opened = made(true, {details: {username: 'Newcommer'}})
  expect(await attempt(['fine'], opened, gone)).toMatchObject({
    asked: ['signIn'],
  })
})
