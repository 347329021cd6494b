/*
 * Plays through the fantasy lobby against the running local backend: where banners and tiles lead,
 * how long the live stream stays open, and how an empty lobby recovers. Two of the tests reach
 * past the page into the backend, one reading its open streams, the other emptying and refilling
 * the contests it serves.
 */
import type {RunningBackend} from '../local-backend/server'
import {fantasyOf, openFantasy} from './fantasy'
import {expect, press, test} from './journey'

const streams = ({backend}: RunningBackend) =>
  backend.streams.listening().map(({kind}) => kind)

test('banners and tiles lead to their contests', async ({page}) => {
  await openFantasy(page)
  await page.getByRole('tab', {name: 'More Games'}).click()
  await press(page, 'Rondel')
  await expect(page.getByText('OVER', {exact: true}).last()).toBeVisible()
  await press(page, 'Back')

  await press(page, "Pick 'Em")
  await expect(page.getByLabel('Search NBA...').last()).toBeVisible()

  await page.getByRole('tab', {name: 'More Games'}).click()
  await press(page, 'Mirell Live')
  await expect(page.getByText('Contest is unavailable')).toBeVisible()
})

test('live events come for as long as the section is open', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  // The lobby's own tab has not been seen yet.
  await expect.poll(() => streams(backend)).toContain('clientBackend')
  // The poll above passes on the first sighting; looking again after 1.5 seconds shows that the
  // stream has stayed open.
  await page.waitForTimeout(1500)
  expect(streams(backend)).toContain('clientBackend')
  await press(page, 'Back')
  await press(page, 'Yes')
  await expect.poll(() => streams(backend)).not.toContain('clientBackend')
})

test('a lobby without contests can be asked again', async ({page, backend}) => {
  const {contests} = fantasyOf(backend)
  // Copied before the clearing, since that empties the very map the backend answers from.
  const kept = [...contests]
  contests.clear()
  await openFantasy(page)
  await expect(page.getByText('Unable to Load Contest')).toBeVisible()
  await page.getByRole('tab', {name: 'More Games'}).click()
  const again = page.getByRole('button', {name: 'TRY AGAIN'})
  await expect(again).toBeEnabled()
  // Holding the answer keeps the request under way long enough to see the button disabled; calling
  // the returned function lets it through.
  const answer = backend.backend.faults.hold({path: '/api/v1/graphql'})
  await again.click()
  await expect(again).toBeDisabled()
  answer()
  await expect(again).toBeEnabled()
  await expect(page.getByText('Contests Temporarily Unavailable')).toBeVisible()
  for (const [id, contest] of kept) contests.set(id, contest)
  await press(page, 'TRY AGAIN')
  await expect(page.getByRole('button', {name: 'Corvana'})).toBeVisible()
  await page.getByRole('tab', {name: "Pick 'Em"}).click()
  await press(page, 'TRY TO RELOAD')
  await expect(page.getByLabel('Search NBA...').last()).toBeVisible()
})
