/*
 * Checks an event against the fields of its kind's bundles. `faultsOf` yields one message per
 * fault, and `checkerOf` joins them into a single error, so a caller sees all faults at once.
 */
import {isRecord} from '@platform/http/answers'
import type {EventBundle} from './EventBundle'
import type {FieldType} from './fields'

export type EventChecker = {
  /** `error` is set when the event breaks the rules of its kind. */
  validate(event: unknown): {error?: Error}
}

/**
 * Nothing is converted: the text "5" is no Long, and neither is 0.5. An empty text passes as
 * String but not as Id.
 */
const ACCEPTED: Record<FieldType, (value: unknown) => boolean> = {
  String: value => typeof value === 'string',
  Id: value => typeof value === 'string' && value !== '',
  Timestamp: value => Number.isInteger(value),
  Long: value => Number.isInteger(value),
  Boolean: value => typeof value === 'boolean',
}

function* faultsOf(
  bundles: ReadonlyMap<string, EventBundle>,
  event: unknown,
): Generator<string> {
  for (const [name, {fields}] of bundles) {
    const block = isRecord(event) ? event[name] : undefined
    if (!isRecord(block)) {
      yield `"${name}" is required`
      // A missing block is one fault; its fields aren't listed as well.
      continue
    }
    for (const {name: field, type, isNullable} of fields.values()) {
      // A field that is absent counts as null, and both pass only where the field is nullable.
      const value = block[field] ?? null
      const isFine = value === null ? isNullable : ACCEPTED[type](value)
      if (!isFine) yield `"${name}.${field}" must be of the type ${type}`
    }
  }
}

/** Blocks and fields that the kind doesn't know are nobody's concern. */
export const checkerOf = (
  bundles: ReadonlyMap<string, EventBundle>,
): EventChecker => ({
  validate(event) {
    const faults = [...faultsOf(bundles, event)]
    return faults.length > 0 ? {error: new Error(faults.join('. '))} : {}
  },
})
