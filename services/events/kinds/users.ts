/*
 * Describes the account events: their blocks of fields and the kinds that carry them. Helpers such
 * as text and id build single fields, defineBundle groups them into a named block, and an
 * EventKind lists its blocks next to its products and documentation. Wording that several fields
 * share sits in small constants that are spread into the field options, so a change to one reaches
 * each field that uses it. All of it is evaluated once at import, so a constant has to stand above
 * the bundles and kinds that use it.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {flag, id, long, type Note, oneOf, text} from '../fields'
import {SampleData} from '../SampleData'
import {SchemaUtils} from '../SchemaUtils'
import {ClientContextBundle} from './base'

/**
 * Both functions are used detached from SchemaUtils, as a bare call or as a value handed on, so
 * neither may rely on `this`.
 */
const {getId, getProductAssociation} = SchemaUtils

/** One of these kinds brings the new id; no other server kind has it. */
const newIdNote =
  (onSession: string, onUser: string): Note =>
  (eventKey, generation) => {
    // The event key is looked at before the generation. With newIdNote('ignore', 'REQUIRED'),
    // USER_CREATED_B gives 'REQUIRED' and the two session keys give 'ignore'.
    switch (eventKey) {
      case 'OSTREL_SERVER_SESSION_CREATED_A':
      case 'SERVER_SESSION_CREATED_B':
        return onSession
      case 'USER_CREATED_B':
        return onUser
      default:
        // The remaining server kinds are told to ignore the field; for another generation the
        // result is undefined, so no note comes from here.
        return generation === 'server' ? 'ignore' : undefined
    }
  }

/**
 * The two fields pass mirrored arguments to newIdNote, so for one event key at most one of them is
 * REQUIRED. Swapping the arguments of one field would ask for the wrong id.
 */
export const ServiceContextBundle = defineBundle('serviceContext', {
  newUserId: id(
    'New user id',
    'the user id that the server gave the account just created',
    {
      pMark: 'on User Created',
      note: newIdNote('ignore', 'REQUIRED'),
      sample: getId,
    },
  ),
  newServerSessionId: id(
    'New session id',
    'the session id that the server gave the server session just opened',
    {
      pMark: 'on Server Session Created',
      note: newIdNote('REQUIRED', 'ignore'),
      sample: getId,
    },
  ),
})

/**
 * A block of its own, so a kind can carry the refresh flag without taking the new ids of the
 * service context along.
 */
export const SessionStateBundle = defineBundle('sessionState', {
  refreshSessionFlag: flag(
    'Refresh Session flag',
    'true when the event results from a session refresh',
    {
      pMark: 'on Server Session Created',
      // Wrapped in a function, so importing the module draws no value; a boolean is drawn when the
      // sample is called for.
      sample: () => SampleData.getBoolean(),
    },
  ),
})

/** Push registration tokens have 152 characters. */
const pushToken = (start: string) =>
  start + 'APA91b'.repeat(30).slice(0, 152 - start.length)

/**
 * Spread first in the field options, so that a key written after it, such as sample, wins over a
 * key of the same name.
 */
const updated = {pMark: '', note: 'populated if field was updated'} as const
/**
 * Used directly by the age field of the user block, which adds a pMark of its own, and as the base
 * of knownOrUpdated.
 */
const known = {note: 'REQUIRED if/when available'} as const
/**
 * Takes its note from known, so rewording the note there changes the name and location fields as
 * well.
 */
const knownOrUpdated = {...known, pMark: 'or via User Updated'} as const

/**
 * The current values of a user. The sample token is a start of 12 characters plus 140 of filler,
 * which makes the 152 that pushToken aims at.
 */
export const UserContextBundle = defineBundle('userContext', {
  fcmToken: text(
    'FcmToken',
    'the user’s token for push notifications of one product; another block of the event names the product',
    {...updated, sample: pushToken('cT1kQ2xRZ0w:')},
  ),
  emailAddress: text('EmailAddress', 'the user’s e-mail address', {
    ...updated,
    sample: 'sample.player@pelto.test',
  }),
  userName: text('UserName', 'the user name', {
    ...knownOrUpdated,
    sample: 'sampleplayer',
  }),
  displayName: text('Display Name', 'the name shown for the user', {
    ...knownOrUpdated,
    sample: 'Sam Player',
  }),
  age: long('Age', 'the user’s age in years', {
    ...known,
    pMark: '',
    sample: 32,
  }),
  city: text('City', 'the user’s location: the city', {
    ...knownOrUpdated,
    sample: 'Denver',
  }),
  state: text('State', 'the user’s location: the state', {
    ...knownOrUpdated,
    sample: 'CO',
  }),
  zip: text('Zip', 'the user’s zip or postal code', {
    ...knownOrUpdated,
    sample: '80202',
  }),
})

