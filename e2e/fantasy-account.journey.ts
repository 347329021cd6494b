/*
 * Tests of how a player gets into the fantasy section: signing up and logging in by phone or
 * e-mail, replacing a password, and the identity check before a first paid entry. The codes that a
 * person would receive are read from the backend's accounts. Many tests make a mistake first and
 * then put it right, and compare the backend's accounts, entries or request counts to show that
 * nothing was done twice. Where timing matters, an answer is held back until the test releases it.
 */
import type {Page} from '@playwright/test'
import {walletOf} from '../local-backend/fantasy/player'
import type {RunningBackend} from '../local-backend/server'
import {newEntries, openFantasy, pickTwo} from './fantasy'
import {
  expect,
  fire,
  mayReport,
  press,
  takeAMoment,
  test,
  type,
} from './journey'

const accountsOf = ({backend}: RunningBackend) => backend.world.accounts

/**
 * Accounts made during a test have ids that begin with 'player-new', which leaves out the ones
 * that were there before, such as player-1.
 */
const newAccounts = (backend: RunningBackend) =>
  [...accountsOf(backend).accounts.values()].filter(({id}) =>
    id.startsWith('player-new'),
  )

/** The screens below keep their fields. */
const field = (page: Page, label: string) =>
  page.getByRole('textbox', {name: label, exact: true}).last()

/** How often the app asked, whatever came of it. */
const asked = ({backend}: RunningBackend, method: string, path: string) =>
  backend.requests.find({method, path}).length

const openProfile = (page: Page) =>
  page.getByRole('tab', {name: 'More', exact: true}).click()

/** An advertisement leads a visitor into the fantasy section, and on to its onboarding. */
async function visit(page: Page, wayIn: 'SIGN UP' | 'LOG IN') {
  // URLSearchParams escapes the colon and slashes of the inner link, so that it arrives as one
  // value.
  const link = new URLSearchParams({link: 'vaskpelto://dfsLobby'})
  await page.goto(`/?${link}`)
  await openProfile(page)
  await press(page, wayIn)
}

/** Whoever has come in stands in the lobby. */
async function expectPlayer(page: Page, username: string) {
  await openProfile(page)
  await expect(page.getByText(username).last()).toBeVisible()
}

/**
 * The same form serves signing up and logging in, and differs in its button. Waiting for the offer
 * to send again makes sure that a code has been made before a test reads it from the backend.
 */
async function requestCode(page: Page, number: string, button: string) {
  await type(field(page, 'YOUR PHONE NUMBER'), number)
  await press(page, button)
  await expect(page.getByText('Re-send verification code')).toBeVisible()
}

test('a new player signs up by phone, with a code that was mistyped first', async ({
  page,
  backend,
}) => {
  mayReport('Invalid code')
  await visit(page, 'SIGN UP')
  await requestCode(page, '+1 412 555 0177', 'SIGN UP')
  // The box starts out ticked, so this click withdraws the consent, as the account's
  // marketingPhone shows at the end.
  await page.getByRole('checkbox', {name: /occasional promos/}).click()
  // Codes are kept under the ten digits alone, although the number was typed with +1 and spaces.
  const code = accountsOf(backend).phoneCodes.get('4125550177')?.code ?? ''
  // The wrong code isn't refused here. The player goes on through the name and the e-mail and
  // hears of it after the last step.
  await type(field(page, 'CODE'), '000000')

  const name = field(page, 'YOUR USERNAME')
  await type(name, 'BirdieHunter')
  await press(page, 'Continue')
  await expect(page.getByText('This username already exists.')).toBeVisible()
  await type(name, 'PhoneBirdie')
  // By way of the promotion code.
  await page.keyboard.press('Enter')
  await page.keyboard.press('Enter')
  await type(field(page, 'Your Email'), 'player@pelto.test')
  await press(page, 'START PLAYING')
  await expect(page.getByText('Email already exists')).toBeVisible()
  // The address belongs to another account, so the player gives it up and skips the step. The new
  // account must end up without an e-mail.
  await press(page, 'Cancel')
  await page.getByRole('button', {name: 'Skip'}).dblclick()
  await expect(page.getByText('An invalid code was entered')).toBeVisible()
  // Correcting the code is enough to come in: the name chosen before need not be entered again.
  await type(field(page, 'CODE'), code)
  await expectPlayer(page, 'PhoneBirdie')

  expect(newAccounts(backend)).toHaveLength(1)
  const [account] = newAccounts(backend)
  expect(account).toMatchObject({
    username: 'PhoneBirdie',
    phone: {number: '4125550177', verified: true},
    consent: {marketingPhone: false},
  })
  expect(account?.email).toBeUndefined()
  // One request over the whole way, so neither the double click nor the corrected code signs the
  // player up again.
  expect(asked(backend, 'POST', '/api/v2/users')).toBe(1)
})

