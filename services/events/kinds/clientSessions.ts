/*
 * Describes the app and its device, and the events that open a client session or keep it alive.
 * The three kinds carry the same two bundles, device details and client context, and differ in
 * their documentation and products. The device bundle is exported because server sessions carry it
 * too.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {type Note, oneOf, text} from '../fields'
import {ClientContextBundle} from './base'

/**
 * Any generation other than "client" gets the passthrough text. That differs from the similar
 * helper in ./base, which returns undefined when the generation is neither client nor server.
 */
const fromClient =
  (client: string): Note =>
  (_eventKey, generation) =>
    generation === 'client' ? client : 'passthrough from client'

/**
 * Leaves the mark and tags out, so the builder's defaults apply: "REQUIRED" and "highlights".
 */
const required = {note: fromClient('REQUIRED')}
/**
 * Drops the "highlights" tag as well, so these fields are found under "all" alone.
 */
const optional = {tags: [], mark: 'optional', note: fromClient('optional')}
/**
 * Keeps the default "highlights" tag, unlike the plain optional fields. The fields using it mix
 * null into their samples, since an identifier of one platform is absent on the other; each is
 * drawn independently, so a sample may hold both iOS and Android values.
 */
const ifAvailable = {
  mark: 'optional',
  note: fromClient('required if available'),
}

/** The app and the device that it runs on. */
export const ClientBundle = defineBundle('client', {
  appVersion: text('App version', 'three numbers joined by points', {
    ...required,
    sample: oneOf('1.3.2', '1.5.1', '1.5.4', '1.6.0'),
  }),
  appBuildNumber: text('App build number', 'the exact build number, as text', {
    ...required,
    sample: oneOf('508', '510', '509'),
  }),
  platform: text('Client platform', 'ios, android or web', {
    ...required,
    sample: oneOf('ios', 'android'),
  }),
  platformVersion: text(
    'Client platform version',
    'the operating system’s version',
    {...optional, sample: oneOf('8', '9', '24', '22')},
  ),
  deviceMfg: text('Client device mfg', 'the device’s manufacturer', {
    ...optional,
    sample: oneOf('Apple', 'Samsung'),
  }),
  idfa: text('IDFA', 'the iOS advertising identifier', {
    ...ifAvailable,
    sample: oneOf(null, '6D92078A-8246-4BA4-AE5B-76104861E7DC'),
  }),
  idfv: text('IDFV', 'the iOS identifier for the vendor', {
    ...ifAvailable,
    sample: oneOf(null, '0C3A7F52-91DE-4F0B-B8A6-5E2D4C7B9A13'),
  }),
  aaid: text('AAID', 'the Android advertising identifier', {
    ...ifAvailable,
    sample: oneOf(null, '9f2c4e7a1b3d5f68'),
  }),
  deviceModel: text('DeviceModel', 'the device’s model, on Android', {
    ...ifAvailable,
    sample: oneOf('SM-G960U1', null),
  }),
  deviceId: text('DeviceId', 'the device’s name, on iOS', {
    ...ifAvailable,
    sample: oneOf('iphone 8', null),
  }),
})

/**
 * One array shared by the three kinds below, so adding a bundle here, or changing the array in
 * place, affects them all.
 */
const bundles = [ClientBundle, ClientContextBundle]

/**
 * Shared by the two kinds that report a created session, so that their wording stays the same.
 */
const description =
  'A client session records device ids, platform and app version, by which other events are broken down, filtered and segmented'
const generationCriteria =
  'Sent by the app to the events endpoint as early as possible after it starts or becomes active'

/**
 * Covers the products other than Ostrel, which has a kind of its own with the same content. A
 * product should be listed under one of the two, or its sessions would be described twice.
 */
export const ClientSessionCreatedB: EventKind = {
  docData: {
    title: 'Client Session Created',
    description,
    generationTag: 'client',
    generationCriteria,
    isActive: true,
  },
  products: ['trevant', 'quisk', 'pelto'],
  bundles,
}

export const OstrelClientSessionCreatedA: EventKind = {
  docData: {
    title: 'Ostrel Client Session Created',
    description,
    generationTag: 'client',
    generationCriteria,
    isActive: true,
    integrationDescription: 'See notes about Ostrel session ids',
  },
  products: ['ostrel'],
  bundles,
}

/**
 * Repeats the full device details and context with each beat, not just the session id. The
 * products differ from those of the created events: quisk is not among them.
 */
export const ClientSessionHeartbeatA: EventKind = {
  docData: {
    title: 'Client Session Heartbeat',
    description: '',
    generationTag: 'client',
    generationCriteria:
      'Sent by the app every K seconds, falling off to once a minute',
    isActive: true,
  },
  products: ['trevant', 'pelto', 'ostrel'],
  bundles,
}
