/*
 * Two tests play a coin-flipping game in the browser while the test itself acts as the studio.
 * direct posts the studio's steps to the backend, in the order waiting room, flip, lock, resolve
 * and end, and the tests wait for the heading that a step should bring before they go on. openGame
 * must come first, because it waits until the app follows the contest and the player is entered.
 * One player guesses right to the end, the other loses the connection and then misses a flip.
 */
import type {APIRequestContext, Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {
  enterFantasy,
  expect,
  fire,
  followed,
  goOffline,
  openSignedIn,
  press,
  test,
} from './journey'

/** The studio's next step. */
const direct = async (
  request: APIRequestContext,
  step: string,
  data: object = {},
) => {
  const answer = await request.post(`/control/elimination/${step}`, {data})
  // A refused step fails here at once, not later as a heading that never comes.
  expect(answer.ok()).toBe(true)
}

/** Until the app hears what the studio does. */
const untilHeard = (backend: RunningBackend) =>
  expect.poll(() => followed(backend)).toContain('contest-mirell')

/** No screen for players leads there yet, so a link for development does. */
async function openGame(page: Page, backend: RunningBackend) {
  await openSignedIn(page)
  // The link is an event for the running app, so the signed-in screen has to stand before it is
  // fired.
  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible()
  await fire(page, 'links.url', {
    url: 'vaskpelto://elimination-game/contest-mirell',
  })
  await untilHeard(backend)
  // Whoever comes before the first flip takes part.
  const {entries} = backend.backend.world.elimination
  await expect.poll(() => entries.size).toBe(1)
}

/** A pick is marked at the tap, and arrives a moment later. */
const untilPicked = ({backend}: RunningBackend, count: number) =>
  expect
    .poll(() => backend.world.elimination.entries.get('player-1')?.picks.size)
    .toBe(count)

const title = (page: Page, name: string) =>
  expect(page.getByRole('heading', {name, exact: true})).toBeVisible()

test('a player guesses every flip right and shares the prize', async ({
  page,
  backend,
  request,
}) => {
  await openGame(page, backend)
  await expect(page.getByText(/ ET \/ .* PT$/)).toBeVisible()
  await press(page, 'HOW TO PLAY')
  await expect(page.getByText('$2,500')).toBeVisible()
  await page.getByTestId('close').click()
  await expect(page.getByTestId('close')).toHaveCount(0)
  await press(page, 'HOW TO PLAY')
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('close')).toHaveCount(0)

  // Without hostStartSeconds the waiting room announces a start that is still to come; with 0
  // seconds it asks the player to get ready.
  await direct(request, 'waiting-room', {rivals: 5})
  await title(page, 'STARTS SOON...')
  await direct(request, 'waiting-room', {rivals: 0, hostStartSeconds: 0})
  await title(page, 'GET READY!')
  // These rules stay open on purpose, so that the first flip has something to close.
  await press(page, 'HOW TO PLAY')
  await title(page, 'HOW TO PLAY')

  // entries() pairs each side with its index: round 0 is Heads, shown as FLIP 1 with one pick
  // booked, and round 1 is Tails, shown as FLIP 2 with two.
  for (const [round, side] of ['Heads', 'Tails'].entries()) {
    await direct(request, 'flip')
    // A round that opens closes the rules.
    await expect(page.getByTestId('close')).toHaveCount(0)
    await title(page, 'CHOOSE YOUR SIDE')
    await expect(page.getByText(`FLIP ${round + 1}`)).toBeVisible()
    await press(page, side)
    await title(page, 'GET READY...')
    // The heading above changes at the tap, so it doesn't prove that the pick has arrived. Locking
    // before that could shut the pick out.
    await untilPicked(backend, round + 1)
    await direct(request, 'lock')
    await title(page, 'GOOD LUCK!')
    await direct(request, 'resolve', {result: side.toLowerCase()})
    await title(page, `${side.toUpperCase()} WINS!`)
    await expect(page.getByText('ADVANCE TO NEXT ROUND!')).toBeVisible()
  }

  await direct(request, 'end')
  await title(page, 'YOU WIN!')
  // Half of the $2,500 that the rules promised, so two winners share it.
  await title(page, '$1,250')
  await expect(page.getByText('BirdieHunter').last()).toBeVisible()
  await page.getByTestId('modal-exit').click()
  await expect(page.getByText('YOU WIN!')).toHaveCount(0)
  await enterFantasy(page)
})

test('a player whose connection drops catches up, misses a flip and watches the end', async ({
  page,
  backend,
  request,
}) => {
  await openGame(page, backend)
  await direct(request, 'waiting-room', {rivals: 4, hostStartSeconds: 0})
  await direct(request, 'flip')
  await title(page, 'CHOOSE YOUR SIDE')
  // Not offline: the notice of that would soon lie over the sides.
  const operationName = 'submitAnswer'
  // The first submission is refused once, so the count of 1 below is reached only if the app sends
  // the pick again by itself.
  backend.backend.faults.add({operationName, status: 503, times: 1})
  await press(page, 'Heads')
  await title(page, 'GET READY...')
  await untilPicked(backend, 1)
  // A player without a pick would be asked to choose again, so this heading shows that the pick
  // outlasts the reload.
  await page.reload()
  await title(page, 'GET READY...')
  await direct(request, 'lock')
  await title(page, 'GOOD LUCK!')

  // What happens meanwhile, no event tells afterwards.
  await goOffline(page)
  // The streams that are already open are ended too, so that the next two steps go unheard.
  await request.post('/control/streams/drop')
  const notice = page.getByText('...YOU ARE RECONNECTING')
  await expect(notice).toBeVisible()
  await direct(request, 'resolve', {result: 'heads'})
  await direct(request, 'flip')
  await page.context().setOffline(false)
  await expect(notice).toHaveCount(0)
  // The app has to land in the second round at once, although it heard neither the first result
  // nor the new flip.
  await title(page, 'CHOOSE YOUR SIDE')
  await expect(page.getByText('FLIP 2')).toBeVisible()

  // No side was tapped in this round, so the lock itself puts the player out.
  await direct(request, 'lock')
  await title(page, 'FAILED TO MAKE')
  await expect(page.getByRole('alert')).toContainText('Auto-eliminated.')
  await direct(request, 'resolve', {result: 'tails'})
  await title(page, 'TAILS WINS!')
  // The flip is still shown to whoever is out, but without sides to tap.
  await expect(page.getByRole('button', {name: 'Heads'})).toHaveCount(0)

  await direct(request, 'end')
  await title(page, "TODAY'S WINNER!")
  await direct(request, 'close')
  await expect(page.getByText("TODAY'S WINNER!")).toHaveCount(0)
  await enterFantasy(page)
})