test('a new player signs up by e-mail and sees the lobby', async ({
  page,
  backend,
}) => {
  await visit(page, 'SIGN UP')
  await page.getByRole('tab', {name: 'EMAIL ADDRESS'}).click()
  // An address without an ending after the domain is refused while it is typed, before the form is
  // sent.
  await type(field(page, 'YOUR EMAIL'), 'new@pelto')
  await expect(page.getByTestId('onboarding.emailError')).toBeVisible()
  await type(field(page, 'YOUR EMAIL'), 'new@pelto.test')
  await type(field(page, 'CHOOSE A PASSWORD'), 'birdie1')
  await page.getByTestId('onboarding.signUp.signUpButton').click()

  await press(page, 'Generate Username')
  await expect(field(page, 'YOUR USERNAME')).toHaveValue(/\w{4,}/)
  // Three letters, one short of the least that is allowed.
  await type(field(page, 'YOUR USERNAME'), 'Max')
  await expect(page.getByText('Use 4 to 15 letters')).toBeVisible()
  await type(field(page, 'YOUR USERNAME'), 'MailBirdie')
  await page.getByRole('button', {name: 'START PLAYING'}).dblclick()
  await expectPlayer(page, 'MailBirdie')
  // The array's length is compared too, so the double click must have made a single account.
  expect(newAccounts(backend)).toMatchObject([
    {username: 'MailBirdie', email: {address: 'new@pelto.test'}},
  ])
})

test('a player logs in by phone from the first screen, with a code that is sent once', async ({
  page,
  backend,
}) => {
  mayReport('Invalid code')
  await page.goto('/')
  await page.getByText('Already have a').click()
  await press(page, 'PHONE NUMBER')
  await requestCode(page, '4125550101', 'LOG IN')
  await type(field(page, 'CODE'), '000000')
  await expect(page.getByRole('alert')).toBeVisible()

  const tries = () => asked(backend, 'POST', '/api/v1/sessions')
  // The wrong code has already cost a request, so the count is taken after it and the right code
  // may add just one.
  const before = tries()
  const code = accountsOf(backend).phoneCodes.get('4125550101')?.code ?? ''
  // However slowly one types, the answer comes later.
  const answer = backend.backend.faults.hold({path: '/api/v1/sessions'})
  await type(field(page, 'CODE'), code)
  // The full code is entered, cut to five digits and completed again while the first answer is
  // held back. The app must not send the same code a second time.
  await type(field(page, 'CODE'), code.slice(0, 5))
  await type(field(page, 'CODE'), code)
  // Releases the held answer, which lets the player in.
  answer()
  await expectPlayer(page, 'BirdieHunter')
  expect(tries()).toBe(before + 1)
})

test('a player logs in by e-mail, after a wrong password', async ({page}) => {
  mayReport('Invalid password')
  await visit(page, 'LOG IN')
  await page.getByRole('tab', {name: 'EMAIL ADDRESS'}).last().click()
  await type(field(page, 'YOUR EMAIL'), 'ace1@pelto.test')
  // Tab has to lead from the address to the password, since the next keys go to whatever holds the
  // focus.
  await page.keyboard.press('Tab')
  // Golf takes such ones, without a digit.
  await page.keyboard.type('birdies')
  const submit = page.getByTestId('onboarding.logIn.submitButton')
  await submit.click()
  await expect(page.getByRole('alert')).toBeVisible()
  await type(field(page, 'YOUR PASSWORD'), 'Birdie123!')
  // With a mouse, which takes the field's focus before the press is over.
  await submit.click({delay: 300})
  await expectPlayer(page, 'FairwayFinn')
})

