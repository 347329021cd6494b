/*
 * Lets administrators list, add and remove the overrides that stop market updates, and tells which
 * leagues have refresh tasks. The overrides live in a map of the fantasy world, so they last as
 * long as that world does. Each route asks for an administrator before it does anything else.
 */
import * as v from 'valibot'
import type {Area} from '../Backend'
import {administratorOf} from '../http/bearer'
import {notFound} from '../http/Refusal'
import {asksFor, listOf, read, textOf} from '../http/read'
import {nextId} from './fantasyWorld'

/** Stops the updates of one league or of one player's market. */
const NewOverride = v.object({
  type: v.string(),
  league: v.optional(v.string()),
  pairingId: v.optional(v.string()),
})
export type Override = v.InferOutput<typeof NewOverride> & {_id: string}

export const sportsbook: Area = (app, backend) => {
  const path = '/api/v1/sportsbook/market-refresh-overrides'

  app.get(path, async request => {
    administratorOf(backend, request)
    const {query} = request
    const type = textOf(query, 'type')
    const pairings = listOf(query, 'pairingIds')
    const isLeague = textOf(query, 'scope') === 'league'
    // The type must match exactly. With the scope league only overrides that name a league pass;
    // without it this condition lets both kinds through.
    return [...backend.world.fantasy.overrides.values()].filter(
      override =>
        override.type === type &&
        (!isLeague || override.league) &&
        asksFor(pairings, override.pairingId),
    )
  })

  app.post(path, async request => {
    administratorOf(backend, request)
    const {fantasy} = backend.world
    const _id = nextId(fantasy, 'override')
    // The id stands last in the spread, so that the generated one holds whatever the body brings.
    const override = {...read(NewOverride, request.body), _id}
    fantasy.overrides.set(_id, override)
    return override
  })

  app.delete<{Params: {id: string}}>(`${path}/:id`, async request => {
    administratorOf(backend, request)
    // Deleting tells whether the id was there, so removing the same override twice is answered
    // with not found the second time.
    const isThere = backend.world.fantasy.overrides.delete(request.params.id)
    if (!isThere) throw notFound('Override')
    return {}
  })

  app.get('/api/v1/sportsbook/refresh/tasks', async request => {
    administratorOf(backend, request)
    const leagues = [...backend.world.fantasy.season.games.values()].map(
      ({league}) => league,
    )
    // The set leaves one task for each league: the nba has two games but is listed once.
    return {taskList: [...new Set(leagues)].map(league => ({league}))}
  })

  app.post('/api/v1/sportdata/refresh/data', async request => {
    administratorOf(backend, request)
    return {}
  })
}
