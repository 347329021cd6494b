/*
 * Serves the web pages and scripts that the app opens outside its own screens. Handlers read the
 * query, let a builder from the neighbouring modules make the HTML or script, and send it with its
 * content type. Addresses to return to pass through ownAddress before a page may link to them.
 */
import type {FastifyReply, FastifyRequest} from 'fastify'
import type {Area} from '../Backend'
import {isOwnAddress} from '../http/origin'
import {notFound} from '../http/Refusal'
import {textOf} from '../http/read'
import {articleFor} from './articles'
import {CARD_FIELDS_SCRIPT} from './cardFields'
import {page, sections} from './layout'
import {interchecksPage, MONEYLINE_SCRIPT, payPalPage} from './payments'
import {trifectaPage} from './trifecta'

const sendPage = (reply: FastifyReply, html: string) =>
  reply.type('text/html; charset=utf-8').send(html)

/** Pages that the maker and outside vendors host. */
export const pages: Area = app => {
  // Gives undefined for an address that isOwnAddress turns down. The PayPal page then links from
  // the root of this server, and the Interchecks page shows its broken link.
  const ownAddress = (request: FastifyRequest, name: string) => {
    const address = textOf(request.query, name) ?? ''
    return isOwnAddress(address, request) ? address : undefined
  }

  app.get('/pages/paypal', async (request, reply) => {
    const token = textOf(request.query, 'token') ?? ''
    return sendPage(reply, payPalPage(token, ownAddress(request, 'back')))
  })

  app.get('/pages/interchecks', async (request, reply) => {
    const redirectUrl = ownAddress(request, 'redirectUrl')
    return sendPage(reply, interchecksPage(redirectUrl))
  })

  app.get('/pages/moneyline.js', async (_request, reply) =>
    reply.type('text/javascript').send(MONEYLINE_SCRIPT),
  )

  app.get('/pages/card-fields.js', async (_request, reply) =>
    reply.type('text/javascript').send(CARD_FIELDS_SCRIPT),
  )

  // The router prefers this fixed path to '/pages/:name', which has no article under that name.
  app.get('/pages/popup_trifecta.html', async (request, reply) => {
    const prizes = (['first', 'second', 'third'] as const).flatMap(place => {
      // The text 'null' counts as no prize: firstPlace=$50 with secondPlace=null leaves 'first
      // place: $50'. With no prize at all, the sentence about the pot stands in.
      const prize = textOf(request.query, `${place}Place`)
      return prize && prize !== 'null' ? `${place} place: ${prize}` : []
    })
    const content = sections([
      ['Three picks', 'Name the first three of the tournament in order.'],
      ['Prizes', prizes.join(', ') || 'The best share the pot.'],
    ])
    return sendPage(reply, page('Trifecta', content))
  })

  app.get<{Params: {name: string}}>('/pages/:name', async (request, reply) => {
    const article = articleFor(request.params.name)
    if (!article) throw notFound('Page')
    return sendPage(reply, page(article.title, sections(article.sections)))
  })

  app.get<{Params: {'*': string}; Querystring: Record<string, string>}>(
    '/trifecta/*',
    async (request, reply) =>
      sendPage(reply, trifectaPage(request.params['*'], request.query)),
  )
}