test('a forgotten password is replaced, once for each code', async ({
  page,
  backend,
}) => {
  mayReport('Invalid code')
  await visit(page, 'LOG IN')
  await page.getByRole('tab', {name: 'EMAIL ADDRESS'}).last().click()
  await page.getByRole('link', {name: 'Forgot Password?'}).click()
  await type(field(page, 'YOUR EMAIL'), 'player@pelto.test')
  await press(page, 'SEND RESET INSTRUCTIONS')
  const codeField = field(page, 'ENTER YOUR EMAIL CODE HERE')
  // This code is not refused at once either: the player gets as far as choosing a password, and
  // the alert comes when that is sent.
  await type(codeField, '000000')
  await press(page, 'RESET PASSWORD')

  // Used for both attempts. The double click must send the password once, which the count of
  // requests at the end confirms.
  const choose = async (password: string) => {
    await type(field(page, 'CHOOSE A PASSWORD'), password)
    await type(field(page, 'RE-ENTER PASSWORD'), password)
    await page.getByRole('button', {name: 'CONFIRM PASSWORD'}).last().dblclick()
  }
  await choose('eagle77')
  await expect(page.getByRole('alert')).toBeVisible()
  await press(page, 'Back')
  // Reset codes are kept by the player's id, not by the address.
  const code = accountsOf(backend).resetCodes.get('player-1')?.code ?? ''
  await type(codeField, code)
  await press(page, 'RESET PASSWORD')
  await choose('eagle77')
  await expectPlayer(page, 'BirdieHunter')
  expect(accountsOf(backend).accounts.get('player-1')?.password).toBe('eagle77')
  // Two attempts, one with the wrong code and one with the right one. Had each double click
  // counted twice, there would be four.
  expect(asked(backend, 'PATCH', '/api/v1/users/passwordReset/*')).toBe(2)
})

test('whom a link has led to the onboarding finds the way back', async ({
  page,
}) => {
  await visit(page, 'SIGN UP')
  await expect(field(page, 'YOUR PHONE NUMBER')).toBeVisible()
  // The link opened the onboarding directly, so there is no earlier screen to return to. Back has
  // to lead to the first screen, from which one can also log in.
  await press(page, 'Back')
  await expect(page.getByText('Already have a')).toBeVisible()
})

test('a league’s invite is shown to whom stands in the fantasy onboarding', async ({
  page,
}) => {
  await visit(page, 'SIGN UP')
  await expect(field(page, 'YOUR PHONE NUMBER')).toBeVisible()
  const data = {inviteId: 'invite-1', groupName: 'Sunday Swingers'}
  const params = {'+clicked_branch_link': true, data, referredBy: 'ace-1'}
  // The invite comes while the phone form is open and must be shown over it, not wait until the
  // player is in.
  await fire(page, 'branch.link', {error: null, params})
  await expect(page.getByText('Sunday Swingers')).toBeVisible()
  await press(page, 'ENTER')
  await expect(page.getByLabel('Month')).toBeVisible()
})

const rookieEntries = (backend: RunningBackend) =>
  newEntries(backend, 'player-2')