/** What an update replaced. */
export const OldUserContextBundle = defineBundle('oldUserContext', {
  fcmToken: text('FcmToken', 'the push token before the update', {
    ...updated,
    sample: pushToken('dX7mB5vNc3s:'),
  }),
  emailAddress: text('EmailAddress', 'the e-mail address before the update', {
    ...updated,
    sample: null,
  }),
  age: long('Age', 'the age before the update', {...updated, sample: null}),
  city: text('City', 'the city before the update', {
    ...knownOrUpdated,
    sample: 'Austin',
  }),
  state: text('State', 'the state before the update', {
    ...knownOrUpdated,
    sample: 'TX',
  }),
  zip: text('Zip', 'the zip or postal code before the update', {
    ...knownOrUpdated,
    sample: '78701',
  }),
})

/**
 * Passed whole to age and accept, which have no sample, and spread into the other fields of the
 * block, which add one.
 */
const optional = {mark: null, note: 'optional'} as const

export const OnboardingBundle = defineBundle('onboarding', {
  screen: text('Screen name', 'the name of the screen that is showing', {
    ...optional,
    sample: oneOf('main', 'geo'),
  }),
  method: text(
    'Method',
    'the sign-in method in use: Facebook, Google, Apple or e-mail',
    {...optional, sample: oneOf('fb', 'google', 'apple')},
  ),
  mode: text('Mode', 'the app’s current mode; each funnel defines its own', {
    ...optional,
    sample: oneOf('login', 'signup'),
  }),
  action: text('Action name', 'the step that the player took in the funnel', {
    ...optional,
    sample: oneOf('screenLoaded', 'userClicked'),
  }),
  target: text('Target', 'what that step acted on, such as a button', {
    ...optional,
    sample: oneOf(null, 'buttonA', 'buttonB'),
  }),
  age: long('Age', 'the age that the player gave', optional),
  accept: flag(
    'Acceptance flag',
    'whether the player accepted what the step asked, such as marketing consent or the notification permission',
    optional,
  ),
})

/**
 * Declared as const, so the names keep their literal types and the list is readonly. The kinds
 * below derive new arrays from it with map and filter and leave the list itself as it is.
 */
const everyProduct = ['ostrel', 'trevant', 'quisk', 'pelto'] as const

/**
 * Client kinds name their products directly, without getProductAssociation. Since one kind covers
 * each step of a funnel, the fields of OnboardingBundle are optional and a step fills in those
 * that apply.
 */
export const OnboardingFunnelA: EventKind = {
  docData: {
    title: 'Funnel Event Detected',
    description:
      'Screen loads and the player’s actions and inputs in a funnel, one event each',
    generationTag: 'client',
    generationCriteria:
      'Generated by the client while a player moves through a client funnel such as onboarding',
    isActive: true,
  },
  products: ['quisk', 'pelto'],
  bundles: [OnboardingBundle, ClientContextBundle],
}

/**
 * ServiceContextBundle brings the new user id, which newIdNote marks as REQUIRED for
 * USER_CREATED_B, and UserContextBundle brings the values of the account.
 */
export const UserCreatedB: EventKind = {
  docData: {
    title: 'User Created',
    description: 'A player has created an account',
    generationTag: 'server',
    generationCriteria:
      'Sent by the user service to the events endpoint when a player has created an account',
    isActive: true,
  },
  products: everyProduct.map(name => getProductAssociation({name})),
  bundles: [ServiceContextBundle, UserContextBundle, ClientContextBundle],
}

/**
 * Carries new and old values in two separate blocks, since both use field names such as city and
 * zip. The filter runs before the map because it compares plain names; it leaves ostrel, trevant
 * and pelto.
 */
export const UserUpdatedB: EventKind = {
  docData: {
    title: 'User Updated',
    description: 'The new values of a user and the ones that they replaced',
    generationTag: 'server',
    generationCriteria:
      'Generated when there is new information about a user, such as a location, or when a player has updated the account',
    isActive: true,
  },
  products: everyProduct
    .filter(name => name !== 'quisk')
    .map(name => getProductAssociation({name})),
  bundles: [
    ServiceContextBundle,
    UserContextBundle,
    OldUserContextBundle,
    ClientContextBundle,
  ],
}

/**
 * Has neither the service nor the user block: the player was stopped before an account existed, so
 * the client context is what there is to report.
 */
export const UserAgeBannedA: EventKind = {
  docData: {
    title: 'User Banned',
    description: 'A player is locked out of the app because of age',
    generationTag: 'client',
    generationCriteria:
      'Generated by the client when a player is stopped from creating an account because of the age restriction',
    isActive: true,
  },
  products: everyProduct,
  bundles: [ClientContextBundle],
}
