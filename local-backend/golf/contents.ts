/*
 * Serves a fixed set of articles, first as a list of ids and titles, then singly as rendered HTML
 * pages. Both routes look up the text through articleFor.
 */
import type {Area} from '../Backend'
import {notFound} from '../http/Refusal'
import {textOf} from '../http/read'
import {articleFor} from '../pages/articles'
import {page, sections} from '../pages/layout'

const ARTICLES = ['faq', 'how-to-play', 'rules']

/** Editorial texts: the pages of the maker, as a list and one by one. */
export const contents: Area = app => {
  app.get('/api/v1/contents', async ({query}) => {
    const type = textOf(query, 'type')
    const articles = ARTICLES.map(name => ({
      _id: name,
      type: 'Article',
      title: articleFor(name)?.title,
    }))
    // Every entry has the type Article, so asking for another type gives an empty list.
    return {contents: articles.filter(one => !type || one.type === type)}
  })

  app.get<{Params: {id: string}}>(
    '/api/v1/contents/:tenantId/:productId/:id/p/*',
    async (request, reply) => {
      // Only the id picks the article; the tenant, the product and the rest of the path are
      // ignored.
      const article = articleFor(request.params.id)
      if (!article) throw notFound('Content')
      return reply
        .type('text/html; charset=utf-8')
        .send(page(article.title, sections(article.sections)))
    },
  )
}
