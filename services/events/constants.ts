/** What went wrong with an event. */
export const ErrorCode = {
  BAD_EVENT: {id: 'event.1'},
  BAD_EVENT_NAME: {id: 'event.name.1'},
  BAD_EVENT_INDEX: {id: 'event.index.2'},
  BAD_EVENT_TYPE: {id: 'event.type.1'},
  EVENT_MISSING_TYPE: {id: 'event.type.2'},
  EVENT_MISSING_NAME: {id: 'event.type.3'},
  EVENT_MISSING_CREATION_BUNDLE: {id: 'event.creation.1'},
  EVENT_MISSING_CREATION_ID: {id: 'event.creation.2'},
  JOI_VALIDATION_ERROR: {id: 'event.joi.1'},
  NULL_GENERATOR: {id: 'event.generator.1'},
  JWT_MISSING: {id: 'client.2'},
  NO_SCHEMA_ID: {id: 'event.avro.1'},
  SERIALIZATION_FAILURE: {id: 'event.avro.2'},
  PRODUCER_ERROR: {id: 'event.kafka.1'},
  MISSING_REPORTER_CONFIG_ID: {id: 'reporting.config.1'},
  UNRECOGNIZED_REPORTER_CONFIG_ID: {id: 'reporting.config.2'},
} as const

/**
 * Three separate sets of names whose values partly coincide, so the group matters: "quisk" is an
 * association and a tenant, but that product's id is "play_quisk". `SchemaUtils` joins them into
 * one table keyed by the association's value. A value changed in PRODUCT_ASSOCIATION changes that
 * key too, and a kind that still lists the old text would no longer be found there.
 */
export const REPORTING = {
  /** Under these names event kinds list the products that report them. */
  PRODUCT_ASSOCIATION: {
    OSTREL: 'ostrel',
    TREVANT: 'trevant',
    PLAY_QUISK: 'quisk',
    PELTO: 'pelto',
  },
  TENANT_ID: {
    ORLIN: 'orlin',
    DRABO: 'drabo',
    QUISK: 'quisk',
    QUORIN: 'quorin',
  },
  PRODUCT_ID: {
    OSTREL: 'ostrel',
    TREVANT: 'trevant',
    PLAY_QUISK: 'play_quisk',
    PELTO: 'pelto',
  },
} as const
