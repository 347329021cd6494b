import {wasRefused} from '@platform/http/refusals'
import type {ServiceError} from './results'

/** What the server refused, or nothing. It throws when that can't be known. */
export function refusalOf({
  error,
}: {
  error?: ServiceError
}): ServiceError | undefined {
  if (error && !wasRefused(error)) throw new Error('Nobody knows what was done')
  return error
}
