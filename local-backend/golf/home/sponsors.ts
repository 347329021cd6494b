/*
 * Serves the pictures and pages that placements point to, and the routes that hand out a placement
 * and count its views. `offers` draws its posters at the time of the request, from the ad table or
 * the royales' prizes, while `sponsors` works by placement id.
 */
import type {Area} from '../../Backend'
import {notFound} from '../../http/Refusal'
import {sendDrawing} from '../../media/sendDrawing'
import {page, sections} from '../../pages/layout'
import {PRIZES} from '../leagues/royales'
import {golfBall, poster} from './drawings'
import {adFor, adNamed} from './placements'

/** Pictures and pages: they open without a token. */
export const offers: Area = app => {
  type ByName = {Params: {name: string}}

  app.get<ByName>('/media/ads/:name', async (request, reply) => {
    // Placements name their picture `tee-line.svg` but the table's key is `tee-line`, so the
    // ending is cut off first.
    const ad = adNamed(request.params.name.replace(/\.\w+$/, ''))
    if (!ad) throw notFound('Picture')
    return sendDrawing(reply, poster(ad))
  })

  app.get<ByName>('/media/prizes/:name', async (request, reply) => {
    // Matched by the last part of the prize's path. The slash in front keeps `cup.svg` from
    // finding a picture called `big-cup.svg`.
    const prize = PRIZES.find(({picture}) =>
      picture.endsWith(`/${request.params.name}`),
    )
    if (!prize) throw notFound('Picture')
    const {label: text} = prize
    const ground = ['#22304A', '#018396'] as const
    const size = [800, 480] as const
    return sendDrawing(reply, poster({title: 'To be won', text, ground, size}))
  })

  app.get('/media/questions/greyGolf.png', async (_request, reply) =>
    sendDrawing(reply, golfBall()),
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
    // An id seen for the first time goes from 0 to 1. Views are kept by placement, so an ad shown
    // in two slots has two counts.
    impressions[placementId] = (impressions[placementId] ?? 0) + 1
    return {}
  })
}
