/*
 * Answers whether an e-mail address or username is taken, and proposes free usernames. Each
 * handler reads the world from `backend` when called, since a reset replaces it.
 */
import type {Area} from '../Backend'
import {bearerOf} from '../http/bearer'
import {accountByEmail, accountByUsername} from './accountsWorld'
import {isUsername} from './signUp'

const FIRST = ['Lucky', 'Steady', 'Bold', 'Quiet', 'Swift', 'Sunny', 'Salty']
const SECOND = ['Putter', 'Wedge', 'Eagle', 'Caddie', 'Fairway', 'Links']

export const availability: Area = (app, backend) => {
  app.get<{Params: {email: string}}>(
    '/api/v1/users/emails/:email',
    async request => {
      bearerOf(backend, request)
      const {accounts} = backend.world
      return {exists: accountByEmail(accounts, request.params.email) ? 1 : 0}
    },
  )

  app.get<{Params: {username: string}}>(
    '/api/v1/usernames/:username',
    async request => {
      bearerOf(backend, request)
      const {username} = request.params
      const exists = !!accountByUsername(backend.world.accounts, username)
      // `valid` means well formed and free, so a taken name is never valid, however good its form.
      return {exists, valid: isUsername(username) && !exists}
    },
  )

  app.post('/api/v1/usernames/randomUsername', async request => {
    bearerOf(backend, request)
    const world = backend.world.accounts
    // The counter moves on each turn, so a taken name leads to another candidate. In a new world
    // it becomes 1, which picks the second word of each list: "SteadyWedge1".
    for (;;) {
      world.made += 1
      const first = FIRST[world.made % FIRST.length]
      const second = SECOND[world.made % SECOND.length]
      const username = `${first}${second}${world.made}`
      if (!accountByUsername(world, username)) return {username}
    }
  })
}
