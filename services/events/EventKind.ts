import type {BundleDefinition} from './EventBundle'

export type DocData = {
  title?: string
  description?: string
  /** Who makes such events: the app or a back-end service. */
  generationTag?: 'client' | 'server'
  /** When such an event is made. */
  generationCriteria?: string
  isActive?: boolean
  integrationDescription?: string
}

export type ProductAssociation = {
  _id?: string
  name: string
  isReporting?: boolean
  tenantId?: string
  productId?: string
}

/** A kind of event, as data. */
export type EventKind = {
  readonly docData?: DocData
  /** The products that report it. */
  readonly products?: readonly (string | ProductAssociation)[]
  /** After the three that every kind has. */
  readonly bundles: readonly BundleDefinition[]
}
