import type {FastifyReply} from 'fastify'
import type {Area} from '../../Backend'
import {notFound} from '../../http/Refusal'
import {page, sections} from '../../pages/layout'
import {PRIZES} from '../leagues/royales'
import {golfBall, poster} from './drawings'
import {adFor, adNamed} from './placements'

/** Pictures and pages: they open without a token. */
export const offers: Area = app => {
  type ByName = {Params: {name: string}}

  const sendPicture = (reply: FastifyReply, picture: string) =>
    reply
      .type('image/svg+xml')
      .header('cache-control', 'max-age=3600')
      .send(picture)

  app.get<ByName>('/media/ads/:name', async (request, reply) => {
    const ad = adNamed(request.params.name.replace(/\.\w+$/, ''))
    if (!ad) throw notFound('Picture')
    return sendPicture(reply, poster(ad))
  })

  app.get<ByName>('/media/prizes/:name', async (request, reply) => {
    const prize = PRIZES.find(({picture}) =>
      picture.endsWith(`/${request.params.name}`),
    )
    if (!prize) throw notFound('Picture')
    const {label: text} = prize
    const ground = ['#22304A', '#018396'] as const
    const size = [800, 480] as const
    return sendPicture(reply, poster({title: 'You win', text, ground, size}))
  })

  app.get('/media/questions/greyGolf.png', async (_request, reply) =>
    sendPicture(reply, golfBall()),
  )

  app.get<ByName>('/offers/:name', async (request, reply) => {
    const ad = adNamed(request.params.name)
    if (!ad) throw notFound('Offer')
    return reply
      .type('text/html; charset=utf-8')
      .send(page(ad.title, sections([['', `${ad.text}.`]])))
  })
}

export const sponsors: Area = (app, backend) => {
  type ById = {Params: {placementId: string}}
  const path = '/api/v1/sponsors/ad/placements/:placementId'

  app.get<ById>(path, async request => {
    const ad = adFor(request.params.placementId)
    if (!ad) throw notFound('Advertisement')
    return {ad}
  })

  app.post<ById>(path, async request => {
    const {impressions} = backend.world.golf
    const {placementId} = request.params
    impressions[placementId] = (impressions[placementId] ?? 0) + 1
    return {}
  })
}
