/*
 * Follows a league from its creation through joining, starting and reading it to its renewal. The
 * helpers build on each other: open the leagues, name one, choose size and season, with the last
 * press left to the test so that failures can be planted before it. The page is compared with the
 * groups in the backend's world, above all where an answer is lost after the work was done and
 * nothing may be made twice.
 */
import type {Browser, Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {
  expect,
  goOffline,
  mayReport,
  openSignedIn,
  press,
  test,
  type,
} from './journey'

const ROOKIE = 'rookie@pelto.test'
/** The work is done, and the app doesn't hear of it. */
const LOST = {status: 502, afterWork: true}

/** Starts the app anew on a screen that only a launch leads to. */
async function startAt(page: Page, redirect: string): Promise<void> {
  // The route goes through session storage, as the script below runs in the page at each load and
  // can't see the test's variables. It takes the route out again, so a later reload starts as
  // usual.
  await page.evaluate(route => sessionStorage.setItem('start', route), redirect)
  await page.addInitScript(() => {
    const route = sessionStorage.getItem('start')
    if (!route) return
    sessionStorage.removeItem('start')
    const root = JSON.parse(localStorage.getItem('root') ?? '{}')
    // Needs settings that are already stored, so the player must have signed in first. The script
    // runs before the app's own, which then finds the redirect as if it had been saved earlier.
    root.settings.redirect = {redirect: route}
    localStorage.setItem('root', JSON.stringify(root))
  })
  await page.reload()
}

async function chooseLeague(page: Page, from: string, to: string) {
  await press(page, from)
  await page.getByRole('radio', {name: to}).click()
  // Waits until the button bears the new name, so what follows doesn't act on the old league.
  await expect(page.getByRole('button', {name: to, exact: true})).toBeVisible()
}

async function openLeagues(page: Page): Promise<void> {
  await press(page, 'Profile')
  await press(page, 'Pelto Leagues')
}

async function nameLeague(page: Page, name: string): Promise<void> {
  await openLeagues(page)
  await press(page, 'CREATE')
  await type(page.getByLabel('Enter League Name'), name)
  await press(page, 'Continue')
}

async function createLeague(page: Page, name: string): Promise<void> {
  await nameLeague(page, name)
  await press(page, '6 Players')
  await page.getByRole('button', {name: /^Full Season/}).click()
}

/**
 * A Map keeps the order of insertion, so a renewed league comes after the one it continues.
 */
const leaguesNamed = ({backend}: RunningBackend, name: string) =>
  [...backend.world.golf.groups.values()].filter(group => group.name === name)

/**
 * Typed key by key into the first box; the app has to move on to the next one after each digit.
 */
const joinWith = (page: Page, code: string) =>
  page.getByLabel('Digit 1').pressSequentially(code)

/** The same app in the hands of somebody else. */
async function friendOf(browser: Browser, address: string): Promise<Page> {
  // A context of its own has separate storage, so both players stay signed in at once. Whoever
  // calls this has to close the context.
  const context = await browser.newContext({baseURL: address})
  const page = await context.newPage()
  await openSignedIn(page, '/', {email: ROOKIE})
  return page
}

/** As a text of the app it would be a number to call. */
const NAME = 'Win 4125550177'

test('a league is created, and a friend joins by its code', async ({
  page,
  browser,
  backend,
}) => {
  await openSignedIn(page)
  await createLeague(page, NAME)
  await press(page, 'COMPLETE')
  await expect(page.getByText('Your league has been created.')).toBeVisible()
  await press(page, 'Invite People To Your League')
  // This browser has no share sheet.
  await expect(page.getByRole('status')).toContainText(/Copied?.*https?:/s)
  await expect(page.getByText('PLAY NOW').first()).toBeVisible()

  const [league] = leaguesNamed(backend, NAME)
  const {invites} = backend.backend.world.accounts
  // The code is taken from the invite that belongs to the league, not from the page; further down
  // the page must show the same one.
  const code = [...invites.values()].find(
    ({groupId}) => groupId === league?.id,
  )?.code
  const friend = await friendOf(browser, backend.url)
  await openLeagues(friend)
  await expect(friend.getByText('Create or Join a League')).toBeVisible()
  await press(friend, 'JOIN')
  await joinWith(friend, '999999')
  await expect(friend.getByText('Invite Not Found')).toBeVisible()
  await press(friend, 'OK')
  await joinWith(friend, `${code}`)
  const welcome = friend.getByRole('dialog')
  await expect(welcome).toContainText(`You've joined ${NAME}.`)
  // A telephone number found in the league's name would appear here as a link.
  await expect(welcome.getByRole('link')).toHaveCount(0)
  await press(friend, 'ENTER HOME')
  // Six places less the creator and the friend leave four.
  await expect(friend.getByText('4 PLAYERS NEEDED')).toBeVisible()
  await press(friend, 'Back')
  await expect(friend.getByText('PLAY NOW').first()).toBeVisible()
  await friend.context().close()

  await openLeagues(page)
  await page.getByRole('button', {name: /4 Players Needed/}).click()
  await expect(page.getByText(`LEAGUE CODE: ${code}`)).toBeVisible()
  await press(page, 'Settings')
  await press(page, 'EDIT LEAGUE SIZE')
  await expect(page.getByRole('radio', {checked: true})).toHaveText('6 Players')
  // Offline before the choice, so it is the change of size that fails and has to be reported.
  await goOffline(page)
  await page.getByRole('radio', {name: '10 Players'}).click()
  await expect(page.getByText('There was an issue connecting')).toBeVisible()
})

test('a full league is started, once its schedule can be played', async ({
  page,
  backend,
  request,
}) => {
  const groupId = 'league-backnine'
  for (const email of ['player@pelto.test', 'ace20@pelto.test']) {
    await request.post('/control/golf/join', {data: {groupId, email}})
  }
  const league = backend.backend.world.golf.groups.get(groupId)!
  league.managerId = 'player-1'
  const {regularSeasonSchedule} = league.schedule
  // Builds a new array instead of changing the old one, which serves below as the schedule
  // expected once golf-1 has been dropped.
  league.schedule.regularSeasonSchedule = ['golf-1', ...regularSeasonSchedule]

  await openSignedIn(page)
  await startAt(page, 'LeagueHome')
  await chooseLeague(page, 'Fairway Club', 'Back Nine')
  // A server in trouble costs the league no tournament. The launch may still read some, too.
  mayReport('status 502')
  const trouble = {operationName: 'GetContests', status: 502, times: 0}
  await request.post('/control/faults', {data: trouble})
  await press(page, 'START LEAGUE')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await press(page, 'OK')
  // Without having read the contests, the app must not have dropped golf-1 yet; that happens after
  // the next press, with the fault gone.
  expect(league.schedule.regularSeasonSchedule).toContain('golf-1')
  backend.backend.faults.clear()

  await press(page, 'START LEAGUE')
  await expect(page.getByText('Before you tee off')).toBeVisible()
  await press(page, 'No Thanks')
  await expect
    .poll(() => league.schedule.regularSeasonSchedule)
    .toEqual(regularSeasonSchedule)

  // This press opens a warning, and the one of the same name further down confirms it. The start
  // is carried out though its answer is lost, so the app has to find out that the league is
  // active.
  await press(page, 'START LEAGUE')
  await expect(page.getByText('Once you begin the league')).toBeVisible()
  const lost = {path: '/api/*/status', ...LOST}
  await request.post('/control/faults', {data: lost})
  await press(page, 'START LEAGUE')
  await expect(page.getByRole('tab', {name: 'STANDINGS'})).toBeVisible()
  expect(league.status).toBe('active')
})

test('who knows the way taps at the same place again at once', async ({
  page,
}) => {
  await openSignedIn(page)
  await nameLeague(page, 'Quick Six')
  // Measured while the size is still on the page, since the next page takes its place.
  const size = await page.getByText('6 Players').boundingBox()
  const tap = () => page.touchscreen.tap(size?.x ?? 0, size?.y ?? 0)
  await tap()
  const next = page.getByRole('button', {name: /^Full Season/})
  // Both must hold: the next button is there and 260 ms have passed. The second tap then lands on
  // the same point and must count for the new page.
  await Promise.all([next.waitFor(), page.waitForTimeout(260)])
  await tap()
  await expect(page.getByRole('button', {name: 'COMPLETE'})).toBeVisible()
})

test('a league whose answers get lost is created once', async ({
  page,
  backend,
  request,
}) => {
  await openSignedIn(page)
  await createLeague(page, 'Lost Balls')
  const fail = (data: object) => request.post('/control/faults', {data})
  const create = {method: 'POST', path: '/api/v2/groups'}
  const invite = {method: 'POST', path: '/api/v2/users/invites'}

  // The league can't even be looked for, so nobody knows whether it is there.
  await fail({...create, ...LOST})
  mayReport('status 502')
  await fail({path: '/api/v2/groups/memberships/*', status: 502, times: 0})
  // Two quick presses must send one request; the count at the end covers them and the two later
  // presses.
  await page.getByRole('button', {name: 'COMPLETE'}).dblclick()
  await expect(page.getByText('There was an issue connecting')).toBeVisible()
  backend.backend.faults.clear()
  await press(page, 'OK')
  // The server may list the tournaments as it likes.
  const [league] = leaguesNamed(backend, 'Lost Balls')
  league?.schedule.regularSeasonSchedule.reverse()

  // Now the league can be found and the invite is what fails, so the next press must go on from
  // there without creating again.
  await fail({...invite, status: 400, code: 'usr.41'})
  await press(page, 'COMPLETE')
  await expect(page.getByText('Invite Not Found')).toBeVisible()
  await press(page, 'OK')
  await press(page, 'COMPLETE')
  await expect(page.getByText('Your league has been created.')).toBeVisible()
  expect(leaguesNamed(backend, 'Lost Balls')).toHaveLength(1)
  expect(backend.backend.requests.find(create)).toHaveLength(1)
})

test('a member reads the standings, the schedule and a matchup', async ({
  page,
}) => {
  await openSignedIn(page)
  await startAt(page, 'LeagueHome')
  // The anchors keep out longer texts with a name in them, and the list given to the check fixes
  // the order as well as the names.
  const names = page.getByText(/^(FairwayFinn|EagleEyeEva|BirdieHunter)$/)
  await expect(names).toHaveText(['FairwayFinn', 'BirdieHunter', 'EagleEyeEva'])
  // The second press turns the order round, which gives the names from Z to A: FairwayFinn,
  // EagleEyeEva, BirdieHunter.
  await press(page, 'Team')
  await press(page, 'Team')
  await expect(names).toHaveText(['FairwayFinn', 'EagleEyeEva', 'BirdieHunter'])

  await page.getByRole('tab', {name: 'SCHEDULE'}).click()
  await page.getByRole('button', {name: /BirdieHunter.*Pending/s}).click()
  await expect(page.getByText('VS', {exact: true})).toBeVisible()
  await expect(page.getByRole('tab', {name: 'Pending'})).toBeVisible()
  await page.getByRole('tab', {name: 'Results'}).click()
  await expect(page.getByText('Won').first()).toBeVisible()

  await press(page, 'Close')
  // The tab that is open leads to its first page.
  await page.getByRole('tab', {name: 'Home'}).click()
  // A trial click checks that the button could be pressed, with nothing in the way, and doesn't
  // press it.
  await page.getByText('PLAY NOW', {exact: true}).first().click({trial: true})
})

test('a finished league is renewed once, also when the answer gets lost', async ({
  page,
  backend,
  request,
}) => {
  await openSignedIn(page)
  await startAt(page, 'LeagueHome')
  await chooseLeague(page, 'Fairway Club', 'Winter Cup')
  await expect(page.getByText('1st', {exact: true}).first()).toBeVisible()
  await press(page, 'Settings')
  await press(page, 'RENEW LEAGUE')
  // The browser itself asks again, and is told that the league is renewed.
  const lost = {path: '/api/v2/groups/*/renew', drop: true, afterWork: true}
  await request.post('/control/faults', {data: lost})
  await page.getByRole('button', {name: 'ACTIVATE'}).dblclick()
  await expect(page.getByText('Congrats on renewing')).toBeVisible()
  await press(page, 'OK')

  await page.getByRole('checkbox', {name: /Harbor Links/}).click()
  await press(page, 'COMPLETE')
  await expect(page.getByText('You must select at least three')).toBeVisible()
  await press(page, 'OK')
  const tournament = page.getByRole('checkbox', {name: /Pine Barrens/})
  await tournament.click()
  await press(page, 'COMPLETE')
  // The form's going is the sign that the choice went through, so the backend is read after it.
  await expect(tournament).toBeHidden()
  await press(page, 'Back')
  await expect(page.getByText('START LEAGUE')).toBeVisible()
  const [finished, next] = leaguesNamed(backend, 'Winter Cup')
  expect(next?.previousGroupIds).toEqual([finished?.id])
  expect(next?.schedule.regularSeasonSchedule).toEqual(['golf-6', 'golf-7'])
})
