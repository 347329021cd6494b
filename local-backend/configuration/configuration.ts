/*
 * Serves the configuration document, the components and the texts of the apps. The document is put
 * together anew for each request from the list of active changes, with addresses taken from the
 * request. Administrators work in two steps: PUT stores a version under a new id without effect on
 * the active document, and PATCH adds it to the changes.
 */
import type {FastifyRequest} from 'fastify'
import * as v from 'valibot'
import type {Area} from '../Backend'
import {administratorOf, bearerOf} from '../http/bearer'
import {originOf, streamUrlOf} from '../http/origin'
import {notFound} from '../http/Refusal'
import {asksFor, listOf, read} from '../http/read'
import {componentsFor} from './components'
import type {ConfigurationChange} from './configurationWorld'
import {configurationFor, TEXTS_VERSION} from './document'
import {fantasyTexts, golfTexts} from './texts'

const NewVersion = v.object({
  config: v.record(v.string(), v.unknown()),
  reason: v.optional(v.string()),
})

export const configuration: Area = (app, backend) => {
  const base = '/api/v3/configuration'
  const documentFor = (
    request: FastifyRequest,
    changes: ConfigurationChange[],
  ) =>
    configurationFor(
      originOf(request),
      kind => streamUrlOf(request, backend.streams, kind),
      changes,
    )

  app.get(`${base}/quorin/pelto`, async request => {
    bearerOf(backend, request)
    const {changes} = backend.world.configuration
    return documentFor(request, changes)
  })

  // This matches a single segment, so it does not catch the two-part "quorin/pelto" path above.
  app.get<{Params: {configId: string}}>(`${base}/:configId`, async request => {
    bearerOf(backend, request)
    const {changes, versions} = backend.world.configuration
    const version = versions.get(request.params.configId)
    if (!version) throw notFound('Configuration')
    // The version goes last and so wins over the active changes. The spread makes a new list,
    // which leaves the shared one as it was.
    return documentFor(request, [...changes, version])
  })

  app.put(`${base}/quorin/pelto`, async request => {
    administratorOf(backend, request)
    const {config} = read(NewVersion, request.body)
    const {versions} = backend.world.configuration
    // The world starts with two versions, so the first one stored becomes "pelto-version-3". Ids
    // stay unique as long as versions are not removed from the map.
    const _id = `pelto-version-${versions.size + 1}`
    versions.set(_id, config)
    return {_id}
  })

  app.patch<{Params: {configId: string}}>(
    `${base}/quorin/pelto/:configId`,
    async request => {
      administratorOf(backend, request)
      const {changes, versions} = backend.world.configuration
      const version = versions.get(request.params.configId)
      if (!version) throw notFound('Configuration')
      // Earlier changes stay underneath, so keys that this version does not mention keep their
      // effect. Activating an older version again puts it back on top.
      changes.push(version)
      return {}
    },
  )

  app.get('/api/v1/components', async request => {
    bearerOf(backend, request)
    const statuses = listOf(request.query, 'statuses')
    const components = componentsFor(originOf(request))
    return {
      components: components.filter(({status}) => asksFor(statuses, status)),
    }
  })

  app.get<{Params: {version: string; file: string}}>(
    '/localization/:version/en/:file',
    async (request, reply) => {
      const {version, file} = request.params
      const isThere = Number(version) === TEXTS_VERSION
      const texts =
        isThere && file === 'en-US.json'
          ? fantasyTexts()
          : isThere && file === 'translationsV2.json'
            ? golfTexts()
            : undefined
      // A wrong version and an unknown file name end in the same 404, before the header that lets
      // texts be cached for five minutes.
      if (!texts) throw notFound('Texts')
      reply.header('cache-control', 'max-age=300')
      return texts
    },
  )
}
