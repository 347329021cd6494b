/*
 * Finds the generator of an event kind and has it build, sample, check or describe events. Lookups
 * by index and by key both end in `getGeneratorByName`, which makes and keeps the generators.
 * Results travel through `whenFine`, so the first `EventError` skips the remaining steps and
 * reaches the caller unchanged. For a finished event the way is reversed: `getEventName` reads the
 * kind from it, and `generatorOf` leads from there to the generator.
 */
import {ErrorCode} from './constants'
import type {Values} from './EventBundle'
import {EventError, isEventError, whenFine} from './EventError'
import type {AnalyticsEvent, EventData, EventGenerator} from './EventGenerator'
import {
  EventType,
  GeneratorIndices,
  GeneratorNames,
  Generators,
} from './generators'

/** An event of any kind, or what somebody takes for one. */
type Given = {type?: Values; creation?: Values} | null

/**
 * Answers everything about events by their kind's name, place or key. Nothing
 * here throws: an `EventError` stands in the place of the result.
 */
export class EventGeneratorRegistry {
  readonly EventType = EventType
  readonly GeneratorNames = GeneratorNames
  readonly GeneratorIndices = GeneratorIndices
  /** Each is made when it is first asked for: the app needs three of them. */
  private readonly generators = new Map<string, EventGenerator>()

  getGeneratorByName(eventName: string | null): EventGenerator | EventError {
    // Null is replaced only for the lookup; the error's details keep what was given.
    const name = eventName ?? ''
    const make = Generators.get(name)
    if (!make) {
      return new EventError({
        errorCode: ErrorCode.BAD_EVENT_NAME,
        details: {eventName},
      })
    }
    // Later calls get the same instance, so whatever is registered on a generator stays visible to
    // all users of this registry. Another registry makes its own.
    const generator = this.generators.get(name) ?? make()
    this.generators.set(name, generator)
    return generator
  }

  getGeneratorByIndex(index: number): EventGenerator | EventError {
    // An index outside the table, such as -1 or the table's length, reads undefined and ends in
    // the index error.
    const name = GeneratorNames[index]
    return name
      ? this.getGeneratorByName(name)
      : new EventError({
          errorCode: ErrorCode.BAD_EVENT_INDEX,
          details: {index},
        })
  }

  getGeneratorByType(eventType: string): EventGenerator | EventError {
    // Only own keys count. A plain lookup of "constructor" would find the function that every
    // object inherits and pass it on as a name.
    return Object.hasOwn(EventType, eventType)
      ? this.getGeneratorByName(EventType[eventType] as string)
      : new EventError({
          errorCode: ErrorCode.BAD_EVENT_TYPE,
          details: {eventType},
        })
  }

  getEventData({
    g,
    bundles = {},
    sample = false,
    validate = false,
  }: {
    g: EventGenerator
    bundles?: EventData
    sample?: boolean
    validate?: boolean
  }): AnalyticsEvent | EventError {
    const event = sample ? g.getSample(bundles) : g.getData(bundles)
    // Without `validate` the checker isn't even made, and an event that breaks its kind's rules is
    // returned as built.
    const error = validate && g.getJoiSchema().validate(event).error
    return error
      ? new EventError({
          errorCode: ErrorCode.JOI_VALIDATION_ERROR,
          details: {error},
        })
      : event
  }

  getEvent(eventName: string, bundles?: EventData) {
    return whenFine(this.getGeneratorByName(eventName), g =>
      this.getEventData({g, bundles}),
    )
  }

  getSample(eventName: string, bundles?: EventData) {
    return whenFine(this.getGeneratorByName(eventName), g =>
      this.getEventData({g, bundles, sample: true}),
    )
  }

  /** An event that holds only what is there without any data. */
  getTemplate(eventName: string) {
    return this.getEvent(eventName)
  }

  getEventByIndex(index: number, bundles?: EventData) {
    return whenFine(this.getGeneratorByIndex(index), g =>
      this.getEventData({g, bundles}),
    )
  }

  getSampleByIndex(index: number, bundles?: EventData) {
    return whenFine(this.getGeneratorByIndex(index), g =>
      this.getEventData({g, bundles, sample: true}),
    )
  }

  getTemplateByIndex(index: number) {
    return this.getEventByIndex(index)
  }

  getEventNameByIndex(index: number): string | EventError {
    // The name is read from the generator's sample event, not from `GeneratorNames`, so it shows
    // what events at this place really carry.
    return whenFine(this.getGeneratorByIndex(index), g => g.getEventName())
  }

  getEventName(event: Given = {}): string | EventError {
    const fault = (errorCode: {id: string}) =>
      new EventError({errorCode, details: {event}})
    // The checks go from the outside in, and the first missing part decides the code. The default
    // replaces only undefined: no argument gives EVENT_MISSING_TYPE, null gives BAD_EVENT.
    if (!event) return fault(ErrorCode.BAD_EVENT)
    if (!event.type) return fault(ErrorCode.EVENT_MISSING_TYPE)
    const name = event.type.name as string | undefined
    if (!name) return fault(ErrorCode.EVENT_MISSING_NAME)
    // A name counts only if a kind has it; `{type: {name: 'Unknown'}}` ends in BAD_EVENT_NAME.
    return whenFine(this.getGeneratorByName(name), () => name)
  }

  getCreationId(event: Given = {}): string | EventError {
    const fault = (errorCode: {id: string}) =>
      new EventError({errorCode, details: {event}})
    if (!event) return fault(ErrorCode.BAD_EVENT)
    if (!event.creation) return fault(ErrorCode.EVENT_MISSING_CREATION_BUNDLE)
    const id = event.creation.id as string | undefined
    // `||` treats an empty id like a missing one. The type block isn't looked at, so an event of
    // an unknown kind can still give its id.
    return id || fault(ErrorCode.EVENT_MISSING_CREATION_ID)
  }

  validate(event: Given = {}) {
    // Two sorts of failure come back: an `EventError` when the kind can't be found, and the
    // checker's `{error}` when the event breaks the rules. Callers have to look for both.
    return whenFine(this.generatorOf(event), g => g.validate(event))
  }

  addTokenData(event: AnalyticsEvent, tokenData: Values) {
    return whenFine(this.generatorOf(event), g =>
      g.addTokenData(event, tokenData),
    )
  }

  getTopicName(eventName: string): string | EventError {
    // The template is built and dropped; it serves to turn an unknown name into an error. A known
    // name is its own topic.
    return whenFine(this.getTemplate(eventName), () => eventName)
  }

  getSubjectName(eventName: string) {
    // "AdConverted" becomes "AdConverted-value"; an error passes through without the suffix.
    return whenFine(this.getTopicName(eventName), topic => `${topic}-value`)
  }

  getAvroSchemaFileName(eventName: string) {
    return whenFine(this.getTopicName(eventName), topic => `${topic}.avsc`)
  }

  getAvroSchema(eventName: string) {
    return whenFine(this.getGeneratorByName(eventName), g =>
      g.getAvroSchema(eventName),
    )
  }

  getBQSchemaFileName(eventName: string) {
    return whenFine(this.getTopicName(eventName), topic => `${topic}.json`)
  }

  getBQSchema(eventName: string) {
    return whenFine(this.getGeneratorByName(eventName), g =>
      g.getBQSchema(eventName),
    )
  }

  getBQGenerators(eventName: string | null = null) {
    return whenFine(this.getGeneratorByName(eventName), g =>
      g.getBQGenerators(),
    )
  }

  private generatorOf(event: Given): EventGenerator | EventError {
    const name = this.getEventName(event)
    return isEventError(name) ? name : this.getGeneratorByName(name)
  }
}
