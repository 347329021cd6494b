/*
 * Holds the bundles that describe an event's creation, sender, type and client context, along with
 * the sentinel kind. Much of the work lies in the notes: small functions take a note for one case,
 * wrap it with the rules for product or generation, and return a new note that is evaluated when
 * asked for. Event keys are compared in their upper-case form, such as APP_LAUNCHED_B.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {id, type Note, text, timestamp} from '../fields'
import {SchemaUtils} from '../SchemaUtils'

/**
 * Taken off the object and passed on as bare functions, so they are called without SchemaUtils as
 * their receiver.
 */
const {getId, getTimestamp} = SchemaUtils
const automatic = {mark: 'automatic', note: 'automatic'} as const

/**
 * Both fields opt out of being nullable and supply a default. The functions are handed over
 * uncalled, so each event gets its own id and time rather than one fixed when the module loads.
 */
export const CreationBundle = defineBundle('creation', {
  id: id('Creation id', 'the unique id of this event occurrence', {
    ...automatic,
    isNullable: false,
    initially: getId,
    sample: getId,
  }),
  ts: timestamp(
    'Creation timestamp',
    'when the event was built, in UTC milliseconds',
    {
      ...automatic,
      isNullable: false,
      initially: getTimestamp,
      sample: getTimestamp,
    },
  ),
})

/** Only Ostrel's own service names the sender; others leave it to the token. */
const bySender =
  (others: Note): Note =>
  (eventKey, generation, product) => {
    // The wrapped note decides for the other products alone: for trevant, serverSessionId gives
    // "ignore" on APP_LAUNCHED_B and "automatic from token" otherwise.
    if (product !== 'ostrel') return others(eventKey, generation, product)
    if (generation === 'client') return 'ignore'
    // A generation that is neither client nor server gets no note.
    return generation === 'server' ? 'REQUIRED from Ostrel Service' : undefined
  }

/**
 * Sets the Ostrel mark alone; the general mark stays at the default "REQUIRED".
 */
const sentByOstrel = {pMark: 'if sent by Ostrel service'} as const

/** Who sent the event. The events endpoint fills it from the bearer token. */
export const TokenBundle = defineBundle('token', {
  tenantId: text('Tenant id', 'the tenant the event belongs to', {
    tags: [],
    mark: 'event api',
    pMark: 'always "orlin"',
    note: 'automatic from token',
    sample: 'vask_data',
  }),
  productId: text('Product id', 'the product the event belongs to', {
    tags: [],
    mark: 'event api',
    pMark: 'always "ostrel"',
    note: 'automatic from event api',
    sample: 'trevant',
  }),
  userType: text('User type', '"anonymous" or "authenticated"', {
    ...sentByOstrel,
    tags: [],
    // Written out instead of using bySender because its last case differs: for Ostrel, any
    // generation but "client" gives the required note, never undefined.
    note: (_eventKey, generation, product) => {
      if (product !== 'ostrel') return 'automatic from token'
      return generation === 'client' ? 'ignore' : 'REQUIRED from Ostrel Service'
    },
    sample: 'anonymous',
  }),
  userId: id('User id', 'the user acting', {
    ...sentByOstrel,
    note: bySender(() => 'automatic from token'),
  }),
  serverSessionId: id(
    'Server session id',
    'the session that the server opened at sign-in',
    {
      ...sentByOstrel,
      note: bySender(eventKey =>
        eventKey === 'APP_LAUNCHED_B' ? 'ignore' : 'automatic from token',
      ),
    },
  ),
})

/**
 * No default value is supplied here, unlike the creation fields, though the name may not be null
 * either.
 */
export const TypeBundle = defineBundle('type', {
  name: text('Event Name', 'the name of the event kind', {
    ...automatic,
    tags: [],
    isNullable: false,
    sample: 'SentinelB',
  }),
})

/**
 * The inner note is consulted for the client side alone. A server merely hands on what the client
 * sent, whatever the event, and any other generation gives undefined.
 */
const passedOn =
  (client: Note): Note =>
  (eventKey, generation, product) => {
    if (generation === 'client') return client(eventKey, generation, product)
    return generation === 'server' ? 'passthrough from client' : undefined
  }

/**
 * The empty tags replace the default "highlights", leaving just "all". On the client, the note is
 * "REQUIRED" for ATTRIBUTION_DATA_DETECTED_A and "optional" for other events; on the server it is
 * the passthrough note for both.
 */
const ofBranchLink = {
  tags: [],
  mark: 'optional',
  note: passedOn(eventKey =>
    eventKey === 'ATTRIBUTION_DATA_DETECTED_A' ? 'REQUIRED' : 'optional',
  ),
}
/**
 * Fields spread this first, so a later note replaces the one given here, as userId does to allow
 * for anonymous users.
 */
const setByClient = {
  pMark: 'set by client',
  note: passedOn(() => 'REQUIRED'),
} as const

/** The app's session and its user, as the app sees them. */
export const ClientContextBundle = defineBundle('clientContext', {
  clientSessionId: id(
    'Client session id',
    'the id that the app drew when its client session started',
    setByClient,
  ),
  branchCampaignId: text(
    'Branch campaign id',
    'the campaign of the Branch link that brought the user',
    ofBranchLink,
  ),
  branchChannelId: text(
    'Branch channel id',
    'the channel of that link',
    ofBranchLink,
  ),
  userType: text('User type', '"anonymous" or "authenticated"', {
    ...setByClient,
    tags: [],
    sample: 'anonymous',
  }),
  userId: id('User id', 'the signed-in user’s id, null when anonymous', {
    ...setByClient,
    note: passedOn(() => 'REQUIRED if/when available'),
  }),
})

export const SentinelB: EventKind = {bundles: [ClientContextBundle]}
