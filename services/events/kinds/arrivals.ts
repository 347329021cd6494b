/*
 * Declares the events that mark a user's arrival: waitlist activity, the first launch of the app
 * and the detection of campaign data. Each kind joins a bundle of its own with the shared client
 * context, and names the products that it applies to. The field notes depend on which side
 * generates the event.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {type Note, text, timestamp} from '../fields'
import {ClientContextBundle} from './base'

/**
 * A null mark makes the field builder leave out the integration entry altogether, whereas an
 * undefined one would fall back to "REQUIRED". The note is not affected and stays at its default.
 */
const unmarked = {mark: null} as const

export const WaitlistBundle = defineBundle('waitlist', {
  id: text('Waitlist id', 'the unique id of the waitlist itself', unmarked),
  userRef: text(
    '',
    'an id, user id or other reference to the user whom the action concerns',
    unmarked,
  ),
  action: text(
    'Action',
    'the action taken for that user: joinedWaitlist, invitedToApp or signedUpForApp',
    unmarked,
  ),
})

/**
 * The field keeps the default of being nullable, which suits a value that exists on Android alone.
 */
export const LaunchBundle = defineBundle('launch', {
  installTs: timestamp(
    'Install timestamp',
    'when the app was installed; Android only',
    {mark: 'react native', pMark: 'ignore', note: 'optional'},
  ),
})

/**
 * For any generation other than "client" the note is undefined, so there is no instruction for a
 * server to fill these fields.
 */
const byClient: Note = (_eventKey, generation) =>
  generation === 'client' ? 'REQUIRED' : undefined

/** What a deep link tells about the campaign that it belongs to. */
export const AttributionBundle = defineBundle('attribution', {
  branchCampaignId: text(
    'Branch campaign id',
    'the campaign id of the Branch deep link',
    {mark: null, note: byClient},
  ),
  branchChannelId: text(
    'Branch channel id',
    'the channel id of the Branch deep link',
    {mark: null, note: byClient},
  ),
  branchPayload: text(
    'Branch payload',
    'a copy of the JSON payload that Branch passed on, as text',
    {mark: null, note: byClient},
  ),
})

/**
 * The one kind here that a server generates, and the one limited to a single product. Its client
 * context notes therefore read "passthrough from client".
 */
export const WaitlistUpdatedA: EventKind = {
  docData: {
    title: 'Waitlist Updated',
    description:
      'Reports on waitlist activity. A waitlist has an id or unique name, and each app configures the kind of user reference and the names of the actions',
    generationTag: 'server',
    generationCriteria:
      'Sent by a back-end service to the events endpoint when an action is taken on a waitlist: joinedWaitlist, invitedToApp or createdAccount, and optionally an invited friend with a reference',
    isActive: true,
  },
  products: ['pelto'],
  bundles: [WaitlistBundle, ClientContextBundle],
}

export const AppLaunchedB: EventKind = {
  docData: {
    title: 'App Launched',
    description:
      'An approximate measure of the downloads that the app stores report, with a client session id and platform details',
    generationTag: 'client',
    generationCriteria:
      'Sent by the Ostrel app to the events endpoint only at the first start after installation; the client keeps a flag so as to send it once',
    isActive: true,
  },
  products: ['ostrel', 'trevant', 'quisk', 'pelto'],
  bundles: [LaunchBundle, ClientContextBundle],
}

/**
 * The Branch campaign and channel ids occur in both bundles. For this event the client context
 * raises its own two from "optional" to "REQUIRED" on the client, by comparing the event key, so
 * the notes of both bundles agree there.
 */
export const AttributionDataDetectedA: EventKind = {
  docData: {
    title: 'Attribution Data Detected',
    description: 'Lets in-app activity be attributed to marketing campaigns',
    generationTag: 'client',
    generationCriteria:
      'Sent by the app to the events endpoint when a call to Branch returns deep-link data',
    isActive: true,
  },
  products: ['ostrel', 'trevant', 'quisk', 'pelto'],
  bundles: [AttributionBundle, ClientContextBundle],
}
