import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {enterFantasy, expect, openSignedIn} from './journey'

/** The golf app, for a player whose phone may be located. */
export async function openLocated(page: Page, email?: string) {
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({latitude: 40.44, longitude: -79.99})
  await page.addInitScript(() => {
    const answers = {'permissions.location': 'granted'}
    Object.assign(globalThis, {vendorDesk: {answers}})
  })
  await openSignedIn(page, '/', {email})
}

/** The fantasy section over it. */
export async function openFantasy(page: Page, email?: string) {
  await openLocated(page, email)
  await enterFantasy(page)
  await expect(page.getByRole('tab', {name: "Pick 'Em"})).toBeVisible()
}

/** The uppermost of that name, which ends with what the pick pays. */
export const choice = (page: Page, name: string) =>
  page.getByRole('button', {name: new RegExp(`^${name}`)}).last()

/** As few picks as make an entry. */
export async function pickTwo(page: Page) {
  await choice(page, 'Marcus Delaney OVER 27.5 Points').click()
  await choice(page, 'Andre Whitlock UNDER 24.5 Points').click()
}

export const fantasyOf = ({backend}: RunningBackend) => backend.world.fantasy

/** What the player has entered since the journey began. */
export const newEntries = (backend: RunningBackend, player = 'player-1') =>
  [...fantasyOf(backend).entries.values()].filter(
    ({userId, id}) => userId === player && !id.includes('earlier'),
  )
