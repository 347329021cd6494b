/**
 * The enumerations of the client back-end's schema: the values of the library's own
 * tables under the schema's keys. Read together as `GraphQL`.
 */

export * from './choices'
export * from './contests'
export * from './entries'
export * from './interface'
export * from './lobby'
export * from './payments'
export * from './pickSelection'
export * from './questions'
export * from './sports'
export * from './statistics'
export * from './wallet'
