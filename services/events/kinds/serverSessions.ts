/*
 * Declares the events sent when a user signs in at the back-end, one for Ostrel and one for the
 * other products. Both reuse bundles from the user and client session modules, so a change to
 * those bundles alters these events too.
 */
import type {EventKind} from '../EventKind'
import {ClientContextBundle} from './base'
import {ClientBundle} from './clientSessions'
import {
  ServiceContextBundle,
  SessionStateBundle,
  UserContextBundle,
} from './users'

const description =
  'A server session accompanies each sign-in of the back-end and carries the client’s session details besides'

/**
 * Lists the session state bundle, which the Ostrel kind does without.
 */
export const ServerSessionCreatedB: EventKind = {
  docData: {
    title: 'Server Session Created',
    description,
    generationTag: 'server',
    generationCriteria:
      'Sent by the user service to the events endpoint when a user signs in',
    isActive: true,
  },
  products: ['trevant', 'quisk', 'pelto'],
  bundles: [
    ServiceContextBundle,
    SessionStateBundle,
    ClientBundle,
    UserContextBundle,
    ClientContextBundle,
  ],
}

/**
 * The user context comes before the client bundle here, the reverse of the general kind.
 */
export const OstrelServerSessionCreatedA: EventKind = {
  docData: {
    title: 'Ostrel Server Session Created',
    description,
    generationTag: 'server',
    generationCriteria:
      'Sent by the Ostrel user service to the events endpoint when a user signs in',
    isActive: true,
    integrationDescription: 'See notes about Ostrel session ids',
  },
  products: ['ostrel'],
  bundles: [
    ServiceContextBundle,
    UserContextBundle,
    ClientBundle,
    ClientContextBundle,
  ],
}