/** A paid entry of a player whom nobody has checked yet, up to the form. */
async function enterUnverified(
  page: Page,
  backend: RunningBackend,
  lastName: string,
) {
  // The money for the $10 entry is there before the page opens, so that the identity check is what
  // stands between the player and the contest.
  walletOf(backend.backend, 'player-2').cash = 10_000
  await openFantasy(page, 'rookie@pelto.test')
  await pickTwo(page)
  await page.getByText('View Entry').click()
  await press(page, '$10')
  await press(page, 'PLACE ENTRY')

  await type(field(page, 'FIRST NAME'), 'Robin')
  await type(field(page, 'LAST NAME'), lastName)
  await type(field(page, 'STREET ADDRESS'), '1 Fairway')
  // Typed key by key with a letter among the digits, as happens by mistake. The focus has to reach
  // the city all the same.
  await field(page, 'ZIP CODE').pressSequentially('15x222')
  await page.keyboard.press('Tab')
  await expect(field(page, 'CITY')).toBeFocused()
  await type(field(page, 'CITY'), 'Pittsburgh')
  // Enter in the city leads on to the choice of a state, whose options are then open.
  await page.keyboard.press('Enter')
  await page.getByRole('option', {name: 'PA', exact: true}).click()
  // Each part hands on to the next, whoever also does it, and February may be a 2.
  for (const part of ['2', '28', '1990']) {
    await page.keyboard.type(part)
    await page.keyboard.press('Tab')
  }
}

test('a player whose identity is known has entered the contest', async ({
  page,
  backend,
}) => {
  await enterUnverified(page, backend, 'Rookie')
  await page.getByRole('button', {name: 'CONTINUE'}).last().dblclick()
  await expect(page.getByText("You've been verified")).toBeVisible()
  // Being verified doesn't enter the contest yet. That happens once the player confirms with Ok,
  // and the double click before must not lead to a second entry.
  expect(rookieEntries(backend)).toEqual([])
  await press(page, 'Ok')
  await expect(
    page.getByText('Your entry was successfully submitted.'),
  ).toBeVisible()
  expect(rookieEntries(backend)).toHaveLength(1)
})

test('a player whom nobody knows is asked for more, then for a photo', async ({
  page,
  backend,
}) => {
  mayReport('Identity not found', 'No attempts left')
  const account = accountsOf(backend).accounts.get('player-2')
  // With two attempts left, the first failure asks for the last digits and the second uses up the
  // rest, which leads to the photo. The object is changed before the page opens.
  Object.assign(account?.verification ?? {}, {attemptsRemaining: 2})
  await enterUnverified(page, backend, 'Nobody')
  await press(page, 'CONTINUE')
  await expect(page.getByText('Try adding the last 4 digits')).toBeVisible()
  await press(page, 'Try Again')
  await type(field(page, 'LAST 4 SSN (OPTIONAL)'), '1234')
  await press(page, 'CONTINUE')
  await expect(page.getByText('Request for Photo ID')).toBeVisible()
  // A failed check must leave the contest without an entry.
  expect(rookieEntries(backend)).toEqual([])
})

test('who cancels the check pays nothing, even if it succeeds later', async ({
  page,
  backend,
}) => {
  await enterUnverified(page, backend, 'Rookie')
  const path = '/api/v1/users/*/verification'
  // The check's answer is held back from here on, so the player can cancel while it is still under
  // way.
  const succeed = backend.backend.faults.hold({path})
  // Listening begins before the form is sent, so that the answer can't be missed.
  const answer = page.waitForResponse(it => it.url().endsWith('/verification'))
  await press(page, 'CONTINUE')
  await press(page, 'Cancel Verification')
  // The player decides to stay, and what was typed must still be there.
  await press(page, 'NO, FINISH')
  await expect(field(page, 'LAST NAME')).toHaveValue('Rookie')
  // Keeps the way back apart from the tap before it.
  await takeAMoment(page)
  await page.goBack()
  await expect(page.getByRole('button', {name: 'YES, CANCEL'})).toBeVisible()
  // It succeeds while the player is asked; no other answer may take the place of theirs.
  succeed()
  // The success has to reach the page before the player answers; tapping sooner would test an
  // ordinary cancellation.
  await answer
  await press(page, 'YES, CANCEL')
  await expect(field(page, 'LAST NAME')).toBeHidden()
  await expect(page.getByText("You've been verified")).toBeHidden()
  // The check succeeded on the server, yet the player's own answer decides, so nothing is booked.
  expect(rookieEntries(backend)).toEqual([])
})
