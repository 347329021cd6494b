/*
 * Registers the event kinds by name and turns a name into an EventGenerator on demand. The table
 * KINDS pairs a name with a factory; the lookup map, the ordered list of names, the index by name
 * and the upper-case keys are all derived from it, so a kind is added in that one place. Kind
 * modules are loaded inside the factories, so importing this module evaluates none of them through
 * these loaders.
 */
import {EventGenerator} from './EventGenerator'
import type {EventKind} from './EventKind'

// Each family of kinds is read when its first event is built.
const base = () => require('./kinds/base') as typeof import('./kinds/base')
/**
 * The cast on a require is not checked against its path, so the two strings must be changed
 * together. The module system caches the module, so later calls return the same exports.
 */
const arrivals = () =>
  require('./kinds/arrivals') as typeof import('./kinds/arrivals')
const clientSessions = () =>
  require('./kinds/clientSessions') as typeof import('./kinds/clientSessions')
/**
 * Loading this family also loads ./base, ./clientSessions and ./users, whose bundles it lists.
 */
const serverSessions = () =>
  require('./kinds/serverSessions') as typeof import('./kinds/serverSessions')
const users = () => require('./kinds/users') as typeof import('./kinds/users')
const contests = () =>
  require('./kinds/contests') as typeof import('./kinds/contests')
const wagers = () =>
  require('./kinds/wagers') as typeof import('./kinds/wagers')
const media = () => require('./kinds/media') as typeof import('./kinds/media')
const groups = () =>
  require('./kinds/groups') as typeof import('./kinds/groups')
const advertisements = () =>
  require('./kinds/advertisements') as typeof import('./kinds/advertisements')

/**
 * The const type parameter keeps the name as a literal, and the Record type then makes the
 * compiler reject a family without an export of that name. Each call of the factory builds a new
 * EventGenerator.
 */
const kind = <const Name extends string>(
  name: Name,
  family: () => Record<Name, EventKind>,
) => [name, () => new EventGenerator(name, family()[name])] as const

/** The event pipeline counts on this order. */
const KINDS = [
  kind('SentinelB', base),
  kind('WaitlistUpdatedA', arrivals),
  kind('AppLaunchedB', arrivals),
  kind('AttributionDataDetectedA', arrivals),
  kind('ClientSessionCreatedB', clientSessions),
  kind('OstrelClientSessionCreatedA', clientSessions),
  kind('ClientSessionHeartbeatA', clientSessions),
  kind('ServerSessionCreatedB', serverSessions),
  kind('OstrelServerSessionCreatedA', serverSessions),
  kind('OnboardingFunnelA', users),
  kind('UserCreatedB', users),
  kind('UserUpdatedB', users),
  kind('UserAgeBannedA', users),
  kind('LeaderboardVisitedA', contests),
  kind('ContestEntryCreatedB', contests),
  kind('ContestEntryUpdatedB', contests),
  kind('ContestEntryCreatedC', contests),
  kind('ContestEntryUpdatedC', contests),
  kind('ContestCreated', contests),
  kind('ContestUpdated', contests),
  kind('ContestDeleted', contests),
  kind('PrizeCreated', contests),
  kind('PrizeUpdated', contests),
  kind('PrizeDeleted', contests),
  kind('UserWon', contests),
  kind('WagerCreatedA', wagers),
  kind('MediaEngagedA', media),
  kind('GroupCreated', groups),
  kind('GroupUpdated', groups),
  kind('GroupJoined', groups),
  kind('GroupLeft', groups),
  kind('GroupDeleted', groups),
  kind('AdImpression', advertisements),
  kind('AdClicked', advertisements),
  kind('AdConverted', advertisements),
] as const

/**
 * A union of the literal names; it would widen to string without the const assertions on the pairs
 * and on the table.
 */
export type EventName = (typeof KINDS)[number][0]

/**
 * Typed with plain string keys so that an arbitrary name can be looked up; an unknown one gives
 * undefined. Insertion order is kept, which carries the order of KINDS over.
 */
export const Generators: ReadonlyMap<string, () => EventGenerator> = new Map(
  KINDS,
)

/**
 * A Map iterates in insertion order, so this repeats the order of KINDS.
 */
export const GeneratorNames: readonly string[] = [...Generators.keys()]

/**
 * Positions count from zero: SentinelB is 0, WaitlistUpdatedA 1, AppLaunchedB 2. Inserting a kind
 * in the middle shifts the index of those after it.
 */
export const GeneratorIndices: ReadonlyMap<string, number> = new Map(
  GeneratorNames.map((name, index) => [name, index]),
)

/** By keys like "CLIENT_SESSION_CREATED_B". */
export const EventType: Readonly<Record<string, string>> = Object.fromEntries(
  GeneratorNames.map(name => [
    name.replace(/\B(?=[A-Z])/g, '_').toUpperCase(),
    name,
  ]),
)
