/*
 * Declares the event for a player's interaction with an article, video or ad, and the bundle that
 * describes the item. One event serves the three sorts of media, so the type field tells a
 * consumer how to read the rest.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {id, oneOf, text} from '../fields'
import {ClientContextBundle} from './base'

/**
 * Samples are drawn field by field, so they need not fit together: the title "Video Two" may come
 * with the type "ad". The destination matters for ads, yet its sample is fixed and appears with
 * the other types as well.
 */
export const MediaBundle = defineBundle('media', {
  id: id('Media id', 'the media item’s id'),
  title: text('Title', 'the media item’s title', {
    note: 'optional',
    sample: oneOf('Article One', 'Video Two', 'Sportsbook Ad Three'),
  }),
  type: text('Media type', 'the kind of media item: article, video or ad', {
    pMark: '"article" or "video"',
    note: 'REQUIRED: "article", "video", or "ad"',
    sample: oneOf('article', 'video', 'ad'),
  }),
  action: text(
    'Action',
    'what the player did with the item, such as a click to play; not in use yet',
    {
      tags: [],
      pMark: '"click"',
      note: 'REQUIRED: action taken, like "click"',
      sample: oneOf('clicked', 'loaded'),
    },
  ),
  source: text('Source', 'an identifier or link of the media item', {
    pMark: 'a url',
    note: 'REQUIRED: url of media source',
    sample: oneOf('urlA', 'urlB'),
  }),
  destination: text(
    'Destination',
    'where an embedded link leads, such as the referral target of an ad',
    {
      pMark: 'ignore',
      note: 'REQUIRED for "ad" type: destination url',
      sample: 'externalUrlA',
    },
  ),
})

/**
 * The client context is listed too, which ties the interaction to a session and user.
 */
export const MediaEngagedA: EventKind = {
  docData: {
    title: 'Media Engaged',
    description: 'A player interacts with an article, a video or an ad',
    generationTag: 'client',
    generationCriteria:
      'Sent by the client to the events endpoint when a player interacts with an article, a video or an ad',
    isActive: true,
  },
  products: ['ostrel', 'trevant', 'quisk', 'pelto'],
  bundles: [MediaBundle, ClientContextBundle],
}
