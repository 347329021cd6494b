import {makeUUID} from '@platform/uuid'

type Given = {
  errorId?: string
  errorCode: {readonly id: string}
  message?: string
  /** What was wrong, under one name. */
  details?: Record<string, unknown>
}

/** Returned in place of a result; never thrown. */
export class EventError {
  readonly name = 'EventError'
  readonly errorId: string
  readonly errorCode: Given['errorCode']
  readonly message: string | undefined
  readonly details: Record<string, unknown>

  constructor({errorId, errorCode, message, details = {}}: Given) {
    this.errorId = errorId ?? makeUUID()
    this.errorCode = errorCode
    this.message = message
    this.details = details
  }
}

export function isEventError(result: unknown): result is EventError {
  return Boolean((result as Partial<EventError> | null | undefined)?.errorCode)
}

/** Takes the next step with a result, and hands an error on unchanged. */
export function whenFine<Result, Next>(
  result: Result | EventError,
  next: (result: Result) => Next,
): Next | EventError {
  return isEventError(result) ? result : next(result)
}
