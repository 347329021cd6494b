/**
 * Nobody has answered yet: it is neither "none" nor a default. No text, so that it can't be
 * drawn, counted or compared unnoticed.
 */
export const UNKNOWN: unique symbol = Symbol('not known yet')

export type Unknown = typeof UNKNOWN
