/*
 * Turns the description of one event kind into an object that builds, samples, checks and
 * describes its events. The constructor fills `bundles`, and the rest reads that same map:
 * building walks through it block by block, and the checker and both schemas are derived from it.
 * Whatever changes the map therefore changes all of them together.
 */
import {type BundleDefinition, EventBundle, type Values} from './EventBundle'
import type {DocData, EventKind, ProductAssociation} from './EventKind'
import {checkerOf, type EventChecker} from './eventChecks'
import {CreationBundle, TokenBundle, TypeBundle} from './kinds/base'
import {avroSchema, bigQuerySchema} from './pipelineSchemas'

/** An event's blocks by name, in the order of its kind. */
export type AnalyticsEvent = Record<string, Values>

/** What an event is built from: blocks by name, each with what is known. */
export type EventData = Readonly<Record<string, Values | undefined>>

/**
 * Refuses a key that is taken and leaves the first value in place; `what` only completes the
 * message.
 */
function keep<Value>(
  kept: Map<string, Value>,
  key: string,
  value: Value,
  what: string,
): string {
  if (kept.has(key)) {
    throw new Error(`A ${what} has already been registered: ${key}`)
  }
  kept.set(key, value)
  return key
}

/** Builds, samples and checks the events of one kind. */
export class EventGenerator {
  readonly bundles = new Map<string, EventBundle>()
  readonly associatedProducts = new Map<string, ProductAssociation>()
  readonly bqGenerators = new Map<string, unknown>()
  readonly reportElements = new Map<string, {_id: string}>()
  private docData: DocData = {}

  constructor(name: string, {docData, products = [], bundles}: EventKind) {
    this.registerBundle(CreationBundle)
    this.registerBundle(TokenBundle)
    this.setDocData(docData)
    for (const product of products) {
      this.registerProductAssociation(
        typeof product === 'string' ? {name: product} : product,
      )
    }
    // The kind's name becomes default data of the type block, so even an event built from nothing
    // carries it. Registering it third fixes the block order: creation, token, type, then the
    // kind's own.
    this.registerBundle(TypeBundle, {name})
    for (const bundle of bundles) this.registerBundle(bundle)
  }

  setDocData(docData?: DocData | null): void {
    if (docData) this.docData = docData
  }

  getDocData(): DocData {
    return this.docData
  }

  registerProductAssociation(options?: ProductAssociation | null): string {
    if (!options) throw new Error('Undefined product association options')
    // `_id` goes before `name`: `{_id: 'pelto', name: 'quisk'}` is kept under "pelto" and collides
    // with the plain product "pelto".
    const id = options._id ?? options.name
    const what = 'product association with this name'
    return keep(this.associatedProducts, id, options, what)
  }

  getAssociatedProductList(): string[] {
    return [...this.associatedProducts.keys()]
  }

  registerBQGenerators(generators: Record<string, unknown> = {}): void {
    // Entries go in one by one, so those before a duplicate stay registered when it throws.
    for (const [name, generator] of Object.entries(generators)) {
      keep(this.bqGenerators, name, generator, 'bq generator with this name')
    }
  }

  getBQGenerators(): Map<string, unknown> {
    return this.bqGenerators
  }

  registerReportElement(element: {_id: string}): string {
    const what = 'report element with this id'
    return keep(this.reportElements, element._id, element, what)
  }

  registerBundle(definition: BundleDefinition, defaultData?: Values): void {
    const bundle = new EventBundle(definition, defaultData)
    // A second bundle of the same name replaces the first without an error, and the map keeps the
    // first one's place in the order.
    this.bundles.set(bundle.name, bundle)
  }

  extractBundleData(name: string, data: EventData): Values | undefined {
    return data[name]
  }

  /** Blocks and fields that this kind doesn't have are left out. */
  getData(data: EventData = {}): AnalyticsEvent {
    return this.build((bundle, values) => bundle.getData(values), data)
  }

  getSample(data: EventData = {}): AnalyticsEvent {
    return this.build((bundle, values) => bundle.getSample(values), data)
  }

  getEventName(): string {
    // A sample takes a random value only where no default exists, so this reads the name that the
    // constructor set.
    return this.getSample().type?.name as string
  }

  getJoiSchema(): EventChecker {
    return checkerOf(this.bundles)
  }

  validate(event: unknown): ReturnType<EventChecker['validate']> {
    return this.getJoiSchema().validate(event)
  }

  /** What the sender's bearer token says counts, not what the event says. */
  addTokenData(event: AnalyticsEvent, tokenData: Values): AnalyticsEvent {
    // The later spread wins, also with null. A key that `tokenData` holds as undefined hides the
    // event's value, and the field then gets its default.
    const values = {...event.token, ...tokenData}
    return {...event, token: new EventBundle(TokenBundle).getData(values)}
  }

  getAvroSchema(name: string) {
    return avroSchema(name, this.bundles)
  }

  getBQSchema(name: string) {
    return bigQuerySchema(name, this.bundles)
  }

  private build(
    block: (bundle: EventBundle, values: Values | undefined) => Values,
    data: EventData,
  ): AnalyticsEvent {
    const event: AnalyticsEvent = {}
    for (const [name, bundle] of this.bundles) {
      // A block without data is still built, from defaults alone, so an event has all blocks of
      // its kind.
      event[name] = block(bundle, this.extractBundleData(name, data))
    }
    return event
  }
}
