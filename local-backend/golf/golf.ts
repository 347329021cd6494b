/*
 * Puts the routes and operations of the golf game together on the backend. Sponsor offers and the
 * control steps sit directly on the app, the home and player operations are added to the backend,
 * and the remaining areas share a scope whose hook looks at the bearer first.
 */
import type {Area} from '../Backend'
import {bearerOf} from '../http/bearer'
import {contents} from './contents'
import {contestRoutes} from './contests/contestRoutes'
import {golfControl} from './control/golfControl'
import {addHomeOperations} from './home/homeQueries'
import {addPlayerOperations} from './home/playerOperations'
import {offers, sponsors} from './home/sponsors'
import {groupRoutes} from './leagues/groupRoutes'
import {managing} from './leagues/managing'
import {sportData} from './sportData'
import {entryRoutes} from './wagers/entryRoutes'
import {leaderboardRoutes} from './wagers/leaderboardRoutes'
import {wagerRoutes} from './wagers/wagerRoutes'

/** The free golf game: its season, leagues, wagers and home screen. */
export const golf: Area = (app, backend) => {
  offers(app, backend)
  golfControl(app, backend)
  addHomeOperations(backend)
  addPlayerOperations(backend)

  const areas = [
    contestRoutes,
    entryRoutes,
    wagerRoutes,
    leaderboardRoutes,
    groupRoutes,
    managing,
    sportData,
    sponsors,
    contents,
  ]
  // Fastify keeps a hook inside the scope that adds it, so an area that needs the bearer check
  // belongs in the list above. The result of bearerOf is not used: only a throw stops the request.
  app.register(async scope => {
    scope.addHook('preHandler', async request => {
      bearerOf(backend, request)
    })
    for (const area of areas) area(scope, backend)
  })
}
