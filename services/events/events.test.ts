/*
 * Tests the registry and its generators against the real table of event kinds, without any
 * network. The first tests go through whole events, the middle ones pin the fields and notes of
 * chosen kinds, and the last ones cover refused data and the errors that take the place of
 * results.
 */
import {ErrorCode} from './constants'
import {type AnalyticsEvent, EventGenerator} from './EventGenerator'
import {EventGeneratorRegistry} from './EventGeneratorRegistry'

/**
 * Shared by the tests, so a generator made in one of them is used again in the next.
 */
const registry = new EventGeneratorRegistry()

// Runs for each kind in the table, so a new kind is covered as soon as it is listed there.
test.each(registry.GeneratorNames)('%s builds from sample data', name => {
  const event = registry.getSample(name)
  expect(registry.getEventName(event as object)).toBe(name)
  expect(registry.validate(event as object)).toEqual({})
  // An event that somebody else built keeps all that it says.
  expect(registry.getEvent(name, event as AnalyticsEvent)).toEqual(event)
  // These are the blocks that the generator's constructor registers before the kind's own.
  expect(Object.keys(event).slice(0, 3)).toEqual(['creation', 'token', 'type'])
})

// `getGeneratorByIndex` goes by position alone, so a kind inserted in the middle would move all
// later ones. The checks at 0, 13 and 34 notice that for insertions before them.
test('a kind keeps its place in the table', () => {
  expect(registry.getEventNameByIndex(0)).toBe('SentinelB')
  expect(registry.getEventNameByIndex(13)).toBe('LeaderboardVisitedA')
  expect(registry.getEventNameByIndex(34)).toBe('AdConverted')
})

test.each([
  [
    'UserUpdatedB',
    'oldUserContext',
    'fcmToken,emailAddress,age,city,state,zip',
  ],
  ['ContestEntryUpdatedB', 'contest', 'id,name,league,entryId'],
  ['ContestEntryUpdatedC', 'contest', 'id,name,league,entryId,labels'],
  ['GroupUpdated', 'oldGroup', 'name,accessLevel,type,status'],
  ['GroupJoined', 'group', 'userId,id'],
  ['GroupDeleted', 'group', 'id'],
])('%s has its own %s', (name, block, fields) => {
  const event = registry.getTemplate(name) as Record<string, object>
  // Keys are there even when their value is null or undefined, so a template shows the full list.
  // Joining them compares the order too.
  expect(Object.keys(event[block]!).join()).toBe(fields)
})

// A note belongs to a field in its block and kind, not to the field's name: `newUserId` is
// REQUIRED in USER_CREATED_B and ignored in USER_UPDATED_B, and `groupId` differs between two
// blocks of WAGER_CREATED_A.
test.each([
  ['APP_LAUNCHED_B', 'token', 'serverSessionId', 'client', 'pelto', 'ignore'],
  ['USER_CREATED_B', 'token', 'userType', 'client', 'ostrel', 'ignore'],
  [
    'USER_CREATED_B',
    'serviceContext',
    'newUserId',
    'server',
    'pelto',
    'REQUIRED',
  ],
  [
    'USER_UPDATED_B',
    'serviceContext',
    'newUserId',
    'server',
    'pelto',
    'ignore',
  ],
  ['WAGER_CREATED_A', 'entry', 'groupId', 'server', 'pelto', 'optional'],
  ['WAGER_CREATED_A', 'wager', 'groupId', 'server', 'pelto', 'REQUIRED'],
  [
    'ATTRIBUTION_DATA_DETECTED_A',
    'clientContext',
    'branchChannelId',
    'client',
    'pelto',
    'REQUIRED',
  ],
  [
    'APP_LAUNCHED_B',
    'clientContext',
    'branchChannelId',
    'client',
    'pelto',
    'optional',
  ],
])(
  'in %s, %s.%s of the %s (%s) is %s',
  (key, block, field, side, product, note) => {
    const kind = registry.getGeneratorByType(key) as EventGenerator
    // `getNote` is called apart from its field, so it must work without `this`.
    const {getNote} = kind.bundles.get(block)!.fields.get(field)!
    expect(getNote(key, side, product)).toBe(note)
  },
)

test('only what a kind knows gets into its event, each with an id of its own', () => {
  // Called twice with the same data, so that only what is made anew at each build can differ.
  const build = () =>
    registry.getEvent('ClientSessionHeartbeatA', {
      client: {platform: 'ios', deviceUniqueId: 'secret'},
      heartbeat: {setId: '1'},
    }) as Record<string, Record<string, unknown>>
  const event = build()
  expect(event).not.toHaveProperty('heartbeat')
  // `deviceUniqueId` is gone because a bundle copies only the fields it has. `toEqual` passes over
  // keys whose value is undefined.
  expect(event.client).toEqual({platform: 'ios'})
  expect(registry.getCreationId(event)).not.toBe(
    registry.getCreationId(build()),
  )
})

test.each([
  ['a text for a number', {wager: {amount: '5'}}],
  ['half a cent', {wager: {amount: 0.5}}],
  ['no time', {creation: {ts: null}}],
])('a check refuses %s', (_, bundles) => {
  const g = registry.getGeneratorByType('WAGER_CREATED_A') as EventGenerator
  expect(registry.getEventData({g, bundles, validate: true})).toMatchObject({
    errorCode: ErrorCode.JOI_VALIDATION_ERROR,
  })
  // The same data gets through when no check is asked for. The null in `creation.ts` stays as
  // well, since a given null wins over the default.
  expect(registry.getEventData({g, bundles})).toMatchObject(bundles)
})

// The calls in this table run while the tests are being collected, before any of them starts. That
// works only because the registry returns its errors; one that threw would break the whole file.
// "SENTINEL_B" fails as a name because it has the form of a type key.
test.each([
  ['BAD_EVENT_NAME', registry.getSubjectName('SENTINEL_B')],
  ['BAD_EVENT_NAME', registry.getEventName({type: {name: 'Unknown'}})],
  [
    'BAD_EVENT_INDEX',
    registry.getTemplateByIndex(registry.GeneratorNames.length),
  ],
  ['BAD_EVENT_INDEX', registry.getGeneratorByIndex(-1)],
  ['BAD_EVENT_TYPE', registry.getGeneratorByType('constructor')],
  ['BAD_EVENT', registry.validate(null)],
  ['EVENT_MISSING_TYPE', registry.validate()],
  ['EVENT_MISSING_NAME', registry.getEventName({type: {}})],
  ['EVENT_MISSING_CREATION_BUNDLE', registry.getCreationId()],
  ['EVENT_MISSING_CREATION_ID', registry.getCreationId({creation: {}})],
] as const)('%s stands in the place of a result', (code, result) => {
  expect(result).toMatchObject({errorCode: ErrorCode[code]})
})

// Here the generator is made directly, and its constructor does throw. The second product is named
// "quisk" but collides through its `_id`.
test('a kind refuses to list a product twice', () => {
  const products = ['pelto', {_id: 'pelto', name: 'quisk'}]
  expect(() => new EventGenerator('Doubled', {products, bundles: []})).toThrow(
    'A product association with this name has already been registered: pelto',
  )
})
