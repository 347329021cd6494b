/*
 * Turns the blocks of an event kind into an Avro record schema and into BigQuery columns. Both
 * functions walk the same map in its insertion order and look up each field's type in a table, so
 * the two schemas agree in names, nesting and nullability.
 */
import type {EventBundle} from './EventBundle'
import type {FieldType} from './fields'

/**
 * satisfies makes a missing or surplus field type a compile error. A nullable Long becomes the
 * union ['null', 'long'], with null first to match its default of null.
 */
const AVRO_TYPES = {
  String: 'string',
  Id: 'string',
  Timestamp: {type: 'long', logicalType: 'timestamp-millis'},
  Long: 'long',
  Boolean: 'boolean',
} as const satisfies Record<FieldType, unknown>

/**
 * Has to cover the same field types as the Avro table, or one of the two schemas could not be
 * built.
 */
const BIG_QUERY_TYPES = {
  String: 'STRING',
  Id: 'STRING',
  Timestamp: 'TIMESTAMP',
  Long: 'INTEGER',
  Boolean: 'BOOLEAN',
} as const satisfies Record<FieldType, string>

/**
 * Keyed by block name, which becomes the name of the nested record in both schemas.
 */
type Bundles = ReadonlyMap<string, EventBundle>

/** How the event pipeline carries a kind: one record for each block. */
export const avroSchema = (name: string, bundles: Bundles) => ({
  type: 'record',
  name,
  fields: [...bundles].map(([block, {fields}]) => ({
    name: block,
    type: {
      type: 'record',
      name: `${name}_${block}`,
      fields: [...fields.values()].map(field => ({
        name: field.name,
        doc: field.description,
        ...(field.isNullable
          ? {type: ['null', AVRO_TYPES[field.type]], default: null}
          : {type: AVRO_TYPES[field.type]}),
      })),
    },
  })),
})

/** The columns of the table that keeps a kind. */
export const bigQuerySchema = (name: string, bundles: Bundles) =>
  [...bundles].map(([block, {fields}]) => ({
    name: block,
    description: `${block} of ${name}`,
    type: 'RECORD',
    mode: 'REQUIRED',
    fields: [...fields.values()].map(field => ({
      name: field.name,
      description: field.description,
      type: BIG_QUERY_TYPES[field.type],
      mode: field.isNullable ? 'NULLABLE' : 'REQUIRED',
    })),
  }))
